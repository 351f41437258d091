using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Item;

public partial class ItemMstModel(ItemMstRecord itemMstRecord)
{
    public int ItemMstId => itemMstRecord.itemMstId;
    public string? Name => itemMstRecord.name;
    public string? Description => itemMstRecord.description?.Replace("\\n", "\n", StringComparison.Ordinal);
    public string? ResourceName => itemMstRecord.resourceName;
    public string? AssetBundleName => itemMstRecord.assetBundleName;
}

public partial class ItemMstModelRepository() : ModelRepository<ItemMstModelRepository, ItemMstRecord, ItemMstModel>(row => new(row))
{
    public ItemMstModel? GetByItemMstId(int itemMstId) => GetAll().Find(item => item.ItemMstId == itemMstId);
}
