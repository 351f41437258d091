/*
 * Holds the fixed terms of a way to draw, such as price, card count and limits. GachaModel derives
 * from the model and adds the player's own counts. The repository finds rows by id and also keeps
 * a list of them from the first time it is asked.
 */
using Duzoru.Config.Gacha;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Gacha;

/// <summary>A way to draw: so many cards at a price.</summary>
public class GachaMstModel(GachaMstRecord gachaMstRecord)
{
    public int GachaMstId => gachaMstRecord.gachaMstId;
    public int GachaSeriesMstId => gachaMstRecord.gachaSeriesMstId;
    public GachaType GachaType => (GachaType)gachaMstRecord.gachaType;
    [Spare] public string GachaName => gachaMstRecord.gachaName ?? "";
    [Spare] public int GachaRateId => gachaMstRecord.gachaRateId;
    public int RepeatCount => gachaMstRecord.repeatCount;
    /// <summary>
    /// Below 1 there is no total limit, and GachaModel goes on to look at the daily one.
    /// </summary>
    public int LimitedCount => gachaMstRecord.limitedCount;
    public int DailyLimitedCount => gachaMstRecord.dailyLimitedCount;
    [Spare] public int PayType => gachaMstRecord.payType;
    public int PayItemId => gachaMstRecord.payItemId;
    public int Price => gachaMstRecord.price;
    public int MinRarity => gachaMstRecord.minRarity;
    public int MinRarityCount => gachaMstRecord.minRarityCount;
    public string NoticeMessage => gachaMstRecord.noticeMessage ?? "";
    public bool IsFavoriteMemberRateUp => gachaMstRecord.isFavoriteMemberRateUp == 1;
    public bool IsMedalAdd => gachaMstRecord.isMedalAdd == 1;
    public bool isBonusItemAdd => gachaMstRecord.isBonusItemAdd == 1;

    /// <summary>
    /// The id alone decides, so two offers that differ only in their member are equal, and a set
    /// would keep just one of them.
    /// </summary>
    public override bool Equals(object? obj) => obj is GachaMstModel other && other.GachaMstId == GachaMstId;
    /// <summary>
    /// Has to use the same field as Equals, or equal models could get different hashes.
    /// </summary>
    public override int GetHashCode() => GachaMstId;
}

public sealed class GachaMstModelFactory() : ModelFactory<GachaMstModelFactory, GachaMstRecord, GachaMstModel>(static row => new(row));

public sealed class GachaMstModelRepository() : MstModelRepository<GachaMstModelRepository, GachaMstRecord, GachaMstModel>(
    GachaMstModelFactory.Instance.Create!, static row => row.gachaMstId)
{
    /// <summary>As they were when this was first asked.</summary>
    public List<GachaMstModel> GachaMstModel => field ??= GetAll();

    /// <summary>
    /// Hands out the kept list itself, so a caller's change to it is seen by the next caller.
    /// </summary>
    [Spare] public List<GachaMstModel> GetGachaMstModelList() => GachaMstModel;
    [Spare] public GachaMstModel? GetByMstId(int gachaMstId) => Find(gachaMstId);

    /// <summary>
    /// Empties the table only; a list that GachaMstModel already keeps stays as it was.
    /// </summary>
    [Spare] public void DebugDeleteGachaMstRecord() => Rdb.Instance.DeleteAll<GachaMstRecord>();
}
