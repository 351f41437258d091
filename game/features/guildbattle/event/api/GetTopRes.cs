/*
 * Carries the answer to GvgBattleEventApi.GetTop: one root object whose parts describe the event,
 * the player, the guild and the rankings. The classes hold data only and check nothing. Parts that
 * are objects or arrays may be null, while numbers, flags and times inside a part fall back to
 * their defaults when they aren't filled.
 */
using Duzoru.Data.Guild;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GvgBattleEvent;

/// <summary>All that the event's top shows. Standing and tally come with the first tally, the guild only if the player has one.</summary>
public sealed class GetTopRes : AppResBase
{
    public GvgWarmootInfo? gvgWarmootInfo { get; set; }
    public GvgWarmootUserData? gvgWarmootUserData { get; set; }
    /// <summary>
    /// Null and empty are different here and in the arrays below, so test for null before looping.
    /// </summary>
    public GvgWarmootGraduateInfo[]? gvgWarmootGraduateInfo { get; set; }
    public GvgWarmootRealRewardInfo[]? gvgWarmootRealRewardInfo { get; set; }
    public GvgWarmootRealRankingList[]? gvgWarmootRealRankingList { get; set; }
    public GvgWarmootStoryMst[]? gvgWarmootStoryMstList { get; set; }
    public GuildDataValue? guildData { get; set; }
    /// <summary>
    /// A single standing, next to eventRankingData, which is a list of the same type.
    /// </summary>
    public GvgWarmootRankingData? gvgWarmootRankingData { get; set; }
    public GvgWarmootRankingData[]? eventRankingData { get; set; }
    /// <summary>
    /// Belongs to the rankings as a whole and not to one guild: it has the number of pages and the
    /// time of the last update.
    /// </summary>
    public GvgWarmootRankingManagementData? gvgWarmootRankingManagementData { get; set; }
    public GuildGachaInfo? guildGachaInfo { get; set; }
}

/// <summary>The event that is on.</summary>
public sealed class GvgWarmootInfo
{
    /// <summary>
    /// The same id is repeated in the reward, story and ranking records, which ties them to their
    /// event.
    /// </summary>
    public int gvgWarmootMstId { get; set; }
    public string? eventName { get; set; }
    public int eventType { get; set; }
    public string? assetBundleName { get; set; }
    public string? eventText { get; set; }
    public int resultType { get; set; }
    public string? openingResourceName { get; set; }
    public string? resultAssetBundleName { get; set; }
    public int scheduleType { get; set; }
    /// <summary>
    /// None of these times can be null. One that isn't filled is DateTime.MinValue, which any
    /// comparison with the present takes for long past.
    /// </summary>
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime rewardTime { get; set; }
    public DateTime eventStartTime { get; set; }
    public DateTime eventEndTime { get; set; }
    public string? displayEventTime { get; set; }
    /// <summary>
    /// May be null, unlike the single ids around it.
    /// </summary>
    public int[]? seriesMstIdList { get; set; }
    public int defaultQiraMemberMstId { get; set; }
    /// <summary>
    /// False unless it is set, so the ranking counts as visible by default. The reward answers
    /// carry a flag of the same name for their own pages.
    /// </summary>
    public bool isHideRankingView { get; set; }
}

/// <summary>Whether the opening and the ceremony are due.</summary>
public sealed class GvgWarmootUserData
{
    /// <summary>
    /// Both flags are false when they aren't filled, so neither animation is due without an
    /// explicit true.
    /// </summary>
    public bool isTopAnimation { get; set; }
    public bool isTopResultAnimation { get; set; }
}

public sealed class GvgWarmootGraduateInfo
{
    /// <summary>
    /// The member that the entry is about, by id; this record holds no name.
    /// </summary>
    public int qiraMemberMstId { get; set; }
    public int graduatePeriodType { get; set; }
    public string? popupComment { get; set; }
}

public sealed class GvgWarmootRealRewardInfo
{
    /// <summary>
    /// Names its event and its own picture bundle, so an entry can be shown without going back to
    /// GvgWarmootInfo.
    /// </summary>
    public int gvgWarmootMstId { get; set; }
    public string? assetBundleName { get; set; }
    public string? rewardText { get; set; }
    public int announceMstId { get; set; }
}

/// <summary>A line of the opening talk.</summary>
public sealed class GvgWarmootStoryMst
{
    public int gvgWarmootMstId { get; set; }
    public int group { get; set; }
    public int storyNo { get; set; }
    public string? storyText { get; set; }
    /// <summary>
    /// The three types travel as plain ints, so a value unknown to the client still arrives here
    /// and has to be handled where it is read.
    /// </summary>
    public int locationType { get; set; }
    public int characterType { get; set; }
    public int emotionType { get; set; }
    public string? voice { get; set; }
    public int qiraMemberMstId { get; set; }
    public bool isStop { get; set; }
}

public sealed class GuildGachaInfo
{
    public int guildGachaMstId { get; set; }
    public int payItemMstId { get; set; }
    public int payItemNum { get; set; }
    /// <summary>
    /// The gacha has a period of its own, apart from the event's times.
    /// </summary>
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
