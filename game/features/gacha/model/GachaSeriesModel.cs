/*
 * Pairs each cached GachaSeriesDataRecord with the GachaSeriesMstRecord of the same id and shows
 * the pair as one read-only model. The repository reads both tables and joins them anew on each
 * call, and the factory builds the models. Text columns that are null come out as empty strings,
 * so readers of the model need no null checks.
 */
using Duzoru.Config.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Gacha;

/// <summary>Offers that share their cards, their name and their poster.</summary>
public sealed class GachaSeriesModel(GachaSeriesMstRecord series, GachaSeriesDataRecord data)
{
    public int GachaSeriesMstId => series.gachaSeriesMstId;
    public int GachaGroupId => series.gachaGroupId;
    public ViewType ViewType => (ViewType)series.viewType;
    public int BadgeType => series.badgeType;
    public string Name => series.name ?? "";
    public string Description => series.description ?? "";
    public string NoticeMessage => series.noticeMessage ?? "";
    public int Priority => series.priority;
    public string AnnounceUrl => series.announceUrl ?? "";
    public string ResourceName => series.seriesResourceName ?? "";
    public string PickupFirstResourceName => series.pickupFirstResourceName ?? "";
    public string PickupFirstResourceAssetBundleName => series.pickupFirstResourceAssetBundleName ?? "";

    /// <summary>0 for a series that is nobody's.</summary>
    public int QiraMemberMstId => data.qiraMemberMstId;

    /// <summary>
    /// Only the series id counts, so one series held for two members compares equal and would
    /// collapse in a set. Compare QiraMemberMstId as well where members matter.
    /// </summary>
    public override bool Equals(object? obj) => obj is GachaSeriesModel other && other.GachaSeriesMstId == GachaSeriesMstId;
    public override int GetHashCode() => GachaSeriesMstId;
}

public sealed class GachaSeriesModelFactory : ZephanSingleton<GachaSeriesModelFactory>
{
    public GachaSeriesModel Create(GachaSeriesMstRecord gachaSeriesMstRecord, GachaSeriesDataRecord gachaSeriesDataRecord) =>
        new(gachaSeriesMstRecord, gachaSeriesDataRecord);
}

public sealed class GachaSeriesModelRepository : ZephanSingleton<GachaSeriesModelRepository>
{
    /// <summary>
    /// An inner join: a row without a partner in the other table is dropped without a word. The
    /// order is that of the data rows, not of Priority.
    /// </summary>
    public List<GachaSeriesModel> GetBySeriesDataFromCache() => [.. Rdb.Instance.GetDataSync<GachaSeriesDataRecord>().Join(
        Rdb.Instance.GetDataSync<GachaSeriesMstRecord>(), static data => data.gachaSeriesMstId, static row => row.gachaSeriesMstId,
        static (data, row) => GachaSeriesModelFactory.Instance.Create(row, data))];

    /// <summary>
    /// Null when no pair fits. A series without a member is found with 0.
    /// </summary>
    public GachaSeriesModel? GetGachaSeries(int gachaSeriesMstId, int qiraMemberMstId) =>
        GetBySeriesDataFromCache().Find(series => series.GachaSeriesMstId == gachaSeriesMstId && series.QiraMemberMstId == qiraMemberMstId);

    public void DebugDeleteGachaSeriesMstRecord() => Rdb.Instance.DeleteAll<GachaSeriesMstRecord>();
}
