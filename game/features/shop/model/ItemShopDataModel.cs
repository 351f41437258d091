/*
 * Selects the item shop's offers for one way of paying and pairs each with the player's count of
 * purchases. GetItemShopDataModelList filters and sorts through GetItemShopMstRecordList, then has
 * the factory wrap each row with its count. The models copy nothing: each property reads the two
 * records when asked, and a missing count row reads as nothing bought.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.Shop;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.Model.Shop;

/// <summary>An offer of the item shop, and how often the player has bought it.</summary>
public sealed class ItemShopDataModel(ItemShopMstRecord itemShopMstRecord, ItemShopCountDataRecord? itemShopCountDataRecord)
{
    public ItemShopMstRecord ItemShopMst => itemShopMstRecord;
    public int ItemShopMstId => itemShopMstRecord.itemShopMstId;
    public string Name => itemShopMstRecord.name ?? "";
    public string Description => itemShopMstRecord.description ?? "";
    public string? ResourceName => itemShopMstRecord.resourceName;
    public string? AssetBundleName => itemShopMstRecord.assetBundleName;
    /// <summary>
    /// The cast checks nothing, so a number that SaleType doesn't define comes through as an
    /// unnamed value. The other enum properties here behave alike.
    /// </summary>
    public SaleType SaleType => (SaleType)itemShopMstRecord.saleType;
    public int NormalItemShopMstId => itemShopMstRecord.normalItemShopMstId;
    public int Priority => itemShopMstRecord.priority;
    public PaymentType PaymentType => (PaymentType)itemShopMstRecord.paymentType;
    public int Price => itemShopMstRecord.price;
    public int LimitNumber => itemShopMstRecord.limitNumber;
    public CountLimitType CountLimitType => (CountLimitType)itemShopMstRecord.countLimitType;
    public DateTime StartTime => itemShopMstRecord.startTime;
    public DateTime EndTime => itemShopMstRecord.endTime;
    public bool IsHidden => itemShopMstRecord.isHidden;
    public bool IsDeleted => itemShopMstRecord.isDeleted;

    [Spare] public int ItemShopCountDataId => itemShopCountDataRecord?.itemShopCountDataId ?? 0;
    public int PurchaseCount => itemShopCountDataRecord?.purchaseCount ?? 0;
    /// <summary>
    /// Without a count row, or without a key in it, callers get eight zeros and no null.
    /// </summary>
    public string DailyKey => itemShopCountDataRecord?.dailyKey ?? "00000000";
    /// <summary>
    /// A limit of 0 means no limit. With a limit of 3, a count of 2 still allows a purchase and a
    /// count of 3 doesn't.
    /// </summary>
    public bool CanBuyCount => LimitNumber == 0 || PurchaseCount < LimitNumber;

    /// <summary>
    /// Judged by the bundle's name alone and case-sensitive: "shop_card_01" counts, "shop_Card_01"
    /// doesn't. A null name gives null == true, which is false.
    /// </summary>
    public bool IsCard => AssetBundleName?.Contains("card", StringComparison.Ordinal) == true;

    /// <summary>An offer without a start has never been new.</summary>
    public DateTime NewUntil => StartTime == default ? default : StartTime.AddHours(NewBadgeTimespanHours);
}

public sealed class ItemShopDataModelFactory : ZephanSingleton<ItemShopDataModelFactory>
{
    public ItemShopDataModel Create(ItemShopMstRecord offer, ItemShopCountDataRecord? count) => new(offer, count);
}

/// <summary>The offers on sale, and the notes on packs.</summary>
public sealed class ItemShopDataModelRepository : ZephanSingleton<ItemShopDataModelRepository>
{
    public List<ItemShopDataModel> GetItemShopDataModelList(
        IEnumerable<ItemShopCountDataRecord> itemShopCountDataRecordList, PaymentType paymentType, DateTime nowTime)
    {
        // A lookup accepts several rows for one offer, of which the first is used, and gives an
        // empty sequence for an offer never bought, where a dictionary would throw.
        var counts = itemShopCountDataRecordList.ToLookup(static count => count.itemShopMstId);
        // The counts only pass through here; the selection of offers doesn't read them.
        return GetItemShopMstRecordList(itemShopCountDataRecordList, paymentType, nowTime)
            .ConvertAll(offer => ItemShopDataModelFactory.Instance.Create(offer, counts[offer.itemShopMstId].FirstOrDefault()));
    }

    /// <summary>What is on sale, whatever has been bought of it.</summary>
    public List<ItemShopMstRecord> GetItemShopMstRecordList(
        IEnumerable<ItemShopCountDataRecord> itemShopCountDataRecordList, PaymentType paymentType, DateTime nowTime) =>
    [
        .. from offer in Rdb.Instance.GetDataSync<ItemShopMstRecord>()
           where offer.paymentType == (int)paymentType && !offer.isHidden && !offer.isDeleted
           where offer.startTime < nowTime && (offer.endTime == default || offer.endTime > nowTime)
           orderby offer.priority
           select offer,
    ];

    /// <summary>
    /// Null when no row has this product id; the first one found when several do.
    /// </summary>
    public CrystalBonusItemDataRecord? GetCrystalBonusItem(string productId) =>
        Rdb.Instance.GetDataSync<CrystalBonusItemDataRecord>(note => note.productId == productId).FirstOrDefault();
}
