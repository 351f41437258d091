/*
 * Holds a series' name under the id that CardMstRecord.series carries.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class SeriesMstRecord : CachedRecordBase
{
    public int seriesMstId { get; set; }
    public string? name { get; set; }
}
