/*
 * Flattens one guild member into a single table row. The server sends her as a GuildMemberInfo
 * with nested parts, and SetRecord copies the named properties of each part into the columns here.
 * GuildUserDataModelRepository then reads these rows and adds the role to each.
 */
using Duzoru.Model.Guild;
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.Guild;

[Dump]
public class GuildUserDataUnionRecord : RecordBase
{
    /// <summary>
    /// The table holds at most one row for a player, whichever guild she is in.
    /// </summary>
    [PrimaryKey] public int userId { get; set; }
    public int guildDataId { get; set; }
    public int guildPoint { get; set; }
    public int guildRoleMstId { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    /// <summary>
    /// Comes from the member entry itself, whereas currentTotalPower comes from the player's data,
    /// so the two may differ.
    /// </summary>
    public int totalPower { get; set; }
    /// <summary>
    /// Also from the member entry; currentJobRoleType is the player data's own column.
    /// </summary>
    public int gvgJobRoleType { get; set; }
    public float gvgEventCardBonus { get; set; }
    public string? name { get; set; }
    public int playerId { get; set; }
    public string? comment { get; set; }
    public int currentCharacterMstId { get; set; }
    public int currentJobRoleType { get; set; }
    public int currentJobMstId { get; set; }
    public int currentCostumeMstId { get; set; }
    public int currentUserTitleMstId { get; set; }
    public int currentTotalPower { get; set; }
    public int gameStatus { get; set; }
    public int level { get; set; }
    public int leaderCardMstId { get; set; }
    public int deckCost { get; set; }
    public int maxCard { get; set; }
    public int maxItem { get; set; }
    public int maxFriend { get; set; }
    public int favoriteQiraMember1 { get; set; }
    public int favoriteQiraMember2 { get; set; }
    public int favoriteQiraMember3 { get; set; }
    public int isGameMaster { get; set; }
    public int joinStatus { get; set; }
    public int exp { get; set; }
    public int stamina { get; set; }
    public int staminaMax { get; set; }
    public DateTime staminaUpdatedTime { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    public int gvgWinning { get; set; }
    public int gvgMaxWinning { get; set; }
    public int money { get; set; }
    public int characterPoint { get; set; }
    public DateTime lastAccessTime { get; set; }
    public int maxDeckNum { get; set; }
    public int maxDeckCardNum { get; set; }
    public int maxSubDeckCardNum { get; set; }
    public int rearguardGvgTimeType { get; set; }
    public int invitationGvgJoinType { get; set; }
    public int invitationGuildRankType { get; set; }
    public int invitationActionType { get; set; }
    public bool isInvitationSearch { get; set; }
    /// <summary>
    /// SetRecord does not touch this one, so it has to be set separately.
    /// </summary>
    public bool isOwnGuild { get; set; }

    /// <summary>
    /// Columns are matched by name, so a property must be called the same here and in its source.
    /// No name is taken twice, so no call overwrites what another has copied.
    /// </summary>
    public void SetRecord(GuildMemberInfo member)
    {
        this.Take(member.userData, nameof(userId));
        // The role arrives as an id only; its name is looked up when the model is built.
        this.Take(member.guildUserData, nameof(guildDataId), nameof(guildPoint), nameof(guildRoleMstId));
        this.Take(member, nameof(totalPower), nameof(gvgJobRoleType), nameof(gvgEventCardBonus));
        this.Take(member.userData, GuildPlayerColumns.User);
        this.Take(member.guildUserConfigData, GuildPlayerColumns.Settings);
    }
}
