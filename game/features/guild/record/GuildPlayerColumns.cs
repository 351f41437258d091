/*
 * Lists the property names that GuildUserDataUnionRecord and GuildUserSearchDataRecord copy from a
 * player's data and guild preferences. Both hand these arrays to Take in their SetRecord, so a
 * change here reaches both tables.
 */
using Duzoru.Data.User;

namespace Duzoru.Data.Guild;

// What the rows of guild members and of found players take over from a player's data, name by name.
static class GuildPlayerColumns
{
    /// <summary>
    /// The names go to Take as strings, so a property renamed in UserDataRecord has to be renamed
    /// in both row types too; the compiler checks only the source side. The player's userId is
    /// absent because each SetRecord takes it separately.
    /// </summary>
    public static readonly string[] User =
    [
        nameof(UserDataRecord.name), nameof(UserDataRecord.playerId), nameof(UserDataRecord.comment),
        nameof(UserDataRecord.currentCharacterMstId), nameof(UserDataRecord.currentJobRoleType),
        nameof(UserDataRecord.currentJobMstId), nameof(UserDataRecord.currentCostumeMstId),
        nameof(UserDataRecord.currentUserTitleMstId), nameof(UserDataRecord.currentTotalPower),
        nameof(UserDataRecord.gameStatus), nameof(UserDataRecord.level), nameof(UserDataRecord.leaderCardMstId),
        nameof(UserDataRecord.deckCost), nameof(UserDataRecord.maxCard), nameof(UserDataRecord.maxItem),
        nameof(UserDataRecord.maxFriend), nameof(UserDataRecord.favoriteQiraMember1),
        nameof(UserDataRecord.favoriteQiraMember2), nameof(UserDataRecord.favoriteQiraMember3),
        nameof(UserDataRecord.isGameMaster), nameof(UserDataRecord.joinStatus), nameof(UserDataRecord.exp),
        nameof(UserDataRecord.stamina), nameof(UserDataRecord.staminaMax), nameof(UserDataRecord.staminaUpdatedTime),
        nameof(UserDataRecord.gvgWin), nameof(UserDataRecord.gvgLose), nameof(UserDataRecord.gvgDraw),
        nameof(UserDataRecord.gvgWinning), nameof(UserDataRecord.gvgMaxWinning), nameof(UserDataRecord.money),
        nameof(UserDataRecord.characterPoint), nameof(UserDataRecord.lastAccessTime), nameof(UserDataRecord.maxDeckNum),
        nameof(UserDataRecord.maxDeckCardNum), nameof(UserDataRecord.maxSubDeckCardNum),
    ];

    /// <summary>
    /// Covers all five properties of GuildUserConfigValue. A new one reaches the rows only when it
    /// is listed here and declared in both.
    /// </summary>
    public static readonly string[] Settings =
    [
        nameof(GuildUserConfigValue.rearguardGvgTimeType), nameof(GuildUserConfigValue.invitationGvgJoinType),
        nameof(GuildUserConfigValue.invitationGuildRankType), nameof(GuildUserConfigValue.invitationActionType),
        nameof(GuildUserConfigValue.isInvitationSearch),
    ];
}
