/*
 * Carries a friend pass number with a result flag and an optional message.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.RelationShip;

public class FriendPassRecord : RecordBase
{
    public int passNumber { get; set; }
    public string? message { get; set; }
    public bool result { get; set; }
}
