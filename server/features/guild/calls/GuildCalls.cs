/*
 * Answers requests to look at a guild: its data, its members and its history. Data accepts a
 * caller who has no guild, while the other two go through Shown, which refuses her.
 */
using Duzoru.Net.Http.Guild;
using Server.Decks;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// Looking at a guild. A request that names none means the caller's own.
static class GuildCalls
{
    [Answers(GuildApi.GetGuildDataUrl)]
    static GuildDataRes Data(Call call, GuildDataReq? asked)
    {
        // Own may be null here without a refusal: the answer then lacks guildData but still
        // carries her standing and her settings.
        var guild = asked is { guildDataId: not 0 } ? call.NamedGuild(asked.guildDataId) : new Guilds(call).Own;
        // The event bonus needs both a guild and a running event, or it stays null. It is the sum
        // over the decks of all members.
        return new()
        {
            guildData = guild?.Describe(call),
            guildOwnData = GuildRecords.Standing(call, guild),
            myGuildUserConfigData = GuildWishes.Of(call, call.Me),
            guildGvgEventCardBonusData = guild == null || DeckTotals.GuildEvent(call) is not { } running ? null : new()
            {
                gvgEventMstId = running.gvgEventMstId,
                bonus = guild.Members.Sum(member => call.Coach(member.UserId).Deck.GuildEventBonus(running)),
            },
        };
    }

    [Answers(GuildApi.GuildMemberListUrl)]
    static GuildMemberListRes Members(Call call, GuildMemberListReq? asked) =>
        new() { guildMemberList = Shown(call, asked?.guildDataId ?? 0, GUILD_MEMBER_LIST_GET_FAILED).DescribeMembers(call) };

    [Answers(GuildSettingsApi.GuildHistoryUrl)]
    static GuildHistoryRes History(Call call, GuildHistoryReq asked) =>
        new() { guildHistoryList = GuildHonours.Of(call, Shown(call, asked.guildDataId, GUILD_HISTORY_GET_FAILED)) };

    /// <summary>
    /// Both branches refuse by throwing, so callers get a guild that they can use without a null
    /// check.
    /// </summary>
    static Guild Shown(Call call, int id, int code) => id == 0 ? call.OwnGuild(code) : call.NamedGuild(id, code);
}
