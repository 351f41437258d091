/*
 * Holds the titles a player can bear, each with a period; UserDataRecord refers to one by
 * currentUserTitleMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class UserTitleMstRecord : CachedRecordBase
{
    public int userTitleMstId { get; set; }
    public string? name { get; set; }
    public string? detail { get; set; }
    public string? titleImage { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
}
