using Duzoru.Data.MyPage;
using Duzoru.Net.Http.MyPage;
using Server.Home;

namespace Server.Mission;

static class MissionGreeting
{
    /// Coming home on a new day counts as a visit, also without a new login.
    [Greets(InTutorial = true)]
    static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        MissionCounting.Visit(call);
        answer.isMissionClear = new Missions(call).HasRewardWaiting;
        if (answer.isMissionClear) answer.Say(CommentConditionType.Mission);
    }
}
