/*
 * Holds one guild as a stored value: its profile, battle results, recruiting terms and some facts
 * about its master. OwnGuildDataValue pairs it with what the guild is to the player.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildDataValue : StoredValueBase
{
    public int guildDataId { get; set; }
    public string? guildName { get; set; }
    public string? guildDescription { get; set; }
    public int guildMasterUserId { get; set; }
    public int maxMember { get; set; }
    public int joinMember { get; set; }
    public int guildExp { get; set; }
    public int guildLevel { get; set; }
    public int guildRank { get; set; }
    public int guildPoint { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    /// <summary>
    /// GuildUserDataModel takes a guild's slots under this name as bits, so one number can stand
    /// for several slots.
    /// </summary>
    public int gvgTimeType { get; set; }
    public int beforeGvgTimeType { get; set; } // the slot before the last change
    public bool isAutoAccept { get; set; }
    public int autoExpulsionType { get; set; }
    public bool isGvgPushCall { get; set; }
    public string? gvgPushCallComment { get; set; }
    public int currentGuildTitleMstId { get; set; }
    /// <summary>
    /// This and the three types below are single numbers, while GuildConfigValue has arrays under
    /// the same names.
    /// </summary>
    public int subscriptionPowerType { get; set; }
    public int subscriptionGvgJoinType { get; set; }
    public int subscriptionActionType { get; set; }
    public int subscriptionStyleType { get; set; }
    public string? subscriptionComment { get; set; }
    public bool isRecruit { get; set; }
    public string? tacticsDescription { get; set; }
    public int favoriteQiraMember { get; set; }
    public string? masterName { get; set; }
    public int masterLeaderCardMstId { get; set; }
    public int masterCharacterMstId { get; set; }
    public int ranking { get; set; }
    public DateTime createdTime { get; set; }
}
