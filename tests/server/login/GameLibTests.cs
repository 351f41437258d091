/*
 * Drives the game's SDK through purchases, ages, word filtering and a reset account, against the
 * running server. Known prepares the tables, the client and an authorized account, and comes first
 * in the tests that need a client. The SDK answers through callbacks, so Ask and Refusal start a
 * call, let the client run until it has answered, and turn the answer into a plain value. Tests
 * about sales and weeks move the shared clock forward between such calls.
 */
using System.Text.Json.Nodes;
using Duzoru.Net.Common;
using Engine;
using HarkinGameLib;
using Server;
using Server.Login;
using Zephan.GameLib;

namespace Tests;

/// <summary>The game's SDK against the half of it that keeps the accounts.</summary>
[Collection("client")]
public sealed class GameLibTests : Running
{
    // a Wednesday at 15:00 in Japan
    readonly SteppedTime time = new(new DateTimeOffset(2030, 1, 16, 6, 0, 0, TimeSpan.Zero));

    /// <summary>
    /// Handing the stepped clock to the base class lets a test cross the end of a week without
    /// waiting.
    /// </summary>
    protected override TimeProvider Clock => time;

    [Fact]
    public void Crystals_are_bought_once_and_their_way_can_be_read()
    {
        using var client = Known();
        var products = Ask<ProductList>(client, Payment.queryProductList);
        var product = products.getProduct(0)!;
        // An index one past the last product gives null and doesn't throw.
        Assert.Null(products.getProduct(products.getProductCount()));
        var before = Ask<Balance>(client, (done, failed) => Payment.queryBalance(done, failed)).getTotal();

        // the month's sum counts what is about to be bought
        Ask(client, (done, failed) => Payment.updatePurchaseAlertSetting(new(true, 1), done, failed));
        Assert.True(Ask<PurchaseAlert>(client, (done, failed) => Payment.queryPurchaseAlert(product, done, failed)).DisplayAlert);

        // nobody has told their age, so a warning comes first
        var order = Ask<Order>(client, (done, failed) =>
            Payment.queryOrder(product.getProductId(), static _ => throw new InvalidOperationException("no warning"), failed, done));
        Assert.False(Ask<bool>(client, Payment.confirmPurchaseTransaction));
        Ask(client, (done, failed) => Payment.submit(order, done, failed));
        Assert.Equal(before + product.getTotal(), Ask<Balance>(client, (done, failed) => Payment.queryBalance(done, failed)).getTotal());
        Assert.False(Ask<bool>(client, Payment.confirmPurchaseTransaction));

        // Submitting the same order again succeeds but credits nothing: the balance stays at one
        // purchase above the start. A client that missed the first answer can thus repeat itself.
        Ask(client, (done, failed) => Payment.submit(order, done, failed));
        Assert.Equal(before + product.getTotal(), Ask<Balance>(client, (done, failed) => Payment.queryBalance(done, failed)).getTotal());
        Assert.Equal((int)GameLibPaymentError.SUBMIT_INVALID_PRODUCT_ID,
            Refusal(client, (_, failed) => Payment.queryOrder("nothing", static _ => { }, failed, static _ => { })));
        // Asks for a page of one entry. The newest is the purchase, and hasMore says that at least
        // one more entry lies behind it.
        var history = Ask<TransactionHistory>(client, (done, failed) => Payment.queryTransactionHistory(done, failed, 0, 1));
        Assert.Equal((Transaction.TYPE_PURCHASE_CHARGE_GEM, true), (history.getTransactions().Single().getType(), history.hasMore()));
    }

    [Fact]
    public void Only_the_order_that_was_opened_last_is_credited_even_when_the_pack_is_gone_meanwhile()
    {
        using var client = Known();
        Ask<ProductList>(client, Payment.queryProductList);
        // Opening the second order makes the first one void. That one, and copies of the valid
        // order with another purchase id or product, are refused as invalid receipts, and these
        // refusals must not use up the valid order.
        var (givenUp, order) = (Open("crystal_500"), Open("crystal_1100"));
        foreach (var wrong in (Order[])[givenUp, With(order, "purchase_id", "invented"), With(order, "product_id", "crystal_10800")])
            Assert.Equal((int)GameLibPaymentError.SUBMIT_INVALID_RECEIPT,
                Refusal(client, (done, failed) => Payment.submit(wrong, done, failed)));

        // the sale ends with Sunday
        time.Advance(new TimeSpan(days: 4, hours: 8, minutes: 59, seconds: 59));
        // Wednesday 15:00 plus 4 days and 8:59:59 is Sunday 23:59:59. The order opened before is
        // still honoured, and of two submits just one purchase is recorded.
        for (var receipt = 0; receipt < 2; receipt++) Ask(client, (done, failed) => Payment.submit(order, done, failed));
        // Player and account data are read inside the world's Run, here without changes. Single
        // holds because this test authorized one account.
        var purchases = Server.World.Run(() => Server.World.Shared<SdkAccounts>().ByUuid.Values.Single().Purchases, changes: false);
        Assert.Equal("crystal_1100", Assert.Single(purchases).ProductId);

        Order Open(string pack) => Ask<Order>(client, (done, failed) => Payment.queryOrder(pack, done, failed, done));

        // Goes through JSON to build a separate order, so the valid one stays untouched for the
        // later submits.
        static Order With(Order order, string member, string value)
        {
            var data = JsonNode.Parse(order.toJsonString())!.AsObject();
            data[member] = value;
            return new(data);
        }
    }

