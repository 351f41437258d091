using Zephan;
using Zephan.GameLib;

namespace HarkinGameLib;

public static partial class Payment
{
    const string UnknownProduct = "ProductIdentifier is invalid";

    /// <summary>Of the last list that came: only these can be ordered.</summary>
    static Dictionary<string, Product> mProducts => RunningGame.Owns<Dictionary<string, Product>>();

    public static void queryBalance(Action<Balance> onSuccess, Action<int, string> onFailure, int days = 0) =>
        Device.Call("queryBalance", new() { ["days"] = days }, answer => onSuccess(new(answer)), onFailure);

    public static void queryTransactionHistory(Action<TransactionHistory> onSuccess, Action<int, string> onFailure, int offset, int limit) =>
        Device.Call("queryHistory", new() { ["offset"] = offset, ["limit"] = limit }, answer => onSuccess(new(answer)), onFailure);

    public static void queryProductList(Action<ProductList> onSuccess, Action<int, string> onFailure) =>
        Device.Call("queryProductList", null, answer =>
        {
            var list = new ProductList(answer);
            mProducts.Clear();
            for (var i = 0; list.getProduct(i) is { } product; i++) mProducts[product.getProductId()] = product;
            onSuccess(list);
        }, onFailure);

    /// <param name="onSuccessNeedCaution">Takes the place of the success when the player should be warned before they go on.</param>
    public static void queryOrder(string productId, Action<Order> onSuccess, Action<int, string> onFailure, Action<Order> onSuccessNeedCaution)
    {
        if (!mProducts.TryGetValue(productId, out var product))
        {
            ZephanCoroutine.OnNextFrame(() => onFailure((int)GameLibPaymentError.SUBMIT_INVALID_PRODUCT_ID, UnknownProduct));
            return;
        }
        Device.Call("queryOrder", new() { ["product"] = product.Data.DeepClone() }, answer =>
        {
            var order = new Order(answer);
            (order.NeedsCaution ? onSuccessNeedCaution : onSuccess)(order);
        }, onFailure);
    }

    /// <summary>One that was begun and never submitted.</summary>
    public static void queryUnfinishedOrder(Action<Order> onSuccess, Action<int, string> onFailure) =>
        Device.Call("queryUnfinishedOrder", null, answer => onSuccess(new(answer)), onFailure);

    public static void submit(Order order, Action onSuccess, Action<int, string> onFailure) =>
        Device.Call("submit", new() { ["order"] = order.Data.DeepClone() }, _ => onSuccess(), onFailure);

    public static void confirmPurchaseTransaction(Action<bool> onSuccess, Action<int, string> onFailure) =>
        Device.Call("confirmPurchaseTransaction", null, answer => onSuccess(answer["status"]?.GetValueKind() == System.Text.Json.JsonValueKind.String && answer["status"]!.ToString() == "true"), onFailure);

    public static void restoreOrder(Action onSuccess, Action<int, string> onFailure) =>
        Device.Call("restorePurchaseTransaction", null, _ => onSuccess(), onFailure);

    public static void queryPurchaseAlert(Product product, Action<PurchaseAlert> onSuccess, Action<int, string> onFailure) =>
        Device.Call("queryPurchaseAlert", new() { ["product"] = product.Data.DeepClone() }, answer => onSuccess(new(answer)), onFailure);

    public static void queryPurchaseAlertSetting(Action<PurchaseAlertSetting> onSuccess, Action<int, string> onFailure) =>
        Device.Call("queryPurchaseAlertSetting", null, answer => onSuccess(new(answer)), onFailure);

    public static void updatePurchaseAlertSetting(PurchaseAlertSetting setting, Action onSuccess, Action<int, string> onFailure) =>
        Device.Call("updatePurchaseAlertSetting", new() { ["purchaseAlert"] = setting.AlertPurchase, ["thresholdAmount"] = setting.ThresholdAmount }, _ => onSuccess(), onFailure);

    public static void queryTicketStatus(Action<List<Ticket>> onSuccess, Action<int, string> onFailure) =>
        Device.Call("queryTicketStatus", null, answer => onSuccess([.. (answer["tickets"]?.AsArray() ?? []).Select(static ticket => new Ticket(ticket!.AsObject()))]), onFailure);
}
