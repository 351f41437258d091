using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.MstVersionSummary;

// Which version of a master table lies in the local store.
public class MstVersionSummaryRecord : RecordBase
{
    [PrimaryKey] public int mstTableId { get; set; } // the number by which the server knows a master table
    public int version { get; set; }
}
