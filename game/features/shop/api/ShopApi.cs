/*
 * Posts the item shop's requests and stores what the answers bring. Reading calls replace the kept
 * records or just pass the answer on; the two paying calls, BuyItem and ExpandMaxCardNum, also
 * wrap their callback in CoinApi.AfterBalance. That wrapper asks for the crystal balance first and
 * calls back when the request has ended, well or badly. Errors of the paying calls go to onError
 * without that detour.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Item;
using Duzoru.Data.PresentBox;
using Duzoru.Data.Shop;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Coin;
using LumoCommon.Core.Local;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Shop;

public sealed class ShopBuyItemReq : AppReqBase
{
    public int itemShopMstId { get; set; }
    public int purchaseCount { get; set; }
}

/// <summary>
/// Any of the records may be missing, so whoever reads them has to allow for null, as the storing
/// step of BuyItem and the shop scene do.
/// </summary>
public sealed class ShopBuyItemRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public UserDataRecord? userData { get; set; }
    public ItemShopCountDataRecord? itemShopCountData { get; set; }
    public ItemDataRecord[]? itemDataList { get; set; }
    public CardDataRecord[]? cardDataList { get; set; }
    public PresentBoxValue? presentBoxValue { get; set; }
}

public sealed class GetItemShopCountInfoRes : AppResBase
{
    public ItemShopCountDataRecord[]? itemShopCountDataList { get; set; }
}

public sealed class ExpandMaxCardNumRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public UserDataRecord? userData { get; set; }
}

/// <summary>The item shop's calls. Whoever has paid hears of it once the balance has been asked for again.</summary>
public static class ShopApi
{
    public const string GetItemShopCountInfoUrl = "/api/item_shop/get_item_shop_count_data_list";
    public const string GetExpandCardConfigUrl = "/api/item_shop/get_expand_card_config";
    public const string BuyItemUrl = "/api/item_shop/buy_item";
    public const string ExpandMaxCardNumUrl = "/api/item_shop/expand_max_card_num";
    public const string GetCrystalBonusItemUrl = "/api/item_shop/get_crystal_bonus_item";

    /// <summary>
    /// Nothing of this answer is stored here, so the caller has to keep the terms itself;
    /// ShopTopController copies them into its fields when it loads.
    /// </summary>
    public sealed class GetExpandCardConfigRes : AppResBase
    {
        public ExpandMaxCardConfigValue? expandMaxCardInfo { get; set; }
    }

    public sealed class GetCrystalBonusItemRes : AppResBase
    {
        public CrystalBonusItemDataRecord[]? crystalBonusItemList { get; set; }
    }

    /// <summary>
    /// A missing list empties the store like an empty one does. The answer keeps its null, unlike
    /// in MedalTradeApi, so the callback must allow for it.
    /// </summary>
    public static void GetItemShopCountInfo(Action<GetItemShopCountInfoRes>? callback, Errors? onError) =>
        Post(GetItemShopCountInfoUrl, callback, onError, static answer => Rdb.Instance.Replace(answer.itemShopCountDataList ?? []));

    public static void GetExpandCardConfig(Action<GetExpandCardConfigRes>? callback, Errors? onError) =>
        Post(GetExpandCardConfigUrl, callback, onError);

    public static void GetCrystalBonusItem(Action<GetCrystalBonusItemRes>? callback, Errors? onError) =>
        Post(GetCrystalBonusItemUrl, callback, onError, static answer => Rdb.Instance.Replace(answer.crystalBonusItemList ?? []));

    /// <summary>
    /// The callback comes late, after a balance request that may have to wait for another one to
    /// end. By then the screen that asked may be gone, so the callback should check that before it
    /// shows anything.
    /// </summary>
    public static void BuyItem(int itemShopMstId, int purchaseCount, Action<ShopBuyItemRes>? callback, Errors? onError) =>
        Post(BuyItemUrl, new ShopBuyItemReq { itemShopMstId = itemShopMstId, purchaseCount = purchaseCount },
            CoinApi.AfterBalance(callback), onError, static answer =>
            {
                // The player's record comes first, through the null check in Store. The lists go
                // through UpdateKept rather than Replace, since they tell of what this purchase
                // touched and not of the whole stock.
                Store(answer.userData);
                Rdb.Instance.RegistrationDataAtLocalDB(answer.itemShopCountData);
                Rdb.Instance.UpdateKept(answer.itemDataList);
                Rdb.Instance.UpdateKept(answer.cardDataList);
                Kvs.Instance.SetDataRecursive(answer);
            });

    /// <summary>
    /// Sends no amount or price: the answer's userData tells the new size, and it is the one thing
    /// stored.
    /// </summary>
    public static void ExpandMaxCardNum(Action<ExpandMaxCardNumRes>? callback, Errors? onError) =>
        Post(ExpandMaxCardNumUrl, CoinApi.AfterBalance(callback), onError, static answer => Store(answer.userData));

    static void Store(UserDataRecord? user)
    {
        // Without the check, a missing record would go into the store as a list holding null.
        // Skipping it leaves the player's kept record as it was.
        if (user != null) Rdb.Instance.Replace([user]);
    }
}
