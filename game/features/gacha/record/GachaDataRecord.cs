/*
 * Carries the draw counts, in all and for the day, of one offer, with its group, series and
 * member.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gacha;

public class GachaDataRecord : RecordBase
{
    public int gachaMstId { get; set; }
    public int gachaGroupId { get; set; }
    public int gachaSeriesMstId { get; set; }
    public int drawTotalCount { get; set; }
    public int drawDailyCount { get; set; }
    public int itemNum { get; set; }
    public int qiraMemberMstId { get; set; }
    /// <summary>
    /// Unset it is DateTime.MinValue, which GachaWords takes for no end.
    /// </summary>
    public DateTime endTime { get; set; }
}
