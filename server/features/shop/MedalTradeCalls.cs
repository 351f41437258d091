/*
 * Exchanges medals for goods and counts how often each offer was used in its week, its month or
 * altogether. Trade checks the offer, its limit and whether a costume or ring is new, then takes
 * the medals, puts the goods in the present box and raises the count. UseOf supplies the count to
 * raise, starting a new one when StillCounts says the old has run out. Counts shows the client the
 * same numbers without storing any.
 */
using Duzoru.Config;
using Duzoru.Data.MedalTrade;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Duzoru.Net.Http.MedalTrade;
using Server.Config;
using Server.Items;
using static Duzoru.Net.Http.MedalTrade.MedalTradeApi;

namespace Server.Shop;

/// How often a player has used each offer of the medal trade.
sealed class Trades
{
    public Dictionary<int, MedalTradeDataRecord> ByOffer { get; set; } = [];
}

/// Medals for goods. The goods go to the present box, because the answer can carry nothing else.
static class MedalTradeCalls
{
    const int Weekly = 1, Monthly = 2;
    const string Over = "交換期間が過ぎています";

    sealed record Wish(int MedalTradeMstId, int Num);

    /// A costume or ring that the player got elsewhere counts as traded out, which takes it off the shelf.
    [Answers(GetMedalTradeDataUrl)]
    static GetMedalTradeDataRes Counts(Call call)
    {
        // Offers of things already owned are reported at their maximum, which the client reads as
        // used up.
        var owned = call.Master.Rows<MedalTradeMstRecord>()
            .Where(offer => (ObjectType)offer.objectType is ObjectType.Costume or ObjectType.Job)
            .Where(offer => !IsNew(call, new(offer.objectType, offer.objectId, offer.num)))
            .Select(offer => NewUse(call, offer.medalTradeMstId, offer.maxTradeCount));
        var used = call.Player.Get<Trades>().ByOffer.Values.Where(used => StillCounts(call, used));
        // UnionBy keeps the first of two records for an offer, so the full count of an owned thing
        // hides the real one.
        return new() { medalTradeData = [.. owned.UnionBy(used, static use => use.medalTradeMstId)] };
    }

    [Answers(ExchangeItemUrl, Changes = true)]
    static ExchangeItemRes Trade(Call call, Wish wish)
    {
        var trades = Require.Within(wish.Num, 1, GameRules.MedalTrade.maxTradeNum, "その数では交換できません");
        var offer = call.Master.Find<MedalTradeMstRecord>(wish.MedalTradeMstId).OrRefuse("交換品が見つかりません");
        var series = call.Master.Row<MedalTradeSeriesMstRecord>(offer.medalTradeSeriesMstId);
        var medal = call.Master.Row<ItemMstRecord>(offer.itemMstId);
        var today = call.Calendar;
        Require.That(!offer.isDeleted && today.Runs(offer.startTime, offer.endTime), Over);
        // The offer, its series and the medal each have a period, and all three must be running.
        Require.That(today.Runs(series.startTime, series.endTime) && today.Runs(medal.startTime, medal.endTime), Over);
        // This is the stored record itself, so raising its count after the payment is enough to
        // save the trade.
        var used = UseOf(call, offer.medalTradeMstId);
        var left = offer.maxTradeCount - used.count;
        Require.That(trades <= left, left > 0 ? $"あと{left}回まで交換できます" : "これ以上は交換できません");
        var goods = new Reward(offer.objectType, offer.objectId, offer.num * trades);
        // The present box is searched as well, so a costume can't be bought again while the first
        // still waits there.
        if (goods.Type == ObjectType.Costume) Require.That(IsNew(call, goods), "その衣装はもう持っています", NetErrorCode.MEDAL_TRADE_COSTUME_ERROR);
        if (goods.Type == ObjectType.Job) Require.That(IsNew(call, goods), "そのリングはもう持っています", NetErrorCode.MEDAL_TRADE_JOB_ERROR);

        // All the refusals above come before this, and the goods follow only once the medals are
        // taken.
        call.Pay(Reward.Item(medal.itemMstId, offer.medalNum * trades), $"{offer.name}と交換", Require.Wrong);
        new Presents(call).Keep(goods, $"{medal.name}と交換");
        (used.count, used.updatedTime) = (used.count + trades, today.Now);
        call.Announce(Deed.Traded, offer.medalTradeMstId);
        return new()
        {
            success = true,
            message = $"{offer.name}×{trades}と交換しました。\nプレゼントボックスから\n受け取ってください",
            medalTradeData = used,
            itemData = new Stock(call).All.FirstOrDefault(row => row.itemMstId == medal.itemMstId),
            presentBoxValue = new Presents(call).Value,
        };
    }

    /// The offer's count in its running week or month.
    public static MedalTradeDataRecord UseOf(Call call, int offerId)
    {
        var trades = call.Player.Get<Trades>().ByOffer;
        // A missing or outdated record is replaced by one at 0, and the new one is stored at once.
        // So this writes even when the caller only wants to read.
        return trades.TryGetValue(offerId, out var known) && StillCounts(call, known) ? known : trades[offerId] = NewUse(call, offerId, 0);
    }

    /// <summary>
    /// The reset time is the moment of making, and StillCounts measures the record's age by it.
    /// </summary>
    static MedalTradeDataRecord NewUse(Call call, int offerId, int count) => new()
    {
        medalTradeDataId = offerId,
        medalTradeMstId = offerId,
        userId = call.UserId,
        count = count,
        resetTime = call.Calendar.Now,
        createdTime = call.Calendar.Now,
        updatedTime = call.Calendar.Now,
    };

    /// <summary>
    /// A weekly record made on Sunday is out of date on Monday, one made on Monday lasts the week.
    /// Offers without a reset, or gone from the table, keep their count for good.
    /// </summary>
    static bool StillCounts(Call call, MedalTradeDataRecord used) =>
        call.Master.Find<MedalTradeMstRecord>(used.medalTradeMstId)?.resetType switch
        {
            Weekly => used.resetTime >= call.Calendar.Monday,
            Monthly => used.resetTime >= call.Calendar.FirstOfMonth,
            _ => true,
        };

    /// <summary>
    /// New means neither held nor waiting in the present box, where traded goods go first.
    /// </summary>
    static bool IsNew(Call call, Reward thing) => call.Held(thing) == 0
        && !new Presents(call).Waiting.Any(present => present.objectType == (int)thing.Type && present.objectId == thing.Id);
}
