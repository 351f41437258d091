using System.Text.Json.Serialization;
using Zephan.GameLib;
using static Zephan.GameLib.GameLibPaymentError;

namespace Server.Login;

/// Purchases. No money changes hands: the order that a player opened last is paid when it is submitted.
static class OrderCalls
{
    // what law and decency allow those who aren't of age, in a month
    const double LimitUnder16 = 5000, LimitUnder20 = 20000;

    sealed record Chosen(ProductName Product);
    sealed record ProductName([property: JsonPropertyName("product_id")] string Id);
    sealed record Submitted(Receipt Order);

    [Answers("/gamelib/queryProductList")]
    static object Products(Call call)
    {
        var account = SdkAccount.Of(call);
        var products = call.Master.Rows<CoinProductMstRecord>().Where(p => p.IsSoldTo(account, call.Calendar)).OrderBy(p => p.Priority)
            .Select(p => p.Told(account, call.Calendar));
        return new Dictionary<string, object> { ["welcome"] = account.Purchases.Count == 0 ? 1 : 0, ["products"] = products };
    }

    [Answers("/gamelib/queryOrder", Changes = true)]
    static object Order(Call call, Chosen chosen)
    {
        var account = SdkAccount.Of(call);
        var product = Allowed(call, account, chosen.Product.Id);
        // only here: an order that was opened is credited, whenever its receipt comes
        if (!product.IsSoldTo(account, call.Calendar) || product.ArrivesFor(account, call.Calendar) != default)
            throw Refused(QUERY_ORDER_ERROR);
        account.Opened = new(Guid.NewGuid().ToString("N"), product.ProductId);
        return new Dictionary<string, object>
        {
            ["product_id"] = account.Opened.ProductId,
            ["purchase_id"] = account.Opened.Id,
            ["receipt"] = "",
            ["signature"] = "",
            ["need_caution"] = AgeCalls.GroupOf(account, call.Now) != AgeCalls.Adult,
        };
    }

    /// A receipt comes again when its answer was lost: it is credited once.
    [Answers("/gamelib/submit", Changes = true)]
    static object Submit(Call call, Submitted submitted)
    {
        var account = SdkAccount.Of(call);
        if (account.Purchases.Exists(p => p.Id == submitted.Order.Id)) return new { };
        if (submitted.Order != account.Opened) throw Refused(SUBMIT_INVALID_RECEIPT);
        account.Credit(submitted.Order.Id, Allowed(call, account, submitted.Order.ProductId), call.Now);
        if (call.World.Shared<PlayerList>().ByUuid.TryGetValue(call.Uuid!, out var player)) call.As(player).Announce(Deed.Bought);
        return new { };
    }

    [Answers("/gamelib/queryTicketStatus")]
    static object Tickets(Call call)
    {
        var account = SdkAccount.Of(call);
        var tickets =
            from product in call.Master.Rows<CoinProductMstRecord>()
            let purchase = product.LatestOf(account)
            where purchase != null && product.LastDayOf(purchase) >= call.Calendar.Today
            select new
            {
                amenityLabel = product.AmenityLabel,
                ticketStartDatetime = CoinProductMstRecord.Text(purchase.At),
                ticketEndDatetime = CoinProductMstRecord.Text(product.LastDayOf(purchase).AddDays(1).AddSeconds(-1)),
                allowNextPurchase = product.StillRuns(account, call.Calendar) ? 0 : 1,
                validDays = product.TicketValidDays,
            };
        return new { tickets };
    }

    static CoinProductMstRecord Allowed(Call call, SdkAccount account, string id)
    {
        var product = call.Master.Rows<CoinProductMstRecord>().FirstOrDefault(p => p.ProductId == id)
            ?? throw Refused(QUERY_ORDER_PRODUCT_ID_NOT_EXIST);
        if (!product.IsLeftFor(account, call.Calendar)) throw Refused(QUERY_ORDER_ERROR);
        if (product.StillRuns(account, call.Calendar)) throw Refused(QUERY_ORDER_TICKET_OVER_MAX_VALID_DAYS);
        if (account.SpentInMonth(call.Now) + product.Price > LimitOf(account, call.Now)) throw Refused(QUERY_ORDER_EXCEEDED_MAX_AMOUNT);
        return product;
    }

    static double LimitOf(SdkAccount account, DateTimeOffset now) => AgeCalls.GroupOf(account, now) switch
    {
        AgeCalls.Under16 => LimitUnder16,
        AgeCalls.Under20 => LimitUnder20,
        _ => double.MaxValue,
    };

    static Refusal Refused(GameLibPaymentError error) => new((int)error, error.ToString());
}
