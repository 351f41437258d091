/*
 * Loads the products on sale, with ticket states where needed, and the balance, each as a step for
 * the handler.
 */
using HarkinGameLib;
using Zephan.GameLib;
using Failure = System.Action<int, string>;

namespace Zephan.Purchase;

/// <summary>What is on sale, and the balance.</summary>
public sealed class PurchaseGameLibProductSequence(IPurchaseGameLibShopProductEventHandler eventHandler)
    : PurchaseGameLibSequence(eventHandler)
{
    public void GetBalance() => AskForBalance(eventHandler);

    public void GetProductList(GameLibProductType productType)
    {
        Action<GameLibErrorModel> fail = eventHandler.OnQueryProductListFailure;
        // Two queries form one step here, so the handler hears one start and one end.
        if (productType == GameLibProductType.Ticket)
            Step<(ProductList, List<Ticket>)>(AskForBoth, both => eventHandler.OnProductsPopulated(both.Item1, both.Item2), fail);
        else Step<ProductList>(PurchaseGameLibProductManager.GetProductList, eventHandler.OnProductsPopulated, fail);
    }

    /// <summary>
    /// The product list is requested only after the tickets have come, and a failure of either
    /// fails the whole.
    /// </summary>
    static void AskForBoth(Action<(ProductList, List<Ticket>)> done, Failure failed) => PurchaseGameLibProductManager.GetTicketStatusList(
        tickets => PurchaseGameLibProductManager.GetProductList(list => done((list, tickets)), failed), failed);
}
