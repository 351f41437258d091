/*
 * Carries one relationship between two users, along with the figures that describe the coach, such
 * as level, power, role and login time.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.RelationShip;

public class RelationShipDataRecord : RecordBase
{
    public int relationshipDataId { get; set; }
    public int userId { get; set; }
    public int targetUserId { get; set; }
    /// <summary>
    /// Held as text and not as an enum, and null is allowed, so a reader has to parse it and handle
    /// a missing value.
    /// </summary>
    public string? relationship { get; set; }
    public string? name { get; set; }
    public int currentJobRoleType { get; set; }
    public int currentCostumeMstId { get; set; }
    public int level { get; set; }
    public int totalPower { get; set; }
    public int totalAttack { get; set; }
    public int totalDefence { get; set; }
    public int favoriteQiraMember1 { get; set; }
    public int leaderCardMstId { get; set; }
    public DateTime loginTime { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