    /// <summary>
    /// The order is opened while the folder can still be made, so the refusal can only come from
    /// storing its receipt. It has a code of its own, apart from that of an invalid receipt.
    /// </summary>
    [Fact]
    public void An_order_whose_receipt_finds_no_room_is_refused_as_that()
    {
        using var client = Known();
        Ask<ProductList>(client, Payment.queryProductList);
        var order = Ask<Order>(client, (done, failed) => Payment.queryOrder("crystal_500", done, failed, done));
        // no folder can be made where a file lies
        File.WriteAllText(Path.Combine(Engine.World.Current.Device.DataFolder, "receipts"), "");
        Assert.Equal(NetErrorCode.DB_REGISTER_ERROR, Refusal(client, (done, failed) => Payment.submit(order, done, failed)));
    }

    [Fact]
    public void What_is_limited_to_a_week_is_for_sale_again_in_the_next()
    {
        const string pack = "evening_300";
        using var client = Known();
        Assert.True(IsSold());
        // Two purchases use up the week's limit, and the pack leaves the list.
        for (var bought = 0; bought < 2; bought++)
        {
            var order = Ask<Order>(client, (done, failed) => Payment.queryOrder(pack, done, failed, done));
            Ask(client, (done, failed) => Payment.submit(order, done, failed));
        }
        Assert.False(IsSold());
        // Five days after Wednesday is Monday, the first day of the next week.
        time.Advance(TimeSpan.FromDays(5));
        Assert.True(IsSold());

        // Fetches the list anew on each call, since the pack's presence in it is what changes.
        bool IsSold()
        {
            var products = Ask<ProductList>(client, Payment.queryProductList);
            return Enumerable.Range(0, products.getProductCount()).Any(i => products.getProduct(i)!.getProductId() == pack);
        }
    }

    [Fact]
    public void Who_is_given_up_stays_among_the_copies()
    {
        using var client = Known();
        var givenUp = Payment.getUUID();
        // this player has played
        Server.World.Run(() => Server.World.Shared<PlayerList>().ByUuid[givenUp] = 1001, changes: true);
        Payment.resetAuthorization();
        // The first start after the reset makes a new account, the second must find it again.
        // Exactly one copy may exist afterwards, so a repeated start must not write another.
        for (var start = 0; start < 2; start++) Ask(client, static (done, failed) => Payment.authorize("", done, failed));
        Assert.NotEqual(givenUp, Payment.getUUID());
        using var copy = SaveFile.Open(Directory.GetFiles(Path.Combine(Server.Options.Data, "copies"), "reset *.db").Single());
        // The copy still names the account that was given up as the last one used, so it was taken
        // before the new account replaced it.
        Assert.Equal(givenUp, SdkAccounts.In(copy!).LastUuid);
    }

    [Fact]
    public void The_young_can_spend_only_so_much_in_a_month()
    {
        using var client = Known();
        // Born on the first of January 15 years ago, the player is 15 on whatever day of the year
        // the clock shows.
        Ask(client, (done, failed) => Payment.registerAge(true, $"{Server.Options.Clock.GetUtcNow().Year - 15}-01-01", done, failed));
        Assert.Equal(AgeVerification.AGE_GROUP_MINOR_JUNIOR, Ask<AgeVerification>(client, Payment.verifyAge).getGroup());
        Ask<ProductList>(client, Payment.queryProductList);
        // The refusal comes when the order is asked for, so no order exists that could be
        // submitted.
        Assert.Equal((int)GameLibPaymentError.QUERY_ORDER_EXCEEDED_MAX_AMOUNT,
            Refusal(client, (_, failed) => Payment.queryOrder("crystal_10800", static _ => { }, failed, static _ => { })));
    }

    /// <summary>
    /// Takes the last day before and the first day of the 16th and 20th birthdays: on 30 April 2026
    /// she is 15, a day later 16. The time is midnight in Japan, when UTC still has 15:00 of the
    /// day before, so a count by UTC dates would be a day late.
    /// </summary>
    [Theory]
    [InlineData(2026, 4, 30, AgeCalls.Under16)]
    [InlineData(2026, 5, 1, AgeCalls.Under20)]
    [InlineData(2030, 4, 30, AgeCalls.Under20)]
    [InlineData(2030, 5, 1, AgeCalls.Adult)]
    public void Who_was_born_on_the_first_of_May_2010_is_older_from_that_day_on(int year, int month, int day, int group) =>
        Assert.Equal(group, AgeCalls.GroupOf(new() { Birthday = new(2010, 5, 1) }, new(year, month, day, 0, 0, 0, TimeSpan.FromHours(9))));

