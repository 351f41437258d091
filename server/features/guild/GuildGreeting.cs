using Duzoru.Data.MyPage;
using Duzoru.Net.Http.MyPage;
using Server.GuildBattle;
using Server.Home;

namespace Server.Halls;

static class GuildGreeting
{
    [Greets]
    static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        if (call.Me.Guild is not { } guild) return;
        answer.guildData = guild.Describe(call);
        answer.guildMemberRanking = Diary.Of(call).PlaceIn(guild, call);
        if (call.Calendar.Locking(guild.SlotsOn(call.Now.DateTime)) != null) answer.Say(CommentConditionType.Guild);
    }
}
