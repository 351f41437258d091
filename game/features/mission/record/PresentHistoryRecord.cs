/*
 * Describes one received present: what it was, how many were gained and when.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.PresentBox;

public class PresentHistoryRecord : RecordBase
{
    [PrimaryKey] public int objectType { get; set; }
    public int objectId { get; set; }
    public int gainNum { get; set; }
    public string? comment { get; set; }
    public DateTime receivedTime { get; set; }
}
