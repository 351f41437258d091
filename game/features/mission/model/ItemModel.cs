using System.Collections;
using Duzoru.Data.Item;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Item;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http;

namespace Duzoru.Model.Item;

/// <summary>An item and how many of it the player has.</summary>
public sealed class ItemModel(ItemMstRecord itemMstRecord, ItemDataRecord? itemDataRecord)
{
    public int ItemMstId => itemMstRecord.itemMstId;
    public string Name => itemMstRecord.name ?? "";
    public int MaxNum => itemMstRecord.maxNum;
    public int Count => itemDataRecord?.num ?? 0;
}

public sealed class ItemModelRepository : ZephanSingleton<ItemModelRepository>
{
    const int SilverMedal = 4;

    readonly RowIndex<ItemMstRecord> kinds = new(static row => row.itemMstId);

    /// <summary>Every item of the game, also those that the player has none of.</summary>
    public List<ItemModel> GetAll()
    {
        var stock = Rdb.Instance.GetDataSync<ItemDataRecord>().ToLookup(static row => row.itemMstId);
        return [.. Rdb.Instance.GetDataSync<ItemMstRecord>().Select(kind => new ItemModel(kind, stock[kind.itemMstId].FirstOrDefault()))];
    }

    public ItemModel? GetByItemMstId(int itemMstId) =>
        kinds.Find(itemMstId) is { } kind ? new(kind, Rdb.Instance.GetDataSync<ItemDataRecord>(row => row.itemMstId == itemMstId).FirstOrDefault()) : null;

    public ItemModel? GetSilverMedalModel() => GetByItemMstId(SilverMedal);

    public IEnumerator GetAllFromCacheOrDownload(Action<List<ItemModel>>? callback, Action<IEnumerable<NubboResError>>? onError) =>
        CacheOrDownload.Get(Rdb.Instance.GetDataSync<ItemDataRecord>().Count > 0, GetAll, done => ItemApi.GetItemDataList(_ => done(), onError), callback);
}
