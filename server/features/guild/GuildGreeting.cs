/*
 * Adds the caller's guild, her place in its member ranking and, when something needs attention,
 * the guild comment to the my-page answer. A caller without a guild leaves the answer untouched.
 */
using Duzoru.Data.Guild;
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
        var fightsSoon = call.Calendar.Locking(guild.SlotsOn(call.Now.DateTime)) != null;
        var keepsTheDoor = guild.Member(call.UserId)!.Role != GuildRoleMstEnum.None;
        // && binds before ||, so a non-null Locking result is enough for a plain member, while
        // waiting applications count just for someone with a role.
        if (fightsSoon || keepsTheDoor && Doorstep.Of(call).ApplicationsTo(guild.Id).Count > 0) answer.Say(CommentConditionType.Guild);
    }
}
