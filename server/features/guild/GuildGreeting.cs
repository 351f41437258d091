using Duzoru.Data.MyPage;
using Duzoru.Net.Http.MyPage;
using Server.Home;

namespace Server.Halls;

static class GuildGreeting
{
    /// Her place in the guild is that of her deck's power.
    [Greets]
    static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        if (call.Me.Guild is not { } guild) return;
        var power = call.Me.Power;
        answer.guildData = guild.Describe(call);
        answer.guildMemberRanking = 1 + guild.Members.Count(member => call.Coach(member.UserId).Power > power);
        if (call.Calendar.Locking(guild.SlotsOn(call.Now.DateTime)) != null) answer.Say(CommentConditionType.Guild);
    }
}
