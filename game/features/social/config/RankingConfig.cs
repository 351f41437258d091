/*
 * Supplies the ranking screens with kinds, page limits and labels. A guild ranking period finds
 * its label by array index, an event ranking type by its EnumString.
 */
using LumoCommon.Util;

namespace Duzoru.Config.Ranking;

public static class RankingConfig
{
    public enum GuildRankingPeriodType { Day = 0, Week = 1, Month = 2 }

    /// <summary>All guilds of a band, or the page with the player's own.</summary>
    public enum GuildRankingMode { All = 0, Self = 1 }

    public enum GuildBattleEventRankingType
    {
        [EnumString("メンバー順位")] Member = 1,
        [EnumString("イベント順位")] Event = 2,
        [EnumString("推しメン内順位")] Guild = 3,
    }

    /// <summary>
    /// All is 1 here but 0 in GuildRankingMode, so a number of one must not be passed as the other.
    /// </summary>
    public enum GuildBattleEventRankingMode { All = 1, Self = 2 }

    public const int maxViewCount = 20, minPageNo = 1, maxPageNo = 5;
    public const string GuildRankHeadingAll = "ギルドランク", GuildRankHeadingSelf = "所属ギルドのランク";

    /// <summary>What the player's favourite says as a ranking opens.</summary>
    public const int entryVoiceId = CommonVoiceConfig.RankingTransition;

    /// <summary>
    /// Indexed by GuildRankingPeriodType, so the order must follow its values: Week is 1 and gives
    /// 週間.
    /// </summary>
    static readonly string[] periodLabels = ["日間", "週間", "月間"];

    /// <summary>
    /// A number outside the array, also a negative one, gives an empty text.
    /// </summary>
    public static string GetGuildRankingTypeLabel(GuildRankingPeriodType type) => periodLabels.ElementAtOrDefault((int)type) ?? "";

    /// <summary>
    /// IsDefined keeps undeclared numbers away from ToLabel.
    /// </summary>
    public static string GetGuildBattleEventRankingTypeLabel(GuildBattleEventRankingType type) =>
        Enum.IsDefined(type) ? EnumString.ToLabel(type) : "";
}
