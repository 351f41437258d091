/*
 * Spends items from the caller's stock and applies their effect by type: stamina, a boost, or
 * experience for the coach or for the ring she wears. `Use` checks the item, the number and the
 * dates first, then takes the price, and only then asks whether the effect has room.
 */
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Server.Quest;

namespace Server.Items;

/// Using an item: one rule for the item list and for the quest menu.
static class ItemUse
{
    const int Drink = 1, Boost = 5, Letter = 9, Cloth = 10;
    const int Unusable = NetErrorCode.ITEM_USE_FAILED, NotHeld = NetErrorCode.NOT_ENOUGH_ITEM;
    const string CannotBeUsed = "このアイテムは使用できません";

    sealed record Wish(int ItemMstId, int Num);

    [Answers("/api/item/get_boost_item")]
    static object Running(Call call) => new { boostItemList = new Boosts(call).Running };

    [Answers("/api/item/use_item_data", Changes = true)]
    static object Use(Call call, Wish wish)
    {
        var item = call.Master.Find<ItemMstRecord>(wish.ItemMstId).OrRefuse("アイテムが見つかりません", Unusable);
        // A boost goes one at a time, since `Start` takes no number; the others go up to the
        // item's `maxNum`.
        Require.Within(wish.Num, 1, item.type == Boost ? 1 : item.maxNum);
        Require.That(item.canUse != 0, CannotBeUsed, Unusable);
        Require.That(call.Calendar.Runs(item.startTime, item.endTime), "このアイテムは使用できる期間ではありません", Unusable);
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
            case Letter:
                // A level that needs no more experience is the last one, so a letter would have
                // nothing to raise.
                Require.That(call.Master.Row<UserLevelupMstRecord>(call.User.level).levelupExp > 0, "コーチのレベルは最大です", Unusable);
                call.GainExperience(item.effectValue * wish.Num);
                break;
            case Cloth:
                var rings = new Rings.Rings(call);
                Require.That(Rings.Rings.LevelUpExp(rings.Worn.Level) > 0, "つけているリングのレベルは最大です", Unusable);
                rings.GainExperience(item.effectValue * wish.Num);
                break;
            default:
                throw new Refusal(Unusable, CannotBeUsed);
        }
        // Using up the last one leaves its row with 0, as `Stock.Add` removes none, so `First`
        // still finds it.
        return new { success = true, message = "", itemData = new Stock(call).All.First(row => row.itemMstId == item.itemMstId) };
    }
}
