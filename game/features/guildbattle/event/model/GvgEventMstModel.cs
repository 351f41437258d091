using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.GvgEvent;

public sealed partial class GvgEventMstModel(GvgEventMstRecord gvgEventMstRecord)
{
    public int GvgEventMstId => gvgEventMstRecord.gvgEventMstId;
    public string Name => gvgEventMstRecord.name ?? "";

    public bool IsOpen => gvgEventMstRecord.startTime <= ServerTime.Now && ServerTime.Now <= gvgEventMstRecord.endTime;
}

public sealed partial class GvgEventMstModelRepository()
    : ModelRepository<GvgEventMstModelRepository, GvgEventMstRecord, GvgEventMstModel>(static row => new(row))
{
    public GvgEventMstModel? GetGvgEventMstModel() => GetAll().Find(static gvg => gvg.IsOpen);
}

/// <summary>How much more a series brings in an event.</summary>
public sealed class GvgEventCardBonusMstModel(GvgEventCardBonusMstRecord? gvgEventCardBonusMstRecord)
{
    public int SeriesMstId => gvgEventCardBonusMstRecord?.seriesMstId ?? 0;

    public float GetGvgEventCardBonusRatio(int limitBreakCount) => gvgEventCardBonusMstRecord is not { } row ? 0 : limitBreakCount switch
    {
        0 => row.ratio0,
        1 => row.ratio1,
        2 => row.ratio2,
        3 => row.ratio3,
        4 => row.ratio4,
        _ => 0,
    };
}

public sealed class GvgEventCardBonusMstModelRepository : ZephanSingleton<GvgEventCardBonusMstModelRepository>
{
    public IEnumerable<GvgEventCardBonusMstModel> GetByGvgEventMstId(int gvgEventMstId) => Rows(gvgEventMstId).Select(static row => new GvgEventCardBonusMstModel(row));

    /// <summary>Without any bonus for series that the event doesn't reward.</summary>
    public GvgEventCardBonusMstModel GetGvgEventCardBonusMstModel(int gvgEventMstId, int seriesMstId) =>
        new(Rows(gvgEventMstId).FirstOrDefault(row => row.seriesMstId == seriesMstId));

    static IEnumerable<GvgEventCardBonusMstRecord> Rows(int gvgEventMstId) =>
        Rdb.Instance.GetDataSync<GvgEventCardBonusMstRecord>().Where(row => row.gvgEventMstId == gvgEventMstId);
}
