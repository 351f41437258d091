/*
 * Carries a friend's profile as one row of the friend list answer; [Ignore] on its properties
 * keeps them from becoming SQLite columns.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleFriendRecord : RecordBase
{
    [Ignore] public int userId { get; set; }
    [Ignore] public string? name { get; set; }
    [Ignore] public int characterMstId { get; set; }
    [Ignore] public int leaderCardMstId { get; set; }
    [Ignore] public int level { get; set; }
    [Ignore] public int roleType { get; set; }
    [Ignore] public int totalPower { get; set; }
    [Ignore] public int fireCardNum { get; set; }
    [Ignore] public int waterCardNum { get; set; }
    [Ignore] public int windCardNum { get; set; }
    /// <summary>
    /// A plain int, unlike the DateTime values of the battle situation, so convert it before
    /// comparing the two.
    /// </summary>
    [Ignore] public int lastLoginTime { get; set; }
    [Ignore] public int isGuild { get; set; }
}
