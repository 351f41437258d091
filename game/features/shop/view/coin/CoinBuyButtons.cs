/*
 * Carries a product from the list entry to the controller that sells it. SetProduct has to run
 * before a press can mean anything, since Execute hands on what was stored last.
 */
using Duzoru.EventHandler.Coin;
using Duzoru.View.Common;
using HarkinGameLib;

namespace Duzoru.View.Coin;

public sealed class CoinBuyButton : BaseButton<IPurchaseCoinEventHandler>
{
    /// <summary>
    /// Null until SetProduct, in spite of its type.
    /// </summary>
    Product product = null!;
    bool showCautionDialog;
    string cautionMessage = "";

    public void SetProduct(Product product, bool showCautionDialog, string cautionMessage)
    {
        this.product = product;
        this.showCautionDialog = showCautionDialog;
        this.cautionMessage = cautionMessage;
    }

    public override void Execute(IPurchaseCoinEventHandler controller) =>
        controller.OnCoinBuyButtonPressed(product, showCautionDialog, cautionMessage);
}

public sealed class SpecialCoinBuyButton : BaseButton<ISpecialCoinEventHandler>
{
    Product product = null!;
    /// <summary>
    /// May be null and is handed on that way, so the handler has to cope with a product without a
    /// ticket.
    /// </summary>
    Ticket? ticket;

    public void SetProduct(Product product, Ticket? ticket) => (this.product, this.ticket) = (product, ticket);
    public override void Execute(ISpecialCoinEventHandler controller) => controller.OnSpecialCoinBuyButtonPressed(product, ticket);
}
