/*
 * Describes standings in the event: a guild's, a member's with her guilds, and the tally they come
 * from. The classes only carry data and are filled from the answers of the event's calls. Ranks
 * and win points are ints, while point is text and has to be parsed before it is compared.
 */
namespace Duzoru.Net.Http.GvgBattleEvent;

/// <summary>A guild's standing. Points travel as digits here and below: they outgrow an int.</summary>
public sealed class GvgWarmootRankingData
{
    public int guildDataId { get; set; }
    public int gvgWarmootMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int ranking { get; set; }
    public int guildFavoriteMemberRanking { get; set; }
    /// <summary>
    /// An int ends at 2147483647, so parse into something wider. Don't sort the text itself: as
    /// text "9" comes after "10".
    /// </summary>
    public string? point { get; set; }
    public int winPoint { get; set; }
    public int gvgNum { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    public string? guildName { get; set; }
    public int gvgTimeType { get; set; }
    /// <summary>
    /// An entry can stand for a guild that is gone, so look at this before leading the player to
    /// it.
    /// </summary>
    public bool isDeleted { get; set; }
}

/// <summary>A member's standing, with the best guilds whose favourite she is.</summary>
public sealed class GvgWarmootMemberRankingData
{
    public int gvgWarmootMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int ranking { get; set; }
    /// <summary>
    /// May be null, also when the member herself has a ranking.
    /// </summary>
    public GuildRankData[]? guildRankDataList { get; set; }
    public string? point { get; set; }
    public int winPoint { get; set; }
    public bool isRealReward { get; set; }
}

/// <summary>
/// Has the fields of GvgWarmootMemberRankingData except isRealReward, but is a type of its own: a
/// field added to one doesn't appear in the other.
/// </summary>
public sealed class GvgWarmootRealRankingList
{
    public int gvgWarmootMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int ranking { get; set; }
    public GuildRankData[]? guildRankDataList { get; set; }
    public string? point { get; set; }
    public int winPoint { get; set; }
}

/// <summary>It was last updated by the last tally.</summary>
public sealed class GvgWarmootRankingManagementData
{
    public int gvgWarmootMstId { get; set; }
    public int rankingType { get; set; }
    /// <summary>
    /// The highest page number of the ranking that rankingType names.
    /// </summary>
    public int maxPageNo { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
