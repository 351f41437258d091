using Duzoru.Data.Item;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Item;

/// <summary>The player's stock of items, and the boosts that some of them set going.</summary>
public static class ItemApi
{
    public const string ItemDataListUrl = "/api/item/get_item_data_list";
    public const string UseItemDataUrl = "/api/item/use_item_data";
    public const string GetBoostItemUrl = "/api/item/get_boost_item";

    public sealed class GetBoostItemReq : AppReqBase;

    public sealed class GetBoostItemRes : AppResBase
    {
        public UseBoostItemRecord[]? boostItemList { get; set; }
    }

    public static INubboAPI GetItemDataList(Action<ItemDataListRes>? callback, Errors? onError) =>
        Post(ItemDataListUrl, new ItemDataListReq(), callback, onError, static answer => Rdb.Instance.Replace(answer.itemDataList ?? []));

    /// <summary>The stored boosts are forgotten: the item may have replaced one.</summary>
    public static INubboAPI UseItemData(int itemMstId, int num, Action<UseItemDataRes>? callback, Errors? onError) =>
        Post(UseItemDataUrl, new UseItemDataReq { itemMstId = itemMstId, num = num }, callback, onError, static answer =>
        {
            Rdb.Instance.DeleteAll<UseBoostItemRecord>();
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
        });

    /// <summary>Calls back before it stores, so the caller can still compare with the boosts that were known.</summary>
    public static INubboAPI GetBoostItem(Action<GetBoostItemRes>? onSuccess, Errors? onError) =>
        Post<GetBoostItemRes>(GetBoostItemUrl, answer =>
        {
            onSuccess?.Invoke(answer);
            Rdb.Instance.Replace(answer.boostItemList ?? []);
        }, onError);
}
