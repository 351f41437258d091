/*
 * Asks the payment service for an order left unfinished and restores it, reporting to one handler.
 * Both methods go through Branch, which takes the outcome as an action and turns an error code
 * into a GameLibErrorModel.
 */
using HarkinGameLib;
using Zephan.GameLib;

namespace Zephan.Purchase;

public interface IPurchaseGameLibUnfinishedOrderEventHandler : IPurchaseGameLibEventHandler
{
    void OnQueryUnfinishedOrder(Order order);
    void OnQueryUnfinishedOrderNothing();
    void OnQueryUnfinishedOrderFailure(GameLibErrorModel error);
    void OnRestoreOrderFinished();
    void OnRestoreOrderFailure(GameLibErrorModel error);
}

/// <summary>Looks for a receipt that waits, and has it credited.</summary>
public sealed class PurchaseGameLibUnfinishedOrderSequence(IPurchaseGameLibUnfinishedOrderEventHandler eventHandler)
    : PurchaseGameLibSequence(eventHandler)
{
    public void QueryUnfinishedOrder() => Branch((deliver, failed) => PurchaseGameLibOrderManager.QueryUnfinishedOrder(
        order => deliver(() => eventHandler.OnQueryUnfinishedOrder(order)), failed,
        () => deliver(eventHandler.OnQueryUnfinishedOrderNothing)), eventHandler.OnQueryUnfinishedOrderFailure);

    /// <summary>
    /// Finding no order is delivered as an outcome, through the same callback as in the query, so a
    /// handler can't tell from it which of the two methods ran.
    /// </summary>
    public void RestoreOrder() => Branch((deliver, failed) => PurchaseGameLibOrderManager.RestoreOrder(
        () => deliver(eventHandler.OnRestoreOrderFinished), failed,
        () => deliver(eventHandler.OnQueryUnfinishedOrderNothing)), eventHandler.OnRestoreOrderFailure);
}
