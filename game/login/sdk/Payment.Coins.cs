/*
 * Asks the payment service about balances, products, purchase alerts and tickets, and carries an
 * order from its opening to its submit. Each request goes through Call as a method name with
 * optional JSON arguments; the JSON answer is wrapped in a typed object or reduced to one value
 * before the caller's success action gets it. The product map ties the calls together:
 * queryProductList fills it, and queryOrder by id reads it, so the list has to come first. An
 * order from queryOrder or queryUnfinishedOrder is what submit takes.
 */
using System.Text.Json.Nodes;
using Zephan;
using static HarkinGameLib.NativePaymentImpl;

namespace HarkinGameLib;

public static partial class Payment
{
    public static void queryBalance(Action<Balance> onSuccess, Action<int, string> onFailure, int days = 0) =>
        Call("queryBalance", new() { ["days"] = days }, answer => onSuccess(new(answer)), onFailure);

    public static void queryBalanceList(Action<BalanceList> onSuccess, Action<int, string> onFailure, int offset, int limit) =>
        Call("queryBalanceList", new() { ["offset"] = offset, ["limit"] = limit }, answer => onSuccess(new(answer)), onFailure);

    public static void queryRefundBalance(Action<RefundBalance> onSuccess, Action<int, string> onFailure) =>
        Call("queryRefundBalance", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// An answer without a country becomes an empty string, so the caller gets no null.
    /// </summary>
    public static void queryCountry(Action<string> onSuccess, Action<int, string> onFailure) =>
        Call("queryCountry", null, answer => onSuccess(answer["country"]?.ToString() ?? ""), onFailure);

    /// <summary>
    /// The service knows this one as queryHistory, not by the name of the method.
    /// </summary>
    public static void queryTransactionHistory(Action<TransactionHistory> onSuccess, Action<int, string> onFailure,
        int offset, int limit) =>
        Call("queryHistory", new() { ["offset"] = offset, ["limit"] = limit }, answer => onSuccess(new(answer)), onFailure);

    public static void queryProductList(Action<ProductList> onSuccess, Action<int, string> onFailure) =>
        Call("queryProductList", null, answer =>
        {
            // The map is emptied only once a new list has come, so a failed query leaves the
            // earlier products orderable. It is filled before onSuccess, which may therefore order
            // by id at once.
            var list = new ProductList(answer);
            mPaymentImpl.mProducts.Clear();
            // getProduct ends the loop by giving null past the last product. If two products share
            // an id, the later one stays.
            for (var i = 0; list.getProduct(i) is { } product; i++) mPaymentImpl.mProducts[product.getProductId()] = product;
            onSuccess(list);
        }, onFailure);

    public static void queryOrder(
        string productId, Action<Order> onSuccess, Action<int, string> onFailure, Action<Order> onSuccessNeedCaution)
    {
        // An id that isn't in the map fails without a request, and so does each id before the
        // first list. The failure waits for the next frame, so that onFailure doesn't run before
        // this method has returned.
        if (mPaymentImpl.mProducts.TryGetValue(productId, out var product)) queryOrder(product, onSuccess, onFailure, onSuccessNeedCaution);
        else ZephanCoroutine.OnNextFrame(() => onFailure(ERROR_CODE_INVALID_PRODUCT_ID, ERROR_MSG_INVALID_PRODUCT_ID));
    }

    /// <param name="onSuccessNeedCaution">Takes the place of the success when the player should be warned before they go on.</param>
    public static void queryOrder(
        Product product, Action<Order> onSuccess, Action<int, string> onFailure, Action<Order> onSuccessNeedCaution) =>
        Call("queryOrder", new() { ["product"] = product.Data.DeepClone() }, answer =>
        {
            // Just one of the two actions runs, so a caller has to go on with the order from
            // either.
            var order = new Order(answer);
            (order.NeedsCaution ? onSuccessNeedCaution : onSuccess)(order);
        }, onFailure);

    /// <summary>One that was begun and never submitted.</summary>
    public static void queryUnfinishedOrder(Action<Order> onSuccess, Action<int, string> onFailure) =>
        Call("queryUnfinishedOrder", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// A JSON node can have only one parent, so the request gets a copy and the order can be
    /// submitted again.
    /// </summary>
    public static void submit(Order order, Action onSuccess, Action<int, string> onFailure) =>
        Call("submit", new() { ["order"] = order.Data.DeepClone() }, _ => onSuccess(), onFailure);

    /// <summary>
    /// Only the JSON string "true" counts. A JSON boolean true is written without quotes and gives
    /// false, as does a missing status.
    /// </summary>
    public static void confirmPurchaseTransaction(Action<bool> onSuccess, Action<int, string> onFailure) =>
        Call("confirmPurchaseTransaction", null, answer => onSuccess(answer["status"]?.ToJsonString() == "\"true\""), onFailure);

    public static void restoreOrder(Action onSuccess, Action<int, string> onFailure) =>
        Call("restorePurchaseTransaction", null, _ => onSuccess(), onFailure);

    public static void queryPurchaseAlert(Product product, Action<PurchaseAlert> onSuccess, Action<int, string> onFailure) =>
        Call("queryPurchaseAlert", new() { ["product"] = product.Data.DeepClone() }, answer => onSuccess(new(answer)), onFailure);

    public static void queryPurchaseAlertSetting(Action<PurchaseAlertSetting> onSuccess, Action<int, string> onFailure) =>
        Call("queryPurchaseAlertSetting", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// The setting's own data are the arguments here, with no object around them; the copy keeps
    /// the request apart from the setting.
    /// </summary>
    public static void updatePurchaseAlertSetting(PurchaseAlertSetting setting, Action onSuccess, Action<int, string> onFailure) =>
        Call("updatePurchaseAlertSetting", (JsonObject)setting.Data.DeepClone(), _ => onSuccess(), onFailure);

    public static void queryTicketStatus(Action<List<Ticket>> onSuccess, Action<int, string> onFailure) =>
        Call("queryTicketStatus", null, answer =>
        {
            // No tickets in the answer means an empty list, not a failure.
            var tickets = answer["tickets"]?.AsArray() ?? [];
            onSuccess([.. tickets.Select(static ticket => new Ticket(ticket!.AsObject()))]);
        }, onFailure);
}
