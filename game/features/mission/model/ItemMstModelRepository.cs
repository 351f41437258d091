/*
 * Turns item master rows into models and finds them by itemMstId; ItemModelRepository builds on it
 * to add the player's stock.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Item;

public sealed class ItemMstModelFactory()
    : ModelFactory<ItemMstModelFactory, ItemMstRecord, ItemMstModel>(static row => new(row));

public sealed class ItemMstModelRepository() : MstModelRepository<ItemMstModelRepository, ItemMstRecord, ItemMstModel>(
    ItemMstModelFactory.Instance.Create!, static row => row.itemMstId)
{
    List<ItemMstModel>? itemMstModelList;

    /// <summary>As they were when this was first asked.</summary>
    [Spare] public List<ItemMstModel> GetItemMstModelList() => itemMstModelList ??= GetAll();

    /// <summary>
    /// Null for an unknown id, which callers check for.
    /// </summary>
    public ItemMstModel? GetByItemMstId(int itemMstId) => Find(itemMstId);
    [Spare] public List<ItemMstModel?> GetByItemMstIdList(IEnumerable<int> itemMstIdList) => Find(itemMstIdList);

    /// <summary>
    /// Deletes the stored rows, but leaves a list already kept in itemMstModelList.
    /// </summary>
    [Spare] public void DebugDeleteItemRecord() => Rdb.Instance.DeleteAll<ItemMstRecord>();
}
