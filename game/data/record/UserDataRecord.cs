/*
 * Holds a player's profile, progress, limits and gvg results in one flat row. The same type serves
 * for the player and for others, so only userId tells whose row it is.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.User;

// The player, and every other player that comes inside another record.
[Dump]
public class UserDataRecord : RecordBase
{
    /// <summary>
    /// As the key it makes a newly stored row replace the old one whole: a field that the new
    /// record leaves unset is not kept from before.
    /// </summary>
    [PrimaryKey] public int userId { get; set; }
    public string? name { get; set; }
    public int playerId { get; set; }
    public string? comment { get; set; }
    public int currentCharacterMstId { get; set; }
    public int currentJobRoleType { get; set; } // 0 None, 1 Attack, 2 Recovery, 3 Support
    public int currentJobMstId { get; set; }
    public int currentCostumeMstId { get; set; }
    public int currentUserTitleMstId { get; set; }
    public int currentTotalPower { get; set; }
    public int gameStatus { get; set; } // 10 once the tutorial is over
    public int level { get; set; }
    public int leaderCardMstId { get; set; }
    public int deckCost { get; set; }
    public int maxCard { get; set; }
    public int maxItem { get; set; }
    public int maxFriend { get; set; }
    /// <summary>
    /// Three fixed columns and no list, so a fourth favourite would need a property of its own.
    /// </summary>
    public int favoriteQiraMember1 { get; set; }
    public int favoriteQiraMember2 { get; set; }
    public int favoriteQiraMember3 { get; set; }
    /// <summary>
    /// An int and not a bool, so it has to be compared with a number.
    /// </summary>
    public int isGameMaster { get; set; }
    public int joinStatus { get; set; }
    public int exp { get; set; }
    public int stamina { get; set; }
    public int staminaMax { get; set; }
    /// <summary>
    /// The stored stamina doesn't grow by itself; this time belongs with it when the present value
    /// is worked out.
    /// </summary>
    public DateTime staminaUpdatedTime { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    public int gvgWinning { get; set; }
    public int gvgMaxWinning { get; set; }
    public int money { get; set; }
    public int characterPoint { get; set; }
    /// <summary>
    /// Can't be null: without a value it is the year 1, so ask gameStatus whether the tutorial is
    /// over.
    /// </summary>
    public DateTime tutorialFinishTime { get; set; }
    public DateTime lastAccessTime { get; set; }
    public int maxDeckNum { get; set; }
    public int maxDeckCardNum { get; set; }
    public int maxSubDeckCardNum { get; set; }
    public bool isFrontRowChange { get; set; }
}
