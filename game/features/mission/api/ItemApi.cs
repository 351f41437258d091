using Duzoru.Data.Item;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Item;

public sealed class ItemDataListRes : AppResBase
{
    public ItemDataRecord[]? itemDataList { get; set; }
}

public static class ItemApi
{
    const string ItemDataListUrl = "/api/item/get_item_data_list";

    public static INubboAPI GetItemDataList(Action<ItemDataListRes?>? callback, Action<IEnumerable<NubboResError>>? onError) =>
        AppMsgPackDataApi.Post<ItemDataListRes>(ItemDataListUrl, answer =>
        {
            Rdb.Instance.Replace(answer?.itemDataList ?? []);
            callback?.Invoke(answer);
        }, onError);
}
