/*
 * Holds a team's name and teamId beside the row's own id.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QiraTeamMstRecord : CachedRecordBase
{
    public int qiraTeamMstId { get; set; }
    public int teamId { get; set; }
    public string? name { get; set; }
}
