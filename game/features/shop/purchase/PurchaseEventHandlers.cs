/*
 * Defines the callbacks through which the purchase sequences report to a screen. For each step the
 * sequence calls OnProcessStart, then either OnProcessFinished with an action that delivers the
 * result, or the failure method that belongs to the step.
 */
using HarkinGameLib;
using Zephan.GameLib;

namespace Zephan.Purchase;

/// <summary>Whoever has a sequence ask the payment service for something.</summary>
public interface IPurchaseGameLibEventHandler
{
    /// <summary>
    /// Comes before the service is asked, so it precedes even an answer from the cache.
    /// </summary>
    void OnProcessStart();

    /// <summary>A step went well; running the action delivers its result. Failures come without this.</summary>
    void OnProcessFinished(Action action);
}

/// <summary>
/// Has no start and finish of its own; interfaces that need both inherit this one beside the
/// general handler.
/// </summary>
public interface IPurchaseGameLibBalanceEventHandler
{
    void OnQueryBalance(Balance balance);
    void OnQueryBalanceFailure(GameLibErrorModel error);
}

public interface IPurchaseGameLibProductEventHandler
{
    /// <summary>
    /// Used when tickets are asked for; other product types arrive through the overload without a
    /// ticket list.
    /// </summary>
    void OnProductsPopulated(ProductList productList, List<Ticket> ticketStatusList);
    void OnProductsPopulated(ProductList productList);
    void OnQueryProductListFailure(GameLibErrorModel error);
}

public interface IPurchaseGameLibShopProductEventHandler
    : IPurchaseGameLibEventHandler, IPurchaseGameLibProductEventHandler, IPurchaseGameLibBalanceEventHandler;

public interface IPurchaseGameLibAgeEventHandler : IPurchaseGameLibEventHandler
{
    void OnRegisterAgeFinished();
    void OnRegisterAgeFailure(GameLibErrorModel error);
    void OnVerifyAgeFinished(AgeVerification ageVerification);
    void OnVerifyAgeFailure(GameLibErrorModel error);
}

public interface IPurchaseGameLibAlertEventHandler : IPurchaseGameLibEventHandler
{
    void OnQueryPurchaseAlertSetting(PurchaseAlertSetting setting);
    void OnQueryPurchaseAlertSettingFailure(GameLibErrorModel error);
    void OnUpdatePurchaseAlertSetting();
    void OnUpdatePurchaseAlertSettingFailure(GameLibErrorModel error);
}
