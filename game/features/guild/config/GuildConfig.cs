/*
 * Supplies the guild screens with fixed texts and limits, labels for ranks and subscription types,
 * and the warning shown before a player joins or applies. The warning is put together from
 * constant sentences and a time worked out from the end of the day's matching. Which one is chosen
 * depends on the clock, the guild's age, its way of approval and the player's stored record, all
 * read at each call.
 */
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using LumoCommon.Core.Local;

namespace Duzoru.Config.Guild;

/// <summary>
/// The order counts: GetGuildRankLabel takes the range from E to S, so a rank put after S is shown
/// as a dash.
/// </summary>
public enum GuildRankType { E, D, C, B, A, S, NoRank }

/// <summary>How a guild has moved in a ranking.</summary>
public enum GuildRankingComparisonType { NoData, Up, Even, Down }

public static partial class GuildConfig
{
    // pages of the help
    public const int PersonalSettingHelpMainMstId = 15;
    public const int BackHelpSubMstId = 26;
    public const int InvitationSettingHelpSubMstId = 27;

    public const int ShortestName = 2;

    public const string DefaultGuildDescription = "よろしくお願いします！";
    public const string NewGuildJoinAfterMatchingMessage = "\nギルド作成当日のギルドのため、本日はギルドバトルに参加できません";
    public const string NewGuildJoinRequestAfterMatchingMessage = "\nギルド作成当日のギルドのため、本日承認された場合には、ギルドバトルに参加できません";
    /// <summary>
    /// Starts in the middle of a time range, so a start time has to be put before it.
    /// </summary>
    public const string NewGuildJoinRequestBeforeMatchingMessage = "〜23:59の間に承認された場合、当日はギルドバトルに参加できません";
    public const string GuildJoinAfterMatchingMessage = "\n加入当日はギルドバトルに参加できません。 " + FirstGuildMessage;
    public const string GuildJoinRequestAttensionMessage = "〜23:59の間に承認された場合、当日はギルドバトルに参加できません";
    public const string DissolutionTargetGuild = "対象のギルドは解散しています";

    const string FirstGuildMessage = "\n初めてギルドに加入するコーチは、当日からギルドバトルに参加できます";

    public static string GetGuildRankLabel(GuildRankType rank) => rank is >= GuildRankType.E and <= GuildRankType.S ? rank.ToString() : "-";

    public static int GetSubscriptionGvgPowerValue(int powerType) => LoadedConfig.SubscriptionPowerType[powerType];
    public static string GetSubscriptionGvgJoinType(int joinType) => LoadedConfig.SubscriptionGvgJoinType[joinType];
    public static string GetSubscriptionStyleType(int styleType) => LoadedConfig.SubscriptionStyleType[styleType];

    /// <summary>Warns whoever is about to join or apply that she may miss today's battles. Empty when she won't.</summary>
    public static string GetGuildJoinAttensionMessage(GuildDataModel guildDataModel)
    {
        var tooLateFrom = "\n" + TimeText(MatchingEnd.AddMinutes(1));
        var isNew = IsTooNewForToday(guildDataModel.GuildCreatedTime);
        var isFirst = Kvs.Instance.GetDataSync<OwnGuildDataValue>()?.guildOwnData?.isTodayFirstJoined == true;
        // The first arm that fits wins. An older guild that approves at once gets past the first
        // arm only when matching is over, so its own arm needn't test the time. New guilds come
        // before isFirst, so a first joiner still gets their warning.
        return (isNew, isInTime: Now < MatchingEnd, isAtOnce: guildDataModel.IsAutoAccept) switch
        {
            (_, isInTime: true, isAtOnce: true) => "",
            (isNew: true, isInTime: true, _) => tooLateFrom + NewGuildJoinRequestBeforeMatchingMessage,
            (isNew: true, _, isAtOnce: true) => NewGuildJoinAfterMatchingMessage,
            (isNew: true, _, _) => NewGuildJoinRequestAfterMatchingMessage,
            (_, _, isAtOnce: true) => GuildJoinAfterMatchingMessage,
            _ when isFirst => FirstGuildMessage,
            _ => tooLateFrom + GuildJoinRequestAttensionMessage,
        };
    }
}
