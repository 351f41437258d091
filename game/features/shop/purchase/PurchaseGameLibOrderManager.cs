/*
 * Passes order requests to the payment service and sorts its error codes. Unless wraps the failure
 * callback, so that one expected code per call leads to a callback of its own while other codes
 * still count as failures.
 */
using HarkinGameLib;
using Zephan.GameLib;
using static Zephan.GameLib.GameLibPaymentError;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

/// <summary>The calls about orders. Two of the service's codes are outcomes and no failures.</summary>
public static class PurchaseGameLibOrderManager
{
    /// <summary>
    /// Exceeding the maximum amount goes to onMinorLimitation, without code or message.
    /// </summary>
    public static void GetOrder(string productId, Action<Order> onSuccess, Action onMinorLimitation, Failure onFailure) =>
        Payment.queryOrder(productId, onSuccess, Unless(QUERY_ORDER_EXCEEDED_MAX_AMOUNT, onMinorLimitation, onFailure), onSuccess);

    public static void OrderSubmit(Order order, Action onSuccess, Failure onFailure) => Payment.submit(order, onSuccess, onFailure);

    [Spare]
    public static void QueryUnfinishedOrder(Action<Order> onSuccess, Failure onFailure, Action onNothing) =>
        Payment.queryUnfinishedOrder(onSuccess, Unless(RESTORE_ORDER_NO_REMAIN_ORDER, onNothing, onFailure));

    [Spare]
    public static void RestoreOrder(Action onSuccess, Failure onFailure, Action onNothing) =>
        Payment.restoreOrder(onSuccess, Unless(RESTORE_ORDER_NO_REMAIN_ORDER, onNothing, onFailure));

    /// <summary>
    /// Builds the callback only; the comparison runs when the service reports a code. Exactly one
    /// of the two actions is called.
    /// </summary>
    static Failure Unless(GameLibPaymentError expected, Action outcome, Failure onFailure) => (code, message) =>
    {
        if (code == (int)expected) outcome();
        else onFailure(code, message);
    };
}
