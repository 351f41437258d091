/*
 * Tells what bonus a card earns from its event, its series and its limit break count. The
 * repository picks the row for event and series, and the model picks the ratio in that row; with
 * no row a model around null answers 0 for each count.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.GvgEvent;

/// <summary>How much more a card of a series brings in an event, as a fraction. Without a row it brings nothing.</summary>
public sealed class GvgEventCardBonusMstModel(GvgEventCardBonusMstRecord? gvgEventCardBonusMstRecord)
{
    readonly GvgEventCardBonusMstRecord row = gvgEventCardBonusMstRecord ?? new();

    [Spare] public int GvgEventCardBonusMstId => row.gvgEventCardBonusMstId;
    public int GvgEventMstId => row.gvgEventMstId;
    public int SeriesMstId => row.seriesMstId;
    public float Ratio0 => row.ratio0;
    public float Ratio1 => row.ratio1;
    public float Ratio2 => row.ratio2;
    public float Ratio3 => row.ratio3;
    public float Ratio4 => row.ratio4;

    /// <summary>
    /// Counts 0 to 4 pick Ratio0 to Ratio4: with a Ratio2 of 0.3, a count of 2 gives 0.3. Other
    /// counts, such as 5 or -1, give 0 instead of throwing.
    /// </summary>
    public float GetGvgEventCardBonusRatio(int limitBreakCount) =>
        new[] { Ratio0, Ratio1, Ratio2, Ratio3, Ratio4 }.ElementAtOrDefault(limitBreakCount);
}

public sealed class GvgEventCardBonusMstModelFactory : ZephanSingleton<GvgEventCardBonusMstModelFactory>
{
    public GvgEventCardBonusMstModel Create(GvgEventCardBonusMstRecord? record) => new(record);
}

public sealed class GvgEventCardBonusMstModelRepository()
    : ModelRepository<GvgEventCardBonusMstModelRepository, GvgEventCardBonusMstRecord, GvgEventCardBonusMstModel>(static row => new(row))
{
    public IEnumerable<GvgEventCardBonusMstModel> GetByGvgEventMstId(int gvgEventMstId) =>
        GetAll().Where(bonus => bonus.GvgEventMstId == gvgEventMstId);

    /// <summary>Without any bonus for series that the event doesn't reward.</summary>
    public GvgEventCardBonusMstModel GetGvgEventCardBonusMstModel(int gvgEventMstId, int seriesMstId) =>
        GetByGvgEventMstId(gvgEventMstId).FirstOrDefault(bonus => bonus.SeriesMstId == seriesMstId) ?? new(null);
}
