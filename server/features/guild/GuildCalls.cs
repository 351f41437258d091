/*
 * Answers what a guild looks like and who its members are. Both calls find the guild through
 * Named, but a caller without one gets an answer from the first and a refusal from the second.
 */
using Duzoru.Net.Http.Guild;
using Server.GuildBattle;

namespace Server.Halls;

/// Looking at a guild. A request that names none means the caller's own.
static class GuildCalls
{
    [Answers(GuildApi.GetGuildDataUrl)]
    static GuildDataRes Data(Call call, GuildDataReq? asked)
    {
        // Null for a caller without a guild, who still gets the own settings but no card bonus.
        var guild = Named(call, asked?.guildDataId ?? 0);
        return new()
        {
            guildData = guild?.Describe(call),
            guildOwnData = GuildRecords.Standing(call, guild),
            myGuildUserConfigData = GuildWishes.Of(call, call.Me),
            guildGvgEventCardBonusData = guild == null || CardBonus.Running(call) is not { } running ? null : new()
            {
                gvgEventMstId = running.gvgEventMstId,
                bonus = guild.Members.Sum(member => CardBonus.Of(call, call.Coach(member.UserId).Deck)),
            },
        };
    }

    [Answers(GuildApi.GuildMemberListUrl)]
    static GuildMemberListRes Members(Call call, GuildMemberListReq? asked) =>
        new() { guildMemberList = Named(call, asked?.guildDataId ?? 0).OrRefuse("ギルドに所属していません").DescribeMembers(call) };

    /// <summary>
    /// Null means just that the caller has no guild: an id that is unknown or belongs to a
    /// dissolved guild is refused.
    /// </summary>
    static Guild? Named(Call call, int id)
    {
        if (id == 0) return new Guilds(call).Own;
        var guild = new Guilds(call).Find(id).OrRefuse("そのギルドは ありません");
        Require.That(!guild.IsDissolved, Duzoru.Config.Guild.GuildConfig.DissolutionTargetGuild);
        return guild;
    }
}
