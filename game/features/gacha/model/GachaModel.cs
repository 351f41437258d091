using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.Gacha;

/// <summary>A way to draw that is on offer, with how often the player has taken it.</summary>
public sealed class GachaModel(GachaMstRecord gachaMstRecord, GachaDataRecord gachaDataRecord) : GachaMstModel(gachaMstRecord)
{
    public int GachaGroupId => gachaDataRecord.gachaGroupId;
    public int DrawTotalCount => gachaDataRecord.drawTotalCount;
    public int DrawDailyCount => gachaDataRecord.drawDailyCount;
    [Spare] public int ItemNum => gachaDataRecord.itemNum;
    public int QiraMemberMstId => gachaDataRecord.qiraMemberMstId;
    public DateTime EndTime => gachaDataRecord.endTime;

    /// <summary>Nothing where there is no limit.</summary>
    public int? DrawsLeft => DrawsLeftAfter(DrawTotalCount, DrawDailyCount);

    /// <summary>The total limit wins over the daily one.</summary>
    public int? DrawsLeftAfter(int total, int today) =>
        LimitedCount >= 1 ? LimitedCount - total : DailyLimitedCount >= 1 ? DailyLimitedCount - today : null;

    /// <summary>At its end itself it is still open.</summary>
    public bool IsEndGacha() => EndTime != DateTime.MinValue && EndTime < ServerTime.Now;
}

public sealed class GachaModelFactory : ZephanSingleton<GachaModelFactory>
{
    public GachaModel Create(GachaMstRecord gachaMstRecord, GachaDataRecord gachaDataRecord) => new(gachaMstRecord, gachaDataRecord);
}

public sealed class GachaModelRepository : ZephanSingleton<GachaModelRepository>
{
    /// <summary>An offer whose row the game doesn't know is left out.</summary>
    public List<GachaModel> GetAll() => [.. Rdb.Instance.GetDataSync<GachaDataRecord>().Join(
        Rdb.Instance.GetDataSync<GachaMstRecord>(), static data => data.gachaMstId, static row => row.gachaMstId,
        static (data, row) => GachaModelFactory.Instance.Create(row, data))];

    public GachaModel? GetGachaModel(int gachaMstId, int qiraMemberMstId) =>
        GetAll().Find(gacha => gacha.GachaMstId == gachaMstId && gacha.QiraMemberMstId == qiraMemberMstId);
}
