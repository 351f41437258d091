using Duzoru.Data.Item;
using Duzoru.Data.Mst;

namespace Server.Items;

sealed class ItemBox
{
    public List<ItemDataRecord> Items { get; set; } = [];
}

/// The caller's stock of items.
sealed class Stock(Call call)
{
    public const int SilverMedal = 4;

    readonly ItemBox box = call.Player.Get<ItemBox>();

    public IReadOnlyList<ItemDataRecord> All => box.Items;

    public int Count(int itemMstId) => Find(itemMstId)?.num ?? 0;

    /// Up to as many as anybody may have. Take some away with a number below zero. Rewards and prices go through `Exchange`.
    public void Add(int itemMstId, int number)
    {
        if (number == 0) return;
        var most = call.Master.Row<ItemMstRecord>(itemMstId).maxNum;
        if (Find(itemMstId) is not { } item)
        {
            item = new() { itemDataId = itemMstId, userId = call.UserId, itemMstId = itemMstId, createdTime = call.Now.DateTime };
            box.Items.Add(item);
        }
        item.num = Math.Clamp(item.num + number, 0, most);
        item.updatedTime = call.Now.DateTime;
    }

    ItemDataRecord? Find(int itemMstId) => box.Items.Find(item => item.itemMstId == itemMstId);
}
