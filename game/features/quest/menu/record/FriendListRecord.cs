/*
 * Carries what is known of another coach: identity, level, strength, cards by element and last
 * access. It is a plain holder that checks nothing, so a value that was not filled in stays at 0,
 * false, null or the earliest DateTime.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

// Another coach who can be taken along.
public class FriendListRecord : RecordBase
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int characterMstId { get; set; }
    public int leaderCardMstId { get; set; }
    public int level { get; set; }
    public int jobRoleType { get; set; }
    public int totalPower { get; set; }
    public int totalAttack { get; set; }
    public int totalDefence { get; set; }
    public int fireCardNum { get; set; }
    public int waterCardNum { get; set; }
    public int windCardNum { get; set; }
    public DateTime lastAccessTime { get; set; }
    public string? relationship { get; set; }
    public bool isGuild { get; set; }
    public int costumeMstId { get; set; }
    public int favoriteQiraMemberMstId { get; set; }
}
