/*
 * Stores the player's standing in an award, one row for each orvendMstId, as OrvendTopModel reads
 * it.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.OrvendAward;

public class OrvendTopRecord : RecordBase
{
    [PrimaryKey] public int orvendMstId { get; set; }
    public int orvendQiraMemberMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public string? bronzePoint { get; set; } // the thresholds of the three awards
    public string? silverPoint { get; set; }
    public string? goldPoint { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public string? url { get; set; }
    public DateTime newBadgeStartTime { get; set; }
    /// <summary>
    /// Cast to OrvendType as it is, so the numbers have to match that enum.
    /// </summary>
    public int orvendType { get; set; }
    public int viewPoint { get; set; }
    /// <summary>
    /// With 0 here the model's rate is 0.
    /// </summary>
    public int maxPoint { get; set; }
    public string? memberPoint { get; set; }
    public int joinNum { get; set; }
    public DateTime aggregateTime { get; set; }
    public bool isFinish { get; set; }
    /// <summary>
    /// 0 for no rank; the model then reports calculating and not joined.
    /// </summary>
    public int rank { get; set; }
    public string? userPoint { get; set; }
}
