/*
 * Leads a purchase from the checks to the submission. OrderPropriety runs Check as a single step,
 * which ends in one of several outcomes for the handler; on OnOrderPurchase or
 * OnPurchaseAlertLimitation the handler receives the order that it can later give to OrderSubmit.
 */
using HarkinGameLib;
using Zephan.GameLib;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

public interface IPurchaseGameLibOrderEventHandler : IPurchaseGameLibEventHandler
{
    /// <param name="order">Begins the checks again, for the same product.</param>
    void OnOrderFailureByUnregisteredAge(Action order);
    void OnPurchaseAlertLimitation(Order order, PurchaseAlert alert);
    void OnPurchaseMinorChargeLimitation(AgeVerification ageVerification);
    /// <summary>
    /// The checks have passed, but nothing is submitted yet.
    /// </summary>
    void OnOrderPurchase(Order order, Product product, AgeVerification ageVerification);
    void OnOrderPurchaseSuccess();
    void OnOrderProprietyFailure(GameLibErrorModel error);
    void OnOrderPurchaseFailure(GameLibErrorModel error);
}

/// <summary>Checks an order, and submits it once the player has confirmed.</summary>
public sealed class PurchaseGameLibOrderSequence(IPurchaseGameLibOrderEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    /// <summary>What comes before the player confirms: her age, the order, and for adults the alert.</summary>
    public void OrderPropriety(Product product) =>
        Branch((deliver, failed) => Check(product, deliver, failed), eventHandler.OnOrderProprietyFailure);

    /// <summary>
    /// Combined delegates run in order, so the kept balance is gone before the handler hears of the
    /// success and may ask for it.
    /// </summary>
    public void OrderSubmit(Order order) => Step((done, failed) =>
        PurchaseGameLibOrderManager.OrderSubmit(order, PurchaseGameLibBalanceManager.ClearCache + done, failed),
        eventHandler.OnOrderPurchaseSuccess, eventHandler.OnOrderPurchaseFailure);

    /// <summary>
    /// Each path calls either deliver or failed, once. The age may come from the cache, so a retry
    /// after OnOrderFailureByUnregisteredAge gets further only because RegisterAge renews the
    /// cached answer.
    /// </summary>
    void Check(Product product, Action<Action> deliver, Failure failed) => PurchaseGameLibAgeManager.VerifyAge(age =>
    {
        if (age.getGroup() == AgeVerification.AGE_GROUP_UNSUBMITTED)
            deliver(() => eventHandler.OnOrderFailureByUnregisteredAge(() => OrderPropriety(product)));
        else
            PurchaseGameLibOrderManager.GetOrder(product.getProductId(), Opened,
                () => deliver(() => eventHandler.OnPurchaseMinorChargeLimitation(age)), failed);

        // Runs once the service has given an order. Only adults cause the further query for the
        // alert.
        void Opened(Order order)
        {
            Action proceed = () => eventHandler.OnOrderPurchase(order, product, age);
            if (age.getGroup() != AgeVerification.AGE_GROUP_ADULT) deliver(proceed);
            else
                PurchaseGameLibAlertManager.QueryPurchaseAlert(product,
                    alert => deliver(alert.DisplayAlert ? () => eventHandler.OnPurchaseAlertLimitation(order, alert) : proceed), failed);
        }
    }, failed);
}
