/*
 * Flattens one player found for an invitation into a single table row. SetRecord copies the named
 * properties from the nested parts of a GuildInvitationData, using the same lists in
 * GuildPlayerColumns as the rows of guild members. A player without guild preferences is noted in
 * the debug log.
 */
using Duzoru.Net.Http.Guild;
using Engine;
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.Guild;

[Dump]
public class GuildUserSearchDataRecord : RecordBase
{
    /// <summary>
    /// Finding the same player again cannot add a second row for her.
    /// </summary>
    [PrimaryKey] public int userId { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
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
    /// Taken from the search entry, next to currentTotalPower from the player's data.
    /// </summary>
    public int totalPower { get; set; }
    public string? guildName { get; set; }

    /// <summary>
    /// Names have to agree between this class and the sources, since Take goes by name. The lists
    /// do not overlap, so the copies do not overwrite one another.
    /// </summary>
    public void SetRecord(GuildInvitationData player)
    {
        // Has to come before the log line at the end, which names the player by this id.
        this.Take(player.userData, nameof(userId));
        this.Take(player, nameof(totalPower), nameof(guildName));
        this.Take(player.userData, GuildPlayerColumns.User);
        this.Take(player.guildUserConfigData, GuildPlayerColumns.Settings);
        // Only reports the missing preferences; the row stays in use with whatever its preference
        // columns hold.
        if (player.guildUserConfigData == null)
            Log.Debug($"GuildUserConfigDataがないユーザです userId >>> {userId}");
    }
}
