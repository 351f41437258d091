/*
 * Mentions the board on the player's page when starred threads have news, counting replies that
 * building the Board has just written.
 */
using Duzoru.Data.MyPage;
using Duzoru.Net.Http.MyPage;
using Server.Home;

namespace Server.Bbs;

static class BoardGreeting
{
    [Greets]
    static void TellOfNews(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        if (new Board(call).HasNews) answer.Say(CommentConditionType.Bbs);
    }
}
