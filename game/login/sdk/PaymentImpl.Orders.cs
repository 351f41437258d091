/*
 * Opens, submits and restores orders so that a purchase survives a lost answer. submit keeps the
 * receipt before it sends it, and Send drops it only on success or a final refusal. A receipt that
 * still waits is sent again by restoreOrder, or by queryOrder before it opens a new order.
 */
using System.Text.Json.Nodes;
using Duzoru.Net.Common;
using Zephan;
using Zephan.GameLib;
using static HarkinGameLib.NativePaymentImpl;
using static Zephan.GameLib.GameLibPaymentError;

namespace HarkinGameLib;

// An opened order is nothing yet. It is unfinished from its submit until the service has credited or finally refused it.
public partial class PaymentImpl
{
    /// <summary>The player isn't signed in to the store.</summary>
    public const int ERROR_CODE_STORE_SIGNED_OUT = 17220;

    public void queryOrder(
        string productId, Action<Order> onSuccess, Action<int, string> onFailure, Action<Order> onSuccessNeedCaution)
    {
        // Products come from the last queryProductList; an unknown id fails in the next frame
        // without touching a waiting receipt.
        if (mProducts.TryGetValue(productId, out var product)) queryOrder(product, onSuccess, onFailure, onSuccessNeedCaution);
        else ZephanCoroutine.OnNextFrame(() => onFailure(ERROR_CODE_INVALID_PRODUCT_ID, ERROR_MSG_INVALID_PRODUCT_ID));
    }

    /// <summary>Finishes a waiting order first.</summary>
    /// <param name="onSuccessNeedCaution">Takes the place of the success when the player should be warned before they go on.</param>
    public void queryOrder(Product product, Action<Order> onSuccess, Action<int, string> onFailure,
        Action<Order> onSuccessNeedCaution)
    {
        // If the waiting receipt fails, no new order is opened, and the caller gets one code for
        // it with the original reason. After a final refusal the receipt is gone, so the next
        // attempt opens directly.
        if (Receipts.Waiting() is { } receipt) Send(receipt, Open, (_, reason) => onFailure((int)QUERY_ORDER_RESTORE_FAILED, reason));
        else Open();

        void Open() => Call("queryOrder", new() { ["product"] = product.Data.DeepClone() }, answer =>
        {
            var order = new Order(answer);
            (order.NeedsCaution ? onSuccessNeedCaution : onSuccess)(order);
        }, onFailure);
    }

    public void submit(Order order, Action onSuccess, Action<int, string> onFailure)
    {
        // Kept before it is sent: otherwise a crash or a lost answer would leave nothing to send
        // again. If it can't be kept, nothing is sent.
        if (Receipts.Keep(order.Data)) Send(order.Data, onSuccess, onFailure);
        else ZephanCoroutine.OnNextFrame(() => onFailure(NetErrorCode.DB_REGISTER_ERROR, "The receipt can't be kept"));
    }

    public void queryUnfinishedOrder(Action<Order> onSuccess, Action<int, string> onFailure)
    {
        if (Receipts.Waiting() is { } receipt) ZephanCoroutine.OnNextFrame(() => onSuccess(new(receipt)));
        else FailLater(RESTORE_ORDER_NO_REMAIN_ORDER, onFailure);
    }

    /// <summary>
    /// Looks for the receipt in the later frame, not at the time of the call, and doesn't ask the
    /// service.
    /// </summary>
    public void confirmPurchaseTransaction(Action<bool> onSuccess, Action<int, string> onFailure) =>
        ZephanCoroutine.OnNextFrame(() => onSuccess(Receipts.Waiting() != null));

    public void restoreOrder(Action onSuccess, Action<int, string> onFailure)
    {
        if (Receipts.Waiting() is { } receipt) Send(receipt, onSuccess, onFailure);
        else FailLater(RESTORE_ORDER_NO_REMAIN_ORDER, onFailure);
    }

    void Send(JsonObject receipt, Action onSuccess, Action<int, string> onFailure) =>
        Call("submit", new() { ["order"] = receipt.DeepClone() }, _ =>
        {
            // Dropped before onSuccess, which may open the next order and would otherwise find
            // this one still waiting.
            Receipts.Drop(receipt);
            onSuccess();
        }, (code, reason) =>
        {
            // Without a readable answer nobody knows whether the order was credited. The code is
            // changed to one that counts as open below, so the receipt stays.
            if ((GameLibCommonError)code is GameLibCommonError.COMMON_NETWORK_ERROR or GameLibCommonError.COMMON_JSON_PARSING_ERROR)
                code = (int)SUBMIT_STORE_TRANSACTION_FAILED;
            var mayYetPass = code is (int)SUBMIT_FAMILY_DEFFERED or (int)SUBMIT_STORE_TRANSACTION_FAILED or ERROR_CODE_STORE_SIGNED_OUT
                or NetErrorCode.DB_REGISTER_ERROR;
            // Any other code is final. Keeping the receipt would make each later queryOrder fail
            // on it first.
            if (!mayYetPass) Receipts.Drop(receipt);
            onFailure(code, reason);
        });

    /// <summary>
    /// The error's name serves as its text.
    /// </summary>
    static void FailLater(GameLibPaymentError error, Action<int, string> onFailure) =>
        ZephanCoroutine.OnNextFrame(() => onFailure((int)error, error.ToString()));
}
