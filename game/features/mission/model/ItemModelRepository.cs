using System.Collections;
using Duzoru.Data.Item;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Item;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Model.Item;

/// <summary>Joins the kinds of items with the player's stock.</summary>
public sealed class ItemModelFactory : ZephanSingleton<ItemModelFactory>
{
    /// <returns>Nothing for an item that the game doesn't know.</returns>
    public ItemModel? Create(ItemDataRecord itemDataRecord) =>
        ItemMstModelRepository.Instance.GetByItemMstId(itemDataRecord.itemMstId) is { } kind ? new(kind, itemDataRecord) : null;

    public ItemModel Create(ItemMstRecord itemMstRecord) => Create(ItemMstModelFactory.Instance.Create(itemMstRecord));

    public ItemModel Create(ItemMstModel kind)
    {
        var id = kind.ItemMstId;
        return new(kind, Rdb.Instance.GetDataSync<ItemDataRecord>(row => row.itemMstId == id).FirstOrDefault());
    }
}

public sealed class ItemModelRepository : ZephanSingleton<ItemModelRepository>
{
    const int SilverMedal = 4;

    /// <summary>Every item of the game, also those that the player has none of.</summary>
    public List<ItemModel> GetAll()
    {
        var stock = Rdb.Instance.GetDataSync<ItemDataRecord>().ToLookup(static row => row.itemMstId);
        return [.. ItemMstModelRepository.Instance.GetAll().Select(kind => new ItemModel(kind, stock[kind.ItemMstId].FirstOrDefault()))];
    }

    public ItemModel? GetByItemMstId(int mstId) =>
        ItemMstModelRepository.Instance.GetByItemMstId(mstId) is { } kind ? ItemModelFactory.Instance.Create(kind) : null;

    public ItemModel? GetSilverMedalModel() => GetByItemMstId(SilverMedal);

    public List<ItemModel> GetStaminaRecoveryItemMstModelList() =>
        GetAll().FindAll(static item => item.Type == (int)ItemType.StaminaRecover);

    /// <summary>The stock is fetched once; from then on, every answer that changes it brings the changed rows.</summary>
    public IEnumerator GetAllFromCacheOrDownload(Action<List<ItemModel>>? callback, Errors? onError)
    {
        var isStored = Rdb.Instance.GetDataSync<ItemDataRecord>().Count > 0;
        return CacheOrDownload.Get(isStored, GetAll, done => ItemApi.GetItemDataList(_ => done(), onError), callback);
    }
}
