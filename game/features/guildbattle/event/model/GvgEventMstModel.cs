/*
 * Finds a bonus event by its id or by the present time. Time is read from ServerTime, and if two
 * events overlap, the first in the order of GetAll is taken. The repository's second lambda names
 * the id that lookups go by.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.GvgEvent;

/// <summary>A time in which cards of some series bring a guild more yells.</summary>
public sealed class GvgEventMstModel(GvgEventMstRecord gvgEventMstRecord)
{
    public int GvgEventMstId => gvgEventMstRecord.gvgEventMstId;
    public string Name => gvgEventMstRecord.name ?? "";
    public int AnnounceMstId => gvgEventMstRecord.announceMstId;
    public float MaxRatio => gvgEventMstRecord.maxRatio;
    public DateTime StartTime => gvgEventMstRecord.startTime;
    public DateTime EndTime => gvgEventMstRecord.endTime;
}

public sealed class GvgEventMstModelFactory()
    : ModelFactory<GvgEventMstModelFactory, GvgEventMstRecord, GvgEventMstModel>(static row => new(row));

public sealed class GvgEventMstModelRepository()
    : MstModelRepository<GvgEventMstModelRepository, GvgEventMstRecord, GvgEventMstModel>(
        static row => new(row), static row => row.gvgEventMstId)
{
    /// <summary>The event that runs now, both ends included.</summary>
    public GvgEventMstModel? GetGvgEventMstModel() =>
        GetAll().Find(static gvg => gvg.StartTime <= ServerTime.Now && ServerTime.Now <= gvg.EndTime);

    /// <summary>
    /// Doesn't look at the time, so events that are over or still to come are found too.
    /// </summary>
    public GvgEventMstModel? GetByGvgEventMstId(int gvgEventMstId) => Find(gvgEventMstId);
}
