/*
 * Fetches balances, history, products, purchase alerts and tickets through Call, which a derived
 * class directs to the service. The answers are handed to the caller as typed objects and not
 * kept, except for products: queryProductList stores them in mProducts, from which queryOrder
 * takes a product by its id.
 */
using System.Text.Json.Nodes;

namespace HarkinGameLib;

public partial class PaymentImpl
{
    public void queryBalance(Action<Balance> onSuccess, Action<int, string> onFailure, int days = 0) =>
        Call("queryBalance", new() { ["days"] = days }, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// The answer holds one section of the list, so a caller raises offset by limit to read on.
    /// </summary>
    public void queryBalanceList(Action<BalanceList> onSuccess, Action<int, string> onFailure, int offset, int limit) =>
        Call("queryBalanceList", new() { ["offset"] = offset, ["limit"] = limit }, answer => onSuccess(new(answer)), onFailure);

    public void queryRefundBalance(Action<RefundBalance> onSuccess, Action<int, string> onFailure) =>
        Call("queryRefundBalance", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// A missing country reaches the caller as an empty string.
    /// </summary>
    public void queryCountry(Action<string> onSuccess, Action<int, string> onFailure) =>
        Call("queryCountry", null, answer => onSuccess(answer["country"]?.ToString() ?? ""), onFailure);

    /// <summary>
    /// Sent under the name queryHistory, which has to match what the service answers to.
    /// </summary>
    public void queryTransactionHistory(Action<TransactionHistory> onSuccess, Action<int, string> onFailure,
        int offset, int limit) =>
        Call("queryHistory", new() { ["offset"] = offset, ["limit"] = limit }, answer => onSuccess(new(answer)), onFailure);

    public void queryProductList(Action<ProductList> onSuccess, Action<int, string> onFailure) =>
        Call("queryProductList", null, answer =>
        {
            var list = new ProductList(answer);
            // Emptied first, so that a product missing from the new list can't be ordered by id
            // any more.
            mProducts.Clear();
            // Runs until getProduct gives null. Filling the map before onSuccess lets that action
            // order at once.
            for (var i = 0; list.getProduct(i) is { } product; i++) mProducts[product.getProductId()] = product;
            onSuccess(list);
        }, onFailure);

    /// <summary>
    /// The product's data may already belong to another JSON tree, and a node can't have two
    /// parents, so a copy is sent.
    /// </summary>
    public void queryPurchaseAlert(Product product, Action<PurchaseAlert> onSuccess, Action<int, string> onFailure) =>
        Call("queryPurchaseAlert", new() { ["product"] = product.Data.DeepClone() }, answer => onSuccess(new(answer)), onFailure);

    public void queryPurchaseAlertSetting(Action<PurchaseAlertSetting> onSuccess, Action<int, string> onFailure) =>
        Call("queryPurchaseAlertSetting", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// The cast is needed because DeepClone returns a plain JsonNode, while Call takes an object.
    /// </summary>
    public void updatePurchaseAlertSetting(PurchaseAlertSetting setting, Action onSuccess, Action<int, string> onFailure) =>
        Call("updatePurchaseAlertSetting", (JsonObject)setting.Data.DeepClone(), _ => onSuccess(), onFailure);

    public void queryTicketStatus(Action<List<Ticket>> onSuccess, Action<int, string> onFailure) =>
        Call("queryTicketStatus", null, answer =>
        {
            // Missing tickets give an empty list; an entry that isn't a JSON object makes the
            // conversion throw.
            var tickets = answer["tickets"]?.AsArray() ?? [];
            onSuccess([.. tickets.Select(static ticket => new Ticket(ticket!.AsObject()))]);
        }, onFailure);
}
