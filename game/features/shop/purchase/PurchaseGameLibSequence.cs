using HarkinGameLib;
using Zephan.GameLib;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

/// <summary>Asks the payment service on behalf of a handler, which hears of every step's start and of its one end.</summary>
public abstract class PurchaseGameLibSequence(IPurchaseGameLibEventHandler handler)
{
    protected static void OnProcessFailure(int code, string message, Action<GameLibErrorModel> onFailure) =>
        onFailure(GameLibErrorClassification.GetPaymentErrorModel(Payment.getError(code).ErrorCode));

    protected void Step<T>(Action<Action<T>, Failure> call, Action<T> deliver, Action<GameLibErrorModel> fail)
    {
        handler.OnProcessStart();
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
        PurchaseGameLibBalanceManager.ClearCache();
        Step<Balance>(PurchaseGameLibBalanceManager.QueryBalance, asker.OnQueryBalance, asker.OnQueryBalanceFailure);
    }
}
