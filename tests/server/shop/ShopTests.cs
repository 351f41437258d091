/*
 * Checks what the shops sell, refuse and count. Purchases go through the web calls in Buy and
 * Trade, while Do looks at the account on the server, where crystals are split into bought and
 * free ones. Limits and weekly supplies depend on the date, so tests restart the server at a later
 * day or ask the account for its stock at a computed date.
 */
using Duzoru.Net.Common;
using Server;
using Server.Login;

namespace Tests;

public class ShopTests : InTown
{
    /// <summary>
    /// Numbers from different tables: the first three go to Buy, the next two to Trade, and the
    /// medal is an item.
    /// </summary>
    const int Juice = 1, MorningDrink = 3, WeeklyTickets = 13, TicketForMedals = 23, CostumeForMedals = 18, SilverMedal = 4;

    [Theory]
    [InlineData(AccountKind.Regular)]
    [InlineData(AccountKind.Veteran)]
    [InlineData(AccountKind.Leader)]
    public async Task Crystals_are_the_sum_of_their_history(AccountKind player)
    {
        await Enter(player);
        Assert.Equal(0, (await Buy(Juice, 2)).Code);
        Assert.Equal(0, (await Visitor.Call("/api/item_shop/expand_max_card_num")).Code);
        var account = Do(SdkAccount.OfPlayer);
        // Bought and free crystals must each agree with their own sum; a right total with a wrong
        // split fails.
        Assert.Equal((account.BoughtGems, account.FreeGems), (account.Moves.Sum(m => m.Bought), account.Moves.Sum(m => m.Free)));
    }

    [Fact]
    public async Task Absurd_counts_are_refused_and_change_nothing()
    {
        await Enter(AccountKind.Regular);
        var before = Holdings();
        // The large count is there for overflow: a price of 2 times int.MaxValue - 1 wraps to -4
        // in 32 bits, which would look affordable.
        foreach (var count in (int[])[0, -1, 100, int.MaxValue - 1, int.MinValue])
        {
            Assert.NotEqual(0, (await Buy(Juice, count)).Code);
            Assert.NotEqual(0, (await Trade(TicketForMedals, count)).Code);
        }
        // Compared once after all ten attempts, so a single one that took or gave crystals or
        // medals shows here.
        Assert.Equal(before, Holdings());
    }

    [Theory]
    [InlineData(MorningDrink, 1, 1)]
    [InlineData(WeeklyTickets, 2, 7)]
    public async Task A_limit_begins_anew_with_its_day_or_sale(int offer, int limit, int days)
    {
        await Enter(AccountKind.Regular);
        // The whole limit is taken in one purchase, so that one piece more is already too many.
        // After 1 or 7 days the full limit must be free again.
        Assert.Equal(0, (await Buy(offer, limit)).Code);
        Assert.Equal(NetErrorCode.ITEM_SHOP_OVER_LIMIT_COUNT, (await Buy(offer, 1)).Code);
        await Restart(Wednesday.AddDays(days));
        Assert.Equal(0, (await Buy(offer, limit)).Code);
    }

    [Fact]
    public async Task The_shop_gets_crystals_every_Monday_and_keeps_what_she_leaves()
    {
        await Enter();
        Do(call =>
        {
            var account = SdkAccount.OfPlayer(call);
            Assert.Equal(1500, account.Stock(call.Calendar));
            Buy("crystal_1100", week: 0);
            Assert.Equal(400, StockIn(week: 0));
            // Each week brings 1500: the 400 left in week 0 and two deliveries make 3400.
            Assert.Equal(3400, StockIn(week: 2));
            Buy("crystal_3000", week: 2);
            // a clock that is set back neither brings crystals twice nor closes the shop
            Buy("crystal_100", week: 1);
            // The numbers agree with 1500 for each week so far, less what was sold up to that
            // week. Week 1: 3000 - 1100 - 100 = 1800. Week 2: 4500 - 4200 = 300. Week 3: 6000 -
            // 4200 = 1800.
            Assert.Equal((1800, 300, 1800), (StockIn(week: 1), StockIn(week: 2), StockIn(week: 3)));
            // as it was before there were limits
            for (var pack = 0; pack < 9; pack++) Buy("crystal_10800", week: 3);
            // Nine large packs exceed the stock by far, yet it stops at 0 and the next week brings
            // the full 1500, with no debt carried over.
            Assert.Equal((0, 1500), (StockIn(week: 3), StockIn(week: 4)));

            int StockIn(int week) => account.Stock(new(Wednesday.AddDays(7 * week)));
            // The number of moves is read anew at each call, so the first argument changes as the
            // account's history grows.
            void Buy(string id, int week) => account.Credit($"{account.Moves.Count}",
                call.Master.Rows<CoinProductMstRecord>().First(pack => pack.ProductId == id), WorldTime.Read(Wednesday.AddDays(7 * week)));
        });
    }

    [Fact]
    public async Task A_costume_that_waits_in_the_box_is_neither_offered_nor_traded_for()
    {
        await Enter(AccountKind.Regular);
        Assert.DoesNotContain(CostumeForMedals, await TradedOut());
        Do(call => new Presents(call).Keep(Reward.Costume(4), "ごほうび"));
        // The costume only lies in the present box, but its trade already counts as used, and
        // trying it gives an error of its own.
        Assert.Contains(CostumeForMedals, await TradedOut());
        Assert.Equal(NetErrorCode.MEDAL_TRADE_COSTUME_ERROR, (await Trade(CostumeForMedals, 1)).Code);
    }

    /// <summary>
    /// Keeps the trades whose count is above 0.
    /// </summary>
    async Task<int[]> TradedOut() => [.. (await Visitor.Call("/api/medal_trade/get_medal_trade_data")).Payload!["medalTradeData"]!.AsArray()
        .Where(use => (int)use!["count"]! > 0).Select(use => (int)use!["medalTradeMstId"]!)];

    (int, int) Holdings() => Do(call => (call.Held(Reward.Crystals(0)), call.Held(Reward.Item(SilverMedal))));

    Task<Visitor.Reply> Buy(int itemShopMstId, int purchaseCount) =>
        Visitor.Call("/api/item_shop/buy_item", new { itemShopMstId, purchaseCount });

    Task<Visitor.Reply> Trade(int medalTradeMstId, int num) => Visitor.Call("/api/medal_trade/exchange_item", new { medalTradeMstId, num });
}
