using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Bbs;

public class BbsReplyDataRecord : RecordBase
{
    [PrimaryKey] public int bbsReplyDataId { get; set; }
    public int userId { get; set; }
    public int bbsThreadDataId { get; set; }
    public int number { get; set; }
    public int toNumber { get; set; } // the reply that this one quotes
    public int receiveCount { get; set; } // how many quote this one
    public string? comment { get; set; }
    public bool isReported { get; set; }
    public int deleteFlag { get; set; }
    public DateTime createdTime { get; set; }
}
