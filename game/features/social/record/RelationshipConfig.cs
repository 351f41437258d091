/*
 * Carries the upper limits for followers and for blocked users.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.RelationShip;

public class RelationshipConfig : RecordBase
{
    public int maxFollowerNum { get; set; }
    public int maxBlockNum { get; set; }
}
