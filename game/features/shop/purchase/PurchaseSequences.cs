/*
 * Runs the payment requests for balance, products, age and alerts and reports each to an event
 * handler. The generic Step is the common path: it calls OnProcessStart, makes the request, then
 * hands a good answer to OnProcessFinished or an error to the fail callback. The other Step and
 * Branch fit other callback shapes onto it. The sealed sequences pair a manager's call with the
 * handler methods that take its outcome.
 */
using HarkinGameLib;
using Zephan.GameLib;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

/// <summary>Asks the payment service on behalf of a handler, which hears of every step's start and of its one end.</summary>
public abstract class PurchaseGameLibSequence(IPurchaseGameLibEventHandler handler)
{
    /// <summary>
    /// The code alone decides the model; the service's message goes no further than here.
    /// </summary>
    protected static void OnProcessFailure(int code, string message, Action<GameLibErrorModel> onFailure) =>
        onFailure(GameLibErrorClassification.GetPaymentErrorModel(Payment.getError(code).ErrorCode));

    protected void Step<T>(Action<Action<T>, Failure> call, Action<T> deliver, Action<GameLibErrorModel> fail)
    {
        handler.OnProcessStart();
        // OnProcessFinished gets the delivery as an action, so a handler that doesn't run it loses
        // the answer. An error goes straight to fail without OnProcessFinished, so whatever
        // OnProcessStart set up has to be undone in the failure callback too.
        call(answer => handler.OnProcessFinished(() => deliver(answer)), (code, message) => OnProcessFailure(code, message, fail));
    }

    /// <summary>The same for a call that answers nothing.</summary>
    protected void Step(Action<Action, Failure> call, Action deliver, Action<GameLibErrorModel> fail) =>
        Step<bool>((done, failed) => call(() => done(true), failed), _ => deliver(), fail);

    /// <summary>The same for a call that can end well in several ways: it hands over the one to deliver.</summary>
    protected void Branch(Action<Action<Action>, Failure> call, Action<GameLibErrorModel> fail) =>
        Step<Action>(call, static outcome => outcome(), fail);

    /// <summary>Always as the service has it now.</summary>
    protected void AskForBalance(IPurchaseGameLibBalanceEventHandler asker)
    {
        // Has to come first, or QueryBalance could answer from the cache.
        PurchaseGameLibBalanceManager.ClearCache();
        Step<Balance>(PurchaseGameLibBalanceManager.QueryBalance, asker.OnQueryBalance, asker.OnQueryBalanceFailure);
    }
}

public sealed class PurchaseGameLibProductSequence(IPurchaseGameLibShopProductEventHandler eventHandler)
    : PurchaseGameLibSequence(eventHandler)
{
    public void GetBalance() => AskForBalance(eventHandler);

    public void GetProductList(GameLibProductType productType)
    {
        Action<GameLibErrorModel> fail = eventHandler.OnQueryProductListFailure;
        // Tickets need a second list. Both arrive as one tuple, so the handler is called once, by
        // the overload with two arguments.
        if (productType == GameLibProductType.Ticket)
            Step<(ProductList, List<Ticket>)>(AskForBoth, both => eventHandler.OnProductsPopulated(both.Item1, both.Item2), fail);
        else Step<ProductList>(PurchaseGameLibProductManager.GetProductList, eventHandler.OnProductsPopulated, fail);
    }

    /// <summary>
    /// Asks one after the other, tickets first. done runs when both lists are there; an error in
    /// either request ends the pair through failed, with nothing delivered.
    /// </summary>
    static void AskForBoth(Action<(ProductList, List<Ticket>)> done, Failure failed) => PurchaseGameLibProductManager.GetTicketStatusList(
        tickets => PurchaseGameLibProductManager.GetProductList(list => done((list, tickets)), failed), failed);
}

public sealed class PurchaseGameLibAgeSequence(IPurchaseGameLibAgeEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    public void RegisterAge(bool isMinor, string birthday) => Step(
        (done, failed) => PurchaseGameLibAgeManager.RegisterAge(isMinor, birthday, done, failed),
        eventHandler.OnRegisterAgeFinished, eventHandler.OnRegisterAgeFailure);

    public void VerifyAge() =>
        Step<AgeVerification>(PurchaseGameLibAgeManager.VerifyAge, eventHandler.OnVerifyAgeFinished, eventHandler.OnVerifyAgeFailure);
}

public sealed class PurchaseGameLibAlertSequence(IPurchaseGameLibAlertEventHandler eventHandler) : PurchaseGameLibSequence(eventHandler)
{
    public void GetPurchaseAlertSetting() => Step<PurchaseAlertSetting>(PurchaseGameLibAlertManager.QueryPurchaseAlertSetting,
        eventHandler.OnQueryPurchaseAlertSetting, eventHandler.OnQueryPurchaseAlertSettingFailure);

    public void UpdatePurchaseAlertSetting(bool alert, double thresholdAmount) => Step(
        (done, failed) => PurchaseGameLibAlertManager.UpdatePurchaseAlertSetting(alert, thresholdAmount, done, failed),
        eventHandler.OnUpdatePurchaseAlertSetting, eventHandler.OnUpdatePurchaseAlertSettingFailure);
}
