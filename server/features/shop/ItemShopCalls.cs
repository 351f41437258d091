/*
 * Sells the item shop's offers and room for cards, and remembers how much of each offer a player
 * has bought. Buy makes its checks first, then takes the payment, grants the goods and files the
 * count. CountOf decides whether a stored count still holds, both for Buy and for the list the
 * client fetches; Keep is what writes counts back. Both must treat daily offers alike, since a
 * daily count lives in two places: the client's record and the tally by day.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Config.Shop;
using Duzoru.Data.Mst;
using Duzoru.Data.Shop;
using Duzoru.Net.Http.Shop;
using Server.Items;
using static Duzoru.Net.Common.NetErrorCode;
using static Duzoru.Net.Http.Shop.ShopApi;

namespace Server.Shop;

/// What a player has bought of each offer.
sealed class ShopCounts
{
    /// <summary>
    /// Keyed by the offer's id, and holding the record just as the client gets it.
    /// </summary>
    public Dictionary<int, ItemShopCountDataRecord> ByOffer { get; set; } = [];

    /// Of offers with a limit a day. The records above know only the day of the last purchase.
    public Dictionary<int, DayCount> ByDay { get; set; } = [];
}

/// What the player reads before she buys a pack.
sealed record CrystalBonusMstRecord(string ProductId, string CautionMessage);

/// Items and room for cards, for crystals or gold.
static class ItemShopCalls
{
    /// <summary>
    /// Sent to the client as the terms and used by Expand for the sale itself, so the price shown
    /// is the price paid.
    /// </summary>
    static readonly ExpandMaxCardConfigValue Expansion = new() { expandMaxCardNum = 10, expandMaxCardPrice = 50, maxCardNumLimit = 1000 };

    sealed record Wish(int ItemShopMstId, int PurchaseCount);

    /// <summary>
    /// Goes through CountOf, so a count that has run out comes back as 0 and is dropped, as are
    /// counts of offers no longer in the table.
    /// </summary>
    [Answers(GetItemShopCountInfoUrl)]
    static GetItemShopCountInfoRes Counts(Call call) => new()
    {
        itemShopCountDataList = [.. call.Player.Get<ShopCounts>().ByOffer.Keys.Select(call.Master.Find<ItemShopMstRecord>)
            .OfType<ItemShopMstRecord>().Select(offer => CountOf(call, offer)).Where(count => count.purchaseCount > 0)],
    };

    [Answers(GetExpandCardConfigUrl)]
    static GetExpandCardConfigRes Terms(Call call) => new() { expandMaxCardInfo = Expansion };

    [Answers(GetCrystalBonusItemUrl)]
    static GetCrystalBonusItemRes Notes(Call call) => new()
    {
        crystalBonusItemList = [.. call.Master.Rows<CrystalBonusMstRecord>()
            .Select(note => new CrystalBonusItemDataRecord { productId = note.ProductId, cautionMessage = note.CautionMessage })],
    };

    [Answers(BuyItemUrl, Changes = true)]
    static ShopBuyItemRes Buy(Call call, Wish wish)
    {
        var units = Require.Within(wish.PurchaseCount, 1, ShopConfig.BuyingItemCountLimit, "その数では購入できません", ITEM_SHOP_BUY_FAILED);
        var offer = call.Master.Find<ItemShopMstRecord>(wish.ItemShopMstId).OrRefuse("商品が見つかりません", ITEM_SHOP_DATA_ERROR);
        Require.That(!offer.isHidden && !offer.isDeleted, "商品が見つかりません", ITEM_SHOP_DATA_ERROR);
        Require.That(call.Calendar.Runs(offer.startTime, offer.endTime), "この商品は販売期間外です", ITEM_SHOP_OVER_LIMIT_TIME);
        var count = CountOf(call, offer);
        // A limit of 0 means no limit. With a limit of 5 and 3 bought, 2 are left, and a wish for
        // 3 is refused.
        var left = offer.limitNumber == 0 ? int.MaxValue : offer.limitNumber - count.purchaseCount;
        Require.That(units <= left, left > 0 ? $"この商品はあと{left}個まで購入できます" : "この商品は売り切れです", ITEM_SHOP_OVER_LIMIT_COUNT);
        var goods = GoodsOf(call, offer, units);
        var items = goods.Where(thing => thing.Type == ObjectType.Item).ToList();
        // Asked before the payment, so that nobody pays for items she has no room for. Other goods
        // aren't checked here.
        Require.That(items.All(item => call.RoomFor(item) >= item.Number), ShopConfig.MaxNumErrorMessage, ITEM_SHOP_BUY_FAILED);

        var reason = $"{offer.name}の購入";
        if (offer.paymentType == (int)ShopConfig.PaymentType.Money)
            call.Pay(Reward.Gold(offer.price * units), reason, ITEM_SHOP_MONEY_SHORTAGE);
        else call.Pay(Reward.Crystals(offer.price * units), reason, ITEM_SHOP_COIN_SHORTAGE);
        // Cards granted below are told apart by their place: all after this number are new. That
        // needs new cards to be added at the end.
        var cardsBefore = new Cards.Cards(call).Box.Cards.Count;
        // Grant returns how much of a thing went to the present box; any at all adds the last
        // sentence to the message.
        var boxed = goods.Sum(thing => call.Grant(thing, reason));
        // CountOf may have returned a fresh record that is stored nowhere yet, so the change lasts
        // only through Keep.
        count.purchaseCount += units;
        count.updatedTime = call.Calendar.Now;
        Keep(call, offer, count, units);
        call.Announce(Deed.Bought);

        return new()
        {
            success = true,
            message = $"{offer.name}×{units}を\n購入しました" + (boxed > 0 ? "\n持ちきれないぶんは\nプレゼントボックスに送りました" : ""),
            userData = call.User,
            itemShopCountData = count,
            itemDataList = [.. new Stock(call).All.Where(row => items.Exists(item => item.Id == row.itemMstId))],
            cardDataList = [.. new Cards.Cards(call).All.Skip(cardsBefore)],
            presentBoxValue = new Presents(call).Value,
        };
    }

    [Answers(ExpandMaxCardNumUrl, Changes = true)]
    static ExpandMaxCardNumRes Expand(Call call)
    {
        // Checked before paying. From 990 the new size is 1000, which is allowed; from 991 it is
        // refused, as there is no smaller step.
        var size = call.User.maxCard + Expansion.expandMaxCardNum;
        Require.That(size <= Expansion.maxCardNumLimit, ShopConfig.ExpandCardErrorMessage, ITEM_SHOP_OVER_LIMIT_COUNT);
        call.Pay(Reward.Crystals(Expansion.expandMaxCardPrice), "カード枠の拡張", ITEM_SHOP_COIN_SHORTAGE);
        call.User.maxCard = size;
        call.Announce(Deed.BoxExpanded);
        call.Announce(Deed.Bought);
        return new() { success = true, message = "カード枠を拡張しました", userData = call.User };
    }

    /// The client compares a count with the limit whatever its day, so it must never see another day's. The key names that day; the time
    /// is moved when a clock that was ahead is put right.
    static ItemShopCountDataRecord CountOf(Call call, ItemShopMstRecord offer)
    {
        var (counts, id, today) = (call.Player.Get<ShopCounts>(), offer.itemShopMstId, call.Calendar.Today);
        var key = today.ToString(ShopConfig.DailyKeyFormat, CultureInfo.InvariantCulture);
        var known = counts.ByOffer.GetValueOrDefault(id);
        // A daily count holds while its key is today's. Any other holds if its last purchase falls
        // within the offer's present run; when an offer returns with a later start, its count
        // begins again at 0.
        if (known != null && (IsDaily(offer) ? known.dailyKey == key : known.updatedTime >= offer.startTime)) return known;
        // A daily offer whose record bears another day still gets today's number from the tally by
        // day. Offers without a daily limit have no such tally and start at 0. Nothing is stored
        // here, so merely looking leaves no trace.
        return new()
        {
            itemShopCountDataId = id,
            itemShopMstId = id,
            userId = call.UserId,
            purchaseCount = counts.ByDay.GetValueOrDefault(id)?.On(today) ?? 0,
            dailyKey = key,
            createdTime = call.Calendar.Now,
        };
    }

    static void Keep(Call call, ItemShopMstRecord offer, ItemShopCountDataRecord count, int units)
    {
        var (counts, id) = (call.Player.Get<ShopCounts>(), offer.itemShopMstId);
        counts.ByOffer[id] = count;
        // The tally by day is for daily offers; for the rest the record says enough.
        if (!IsDaily(offer)) return;
        if (!counts.ByDay.TryGetValue(id, out var days)) counts.ByDay[id] = days = new();
        days.Add(call.Calendar.Today, units);
    }

    static bool IsDaily(ItemShopMstRecord offer) => offer.countLimitType == (int)ShopConfig.CountLimitType.Daily;

    /// <summary>
    /// Quantities are for one unit: a detail of 3 bought 4 times becomes 12. Gold has its own case
    /// because the shop's table marks it with its own type; the other types carry over by number.
    /// </summary>
    static Reward[] GoodsOf(Call call, ItemShopMstRecord offer, int units) =>
    [
        .. from detail in call.Master.Rows<ItemShopDetailMstRecord>()
           where detail.itemShopMstId == offer.itemShopMstId && !detail.isDeleted
           select detail.objectType == ItemShopDetailMstRecord.ObjectType.Money
               ? Reward.Gold(detail.quantity * units)
               : new Reward((int)detail.objectType, detail.objectId, detail.quantity * units),
    ];
}
