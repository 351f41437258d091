/*
 * Takes a purchase from a product to a submitted order, and finds or restores orders left
 * unfinished. The sequences reach the service through PurchaseGameLibOrderManager and run each
 * request by Step or Branch of their base class. A purchase takes two separate calls:
 * OrderPropriety can end by giving the handler an Order, and OrderSubmit later takes that Order.
 * In a Branch the outcome travels as an Action through deliver, while errors go to failed and
 * reach the handler as a GameLibErrorModel.
 */
using Engine.Music;
using HarkinGameLib;
using Zephan.GameLib;
using static Zephan.GameLib.GameLibPaymentError;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

public interface IPurchaseGameLibOrderEventHandler : IPurchaseGameLibEventHandler
{
    /// <param name="order">Begins the checks again, for the same product.</param>
    void OnOrderFailureByUnregisteredAge(Action order);
    /// <summary>
    /// Comes in place of OnOrderPurchase, not before it: the check has ended here, and the handler
    /// holds the opened order to go on with.
    /// </summary>
    void OnPurchaseAlertLimitation(Order order, PurchaseAlert alert);
    void OnPurchaseMinorChargeLimitation(AgeVerification ageVerification);
    void OnOrderPurchase(Order order, Product product, AgeVerification ageVerification);
    void OnOrderPurchaseSuccess();
    void OnOrderProprietyFailure(GameLibErrorModel error);
    void OnOrderPurchaseFailure(GameLibErrorModel error);
}

public interface IPurchaseGameLibUnfinishedOrderEventHandler : IPurchaseGameLibEventHandler
{
    void OnQueryUnfinishedOrder(Order order);
    void OnQueryUnfinishedOrderNothing();
    void OnQueryUnfinishedOrderFailure(GameLibErrorModel error);
    void OnRestoreOrderFinished();
    void OnRestoreOrderFailure(GameLibErrorModel error);
}

/// <summary>The calls about orders. Two of the service's codes are outcomes and no failures.</summary>
public static class PurchaseGameLibOrderManager
{
    /// <summary>
    /// onSuccess goes to the service in two places, so both of those answers carry on alike.
    /// </summary>
    public static void GetOrder(string productId, Action<Order> onSuccess, Action onMinorLimitation, Failure onFailure) =>
        Payment.queryOrder(productId, onSuccess, Unless(QUERY_ORDER_EXCEEDED_MAX_AMOUNT, onMinorLimitation, onFailure), onSuccess);

    public static void OrderSubmit(Order order, Action onSuccess, Failure onFailure) => Payment.submit(order, onSuccess, onFailure);

    public static void QueryUnfinishedOrder(Action<Order> onSuccess, Failure onFailure, Action onNothing) =>
        Payment.queryUnfinishedOrder(onSuccess, Unless(RESTORE_ORDER_NO_REMAIN_ORDER, onNothing, onFailure));

    public static void RestoreOrder(Action onSuccess, Failure onFailure, Action onNothing) =>
        Payment.restoreOrder(onSuccess, Unless(RESTORE_ORDER_NO_REMAIN_ORDER, onNothing, onFailure));

    /// <summary>
    /// Makes a failure callback that sorts out one code: if it equals expected, outcome runs
    /// without code or message; any other code goes on to onFailure.
    /// </summary>
    static Failure Unless(GameLibPaymentError expected, Action outcome, Failure onFailure) => (code, message) =>
    {
        if (code == (int)expected) outcome();
        else onFailure(code, message);
    };
}

public sealed class PurchaseGameLibOrderSequence(IPurchaseGameLibOrderEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    /// <summary>What comes before the player confirms: her age, the order, and for adults the alert.</summary>
    public void OrderPropriety(Product product) =>
        Branch((deliver, failed) => Check(product, deliver, failed), eventHandler.OnOrderProprietyFailure);

    /// <summary>
    /// The joined delegate runs ClearCache first and done second, so a handler that asks for the
    /// balance on success doesn't get the one cached before the purchase. A failure leaves the
    /// cache alone.
    /// </summary>
    public void OrderSubmit(Order order) => Step((done, failed) =>
        PurchaseGameLibOrderManager.OrderSubmit(order, PurchaseGameLibBalanceManager.ClearCache + done, failed),
        eventHandler.OnOrderPurchaseSuccess, eventHandler.OnOrderPurchaseFailure);

    void Check(Product product, Action<Action> deliver, Failure failed) => PurchaseGameLibAgeManager.VerifyAge(age =>
    {
        // An age not yet submitted ends the check before an order is asked for. The action given
        // to the handler starts OrderPropriety over as a new step, with its own OnProcessStart.
        if (age.getGroup() == AgeVerification.AGE_GROUP_UNSUBMITTED)
            deliver(() => eventHandler.OnOrderFailureByUnregisteredAge(() => OrderPropriety(product)));
        else
            PurchaseGameLibOrderManager.GetOrder(product.getProductId(), Opened,
                () => deliver(() => eventHandler.OnPurchaseMinorChargeLimitation(age)), failed);

        void Opened(Order order)
        {
            Action proceed = () => eventHandler.OnOrderPurchase(order, product, age);
            // Groups other than adult skip the alert query. For an adult the outcome waits for its
            // answer, and DisplayAlert picks one of the two callbacks.
            if (age.getGroup() != AgeVerification.AGE_GROUP_ADULT) deliver(proceed);
            else
                PurchaseGameLibAlertManager.QueryPurchaseAlert(product,
                    alert => deliver(alert.DisplayAlert ? () => eventHandler.OnPurchaseAlertLimitation(order, alert) : proceed), failed);
        }
    }, failed);
}

public sealed class PurchaseGameLibUnfinishedOrderSequence(IPurchaseGameLibUnfinishedOrderEventHandler eventHandler)
    : PurchaseGameLibSequence(eventHandler)
{
    public void QueryUnfinishedOrder() => Branch((deliver, failed) => PurchaseGameLibOrderManager.QueryUnfinishedOrder(
        order => deliver(() => eventHandler.OnQueryUnfinishedOrder(order)), failed,
        () => deliver(eventHandler.OnQueryUnfinishedOrderNothing)), eventHandler.OnQueryUnfinishedOrderFailure);

    public void RestoreOrder() => Branch((deliver, failed) => PurchaseGameLibOrderManager.RestoreOrder(
        () => deliver(eventHandler.OnRestoreOrderFinished), failed,
        () => deliver(eventHandler.OnQueryUnfinishedOrderNothing)), eventHandler.OnRestoreOrderFailure);
}
