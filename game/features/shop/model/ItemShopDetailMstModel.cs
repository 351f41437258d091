/*
 * Reads what an offer of the item shop contains, with the repository passing each matching row
 * through the factory into a read-only model.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Shop;

/// <summary>One thing that each unit of an offer gives.</summary>
public sealed class ItemShopDetailMstModel(ItemShopDetailMstRecord record)
{
    public bool IsItem => record.objectType == ItemShopDetailMstRecord.ObjectType.Item;
    /// <summary>
    /// Returned whatever the object type is, so check IsItem before using it as an item's id.
    /// </summary>
    public int ItemMstId => record.objectId;
    public int Quantity => record.quantity;
}

public sealed class ItemShopDetailMstModelFactory()
    : ModelFactory<ItemShopDetailMstModelFactory, ItemShopDetailMstRecord, ItemShopDetailMstModel>(static row => new(row));

public sealed class ItemShopDetailMstModelRepository()
    : ModelRepository<ItemShopDetailMstModelRepository, ItemShopDetailMstRecord, ItemShopDetailMstModel>(
        ItemShopDetailMstModelFactory.Instance.Create)
{
    /// <summary>
    /// Filters by the offer's id, so one offer can yield several things.
    /// </summary>
    public List<ItemShopDetailMstModel> GetListByItemShopMstId(int itemShopMstId) => Read(row => row.itemShopMstId == itemShopMstId);
}