    /// <summary>
    /// Spaces, half-width letters, katakana and a long-vowel mark don't hide a word. One that
    /// merely appears inside a longer word, as in そばかす, gives GRAY instead of BLACK.
    /// </summary>
    [Theory]
    [InlineData("おはよう", HarkinGameLib.KeywordFilter.Result.OK)]
    [InlineData("ばか や ろう！", HarkinGameLib.KeywordFilter.Result.BLACK)]
    [InlineData("ﾊﾞｰカヤロウ", HarkinGameLib.KeywordFilter.Result.BLACK)]
    [InlineData("そばかす", HarkinGameLib.KeywordFilter.Result.GRAY)]
    public void Words_are_found_however_they_are_written(string text, HarkinGameLib.KeywordFilter.Result expected)
    {
        using var client = Known();
        var heard = new List<HarkinGameLib.KeywordFilter.Result>();
        // Before the words are loaded the filter answers ERROR, and it does so later, not within
        // the call, hence the empty list on the next line.
        KeywordFilter.Filter(text, heard.Add);
        Assert.Empty(heard);
        client.Until(() => heard.Count == 1);
        Assert.Equal(HarkinGameLib.KeywordFilter.Result.ERROR, heard[0]);

        // both loads are told, and each text hears of itself
        var loaded = 0;
        KeywordFilter.Load(() => loaded++, null);
        KeywordFilter.Load(() => loaded++, null);
        KeywordFilter.Filter(text, heard.Add);
        KeywordFilter.Filter("いい天気", heard.Add);
        // The third entry completes the two texts asked after loading. Their answers keep the
        // order of asking, so index 1 belongs to the theory's text and index 2 to the harmless
        // one.
        client.Until(() => heard.Count == 3);
        Assert.Equal((2, expected, HarkinGameLib.KeywordFilter.Result.OK), (loaded, heard[1], heard[2]));
    }

    /// <summary>
    /// Category and instruction are separate results: 1001 and -5 fall into different categories
    /// but share FATAL_ERROR. The model must also keep the code it was made from.
    /// </summary>
    [Theory]
    [InlineData(1001, GameLibErrorCategory.ClientError, GameLibErrorClassification.FATAL_ERROR)]
    [InlineData(1000, GameLibErrorCategory.Retriable, GameLibErrorClassification.NETWORK_ERROR)]
    [InlineData(20, GameLibErrorCategory.ResetAuth, GameLibErrorClassification.RESET_AUTH)]
    [InlineData(16007, GameLibErrorCategory.RegionOutOfService, GameLibErrorClassification.INVALID_REGION)]
    [InlineData(-5, GameLibErrorCategory.ServerError, GameLibErrorClassification.FATAL_ERROR)]
    public void Codes_say_how_to_react(int code, GameLibErrorCategory category, string instruction)
    {
        var model = GameLibErrorClassification.GetPaymentErrorModel(code);
        Assert.Equal((category, instruction, code), (model.category, model.instruction, model.paymentError.ErrorCode));
    }

    /// <summary>
    /// The tables are taken before the client is made, and the SDK is initialized before it
    /// authorizes. The caller owns the client and must dispose it.
    /// </summary>
    ApiClient Known()
    {
        TakeTables("coin_product", "forbidden_word");
        var client = new ApiClient(Server);
        Initializer.Initialize();
        Ask(client, static (done, failed) => Payment.authorize("", done, failed));
        return client;
    }

    /// <summary>
    /// For calls that succeed without a value: passes on a 0 nobody reads, so that waiting and
    /// refusal are handled in one place.
    /// </summary>
    static void Ask(ApiClient client, Action<Action, Action<int, string>> ask) =>
        Ask<int>(client, (done, failed) => ask(() => done(0), failed));

    /// <summary>
    /// Waits for an answer or a refusal. Watching both matters: a refused call never fills the
    /// list, and the assertion then shows its code and reason.
    /// </summary>
    static T Ask<T>(ApiClient client, Action<Action<T>, Action<int, string>> ask)
    {
        var answers = new List<T>();
        string? refusal = null;
        ask(answers.Add, (code, reason) => refusal = $"{code}: {reason}");
        client.Until(() => answers.Count == 1 || refusal != null);
        Assert.Null(refusal);
        return answers[0];
    }

    /// <summary>
    /// The reverse of Ask. An unexpected success is noted as 0, which ends the wait and lets the
    /// caller's comparison with the expected code fail.
    /// </summary>
    static int Refusal(ApiClient client, Action<Action, Action<int, string>> ask)
    {
        int? refusal = null;
        ask(() => refusal = 0, (code, _) => refusal = code);
        client.Until(() => refusal != null);
        return refusal!.Value;
    }
}
