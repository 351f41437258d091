/*
 * Stores an award's points in two forms: a member's progress with the time it is valid for, and
 * what a quest brought.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.OrvendAward;

public class OrvendMyPageDataRecord : RecordBase
{
    public int orvendMstId { get; set; }
    [PrimaryKey] public int orvendQiraMemberMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public int orvendType { get; set; }
    public int viewPoint { get; set; }
    /// <summary>
    /// OrvendAwardReportModel divides viewPoint by this, and takes anything below 1 as full
    /// progress.
    /// </summary>
    public int maxPoint { get; set; }
}

public class OrvendQuestResultDataRecord : RecordBase
{
    public int orvendMstId { get; set; }
    public int orvendType { get; set; }
    public int point { get; set; }
    public int bonusValue { get; set; }
}
