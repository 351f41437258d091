/*
 * Holds the guild feature's limits on lengths and numbers, and its lists of choices, as one stored
 * value. The lists may be null, so a reader has to allow for that before indexing them.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildConfigValue : StoredValueBase
{
    public int maxGuildNameLength { get; set; }
    public int maxGuildDataNum { get; set; }
    public int maxGuildDescriptionLength { get; set; }
    public int maxSubscriptionCommentLength { get; set; }
    public int maxGvgPushCallCommentLength { get; set; }
    public int maxTacticsDescriptionLength { get; set; }
    public string[]? guildRank { get; set; }
    /// <summary>
    /// Numbers, while the other lists of choices here hold strings.
    /// </summary>
    public int[]? subscriptionPowerType { get; set; }
    public string[]? subscriptionGvgJoinType { get; set; }
    public string[]? subscriptionActionType { get; set; }
    public string[]? subscriptionStyleType { get; set; }
    public string[]? invitationGvgJoinType { get; set; }
    public string[]? invitationGuildRankType { get; set; }
    public string[]? invitationActionType { get; set; }
}
