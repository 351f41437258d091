using Duzoru.Data.Mst;
using Server.Quest;

namespace Server.Items;

/// Using an item: one rule for the item list and for the quest menu.
static class ItemUse
{
    const int Drink = 1, Boost = 5;
    const int Unusable = 11114, NotHeld = 11063;

    sealed record Wish(int ItemMstId, int Num);

    [Answers("/api/item/get_boost_item")]
    static object Running(Call call) => new { boostItemList = new Boosts(call).Running };

    [Answers("/api/item/use_item_data", Changes = true)]
    static object Use(Call call, Wish wish)
    {
        var item = call.Master.Find<ItemMstRecord>(wish.ItemMstId).OrRefuse("そのアイテムは ありません", Unusable);
        Require.Within(wish.Num, 1, item.type == Boost ? 1 : item.maxNum);
        call.Pay(Reward.Item(item.itemMstId, wish.Num), "アイテムの使用", NotHeld);
        switch (item.type)
        {
            case Drink:
                var stamina = new Stamina(call);
                Require.That(!stamina.IsFull, "体力は満タンです", Unusable);
                stamina.Add(item.effectValue * wish.Num);
                break;
            case Boost:
                new Boosts(call).Start(item);
                break;
            default:
                throw new Refusal(Unusable, "このアイテムは 使用できません");
        }
        return new { success = true, message = "", itemData = new Stock(call).All.First(row => row.itemMstId == item.itemMstId) };
    }
}
