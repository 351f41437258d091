/*
 * Plain rows that link groups, series, pickups and cards through their ids.
 * GachaSeriesModelRepository joins GachaSeriesDataRecord with the master rows to make its models.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gacha;

public class GachaGroupRecord : RecordBase
{
    public int gachaGroupId { get; set; }
    public string? name { get; set; }
    public int priority { get; set; }
}

public class GachaSeriesDataRecord : RecordBase
{
    public int gachaSeriesMstId { get; set; }
    public int gachaGroupId { get; set; }
    /// <summary>
    /// 0 for a series without a member. GetGachaSeries compares it along with the series id.
    /// </summary>
    public int qiraMemberMstId { get; set; }
}

public class GachaPickupDataRecord : RecordBase
{
    public int gachaPickupMstId { get; set; }
    public int gachaGroupId { get; set; }
    public int gachaSeriesMstId { get; set; }
}

public class GachaPickupCardRecord : RecordBase
{
    public int gachaSeriesMstId { get; set; }
    public int objectId { get; set; }
    public int qiraMemberMstId { get; set; }
}
