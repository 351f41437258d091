using System.Globalization;
using System.Text.Json.Serialization;
using Zephan.GameLib;

namespace Server.Login;

/// Purchases. No money changes hands: whatever is ordered and submitted is paid.
static class OrderCalls
{
    // what law and decency allow those who aren't of age, in a month
    const double LimitUnder16 = 5000, LimitUnder20 = 20000;

    sealed record Chosen(ProductName Product);
    sealed record ProductName([property: JsonPropertyName("product_id")] string Id);
    sealed record Submitted(OrderName Order);
    sealed record OrderName([property: JsonPropertyName("purchase_id")] string Id);

    [Answers("/gamelib/queryProductList")]
    static object Products(Call call)
    {
        var account = SdkAccount.Of(call);
        var products = call.Master.Rows<CoinProductMstRecord>().Where(p => p.IsSoldTo(account)).OrderBy(p => p.Priority)
            .Select(p => p.Told(account));
        return new Dictionary<string, object> { ["welcome"] = account.Purchases.Count == 0 ? 1 : 0, ["products"] = products };
    }

    [Answers("/gamelib/queryOrder", Changes = true)]
    static object Order(Call call, Chosen chosen)
    {
        var account = SdkAccount.Of(call);
        var product = Find(call, chosen.Product.Id);
        if (!product.IsSoldTo(account)) throw Refused(GameLibPaymentError.QUERY_ORDER_ERROR);
        if (account.SpentInMonth(call.Now) + product.Price > LimitOf(account, call.Now))
            throw Refused(GameLibPaymentError.QUERY_ORDER_EXCEEDED_MAX_AMOUNT);
        account.Open = new(Guid.NewGuid().ToString("N"), product.ProductId, product.Price, call.Now.DateTime);
        return Told(account.Open, needsCaution: AgeCalls.GroupOf(account, call.Now) != AgeCalls.Adult);
    }

    [Answers("/gamelib/queryUnfinishedOrder")]
    static object Unfinished(Call call) =>
        Told(SdkAccount.Of(call).Open ?? throw Refused(GameLibPaymentError.RESTORE_ORDER_NO_REMAIN_ORDER), needsCaution: false);

    [Answers("/gamelib/submit", Changes = true)]
    static object Submit(Call call, Submitted submitted)
    {
        var account = SdkAccount.Of(call);
        if (account.Purchases.Exists(p => p.Id == submitted.Order.Id)) throw Refused(GameLibPaymentError.SUBMIT_DUPLICATE_PURCHASE_ID);
        if (account.Open?.Id != submitted.Order.Id) throw Refused(GameLibPaymentError.SUBMIT_PRODUCT_ID_IS_NOT_EXIST);
        Finish(call, account);
        return new { };
    }

    [Answers("/gamelib/confirmPurchaseTransaction")]
    static object IsLeft(Call call) => new { status = SdkAccount.Of(call).Open != null ? "true" : "false" };

    [Answers("/gamelib/restorePurchaseTransaction", Changes = true)]
    static object Restore(Call call)
    {
        var account = SdkAccount.Of(call);
        if (account.Open == null) throw Refused(GameLibPaymentError.RESTORE_ORDER_NO_REMAIN_ORDER);
        Finish(call, account);
        return new { };
    }

    [Answers("/gamelib/queryTicketStatus")]
    static object Tickets(Call call)
    {
        var tickets =
            from purchase in SdkAccount.Of(call).Purchases
            let product = Find(call, purchase.ProductId)
            where product.TicketValidDays > 0 && purchase.At.AddDays(product.TicketValidDays) > call.Now.DateTime
            select new
            {
                amenityLabel = product.AmenityLabel,
                ticketStartDatetime = Text(purchase.At),
                ticketEndDatetime = Text(purchase.At.AddDays(product.TicketValidDays)),
                allowNextPurchase = 0,
                validDays = product.TicketValidDays,
            };
        return new { tickets };
    }

    static void Finish(Call call, SdkAccount account)
    {
        var product = Find(call, account.Open!.ProductId);
        account.Purchases.Add(account.Open);
        account.Open = null;
        account.Move(product.ChargeGem, product.FreeGem, product.Name, call.Now);
    }

    static CoinProductMstRecord Find(Call call, string id) =>
        call.Master.Rows<CoinProductMstRecord>().FirstOrDefault(p => p.ProductId == id)
            ?? throw Refused(GameLibPaymentError.QUERY_ORDER_PRODUCT_ID_NOT_EXIST);

    static double LimitOf(SdkAccount account, DateTimeOffset now) => AgeCalls.GroupOf(account, now) switch
    {
        AgeCalls.Under16 => LimitUnder16,
        AgeCalls.Under20 => LimitUnder20,
        _ => double.MaxValue,
    };

    static Dictionary<string, object> Told(Purchase order, bool needsCaution) => new()
    {
        ["purchase_id"] = order.Id,
        ["product_id"] = order.ProductId,
        ["receipt"] = "",
        ["signature"] = "",
        ["need_caution"] = needsCaution,
    };

    static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    static Refusal Refused(GameLibPaymentError error) => new((int)error, error.ToString());
}
