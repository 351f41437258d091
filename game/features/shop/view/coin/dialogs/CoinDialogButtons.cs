/*
 * Connects the buttons of the coin dialogs to their controllers: a press reaches Execute, which
 * calls one handler method with what the button holds or reads. Buttons that carry a product or
 * birthday must be given it by their dialog before they can be pressed. Several also pass their
 * popup, so the handler knows which dialog the answer came from.
 */
using Duzoru.EventHandler.Coin;
using Duzoru.View.Common;
using Duzoru.View.Shop;
using Engine;
using HarkinGameLib;

namespace Duzoru.View.Coin;

/// <summary>
/// Holds the pack between the dialog's Show and the press; product is null until SetProduct has
/// run.
/// </summary>
public sealed class CoinBuyCautionButton : DialogButton<IPurchaseCoinEventHandler>
{
    Product product = null!;

    public void SetProduct(Product product) => this.product = product;
    public override void Execute(IPurchaseCoinEventHandler controller) => controller.OnCoinBuyCautionDialogOKButtonPressed(product);
}

/// <summary>
/// Carries the ticket beside the product. It may be null, and goes to the handler as it is.
/// </summary>
public sealed class SpecialCoinBuyCautionButton : DialogButton<ISpecialCoinEventHandler>
{
    Product product = null!;
    Ticket? ticket;

    public void SetProduct(Product product, Ticket? ticket) => (this.product, this.ticket) = (product, ticket);
    public override void Execute(ISpecialCoinEventHandler controller) =>
        controller.OnSpecialCoinBuyCautionDialogOKButtonPressed(product, ticket);
}

/// <summary>Leaves its form open: what was typed may be no birthday.</summary>
public sealed class CoinAgeRegistratOkButton : BaseButton<IPurchaseCoinEventHandler>
{
    [Authored] TextInput year = null!, month = null!, date = null!;

    /// <summary>
    /// Passes the three fields as typed, unchecked, and looks up the enclosing popup itself, so the
    /// button must sit below a PopupView.
    /// </summary>
    public override void Execute(IPurchaseCoinEventHandler controller) =>
        controller.OnCoinAgeRegistrateOK(year.Value, month.Value, date.Value, Node.FindUp<PopupView>()!);
}

/// <summary>
/// Holds the date already parsed and the minor flag, so the handler need not work them out from
/// text again.
/// </summary>
public sealed class CoinBirthdayConfirmOkButton : DialogButton<IPurchaseCoinEventHandler>
{
    DateTime birthday;
    bool isMinor;

    public void SetData(DateTime birthday, bool isMinor) => (this.birthday, this.isMinor) = (birthday, isMinor);
    public override void Execute(IPurchaseCoinEventHandler controller) =>
        controller.OnCoinBirthdayConfirmOKButton(birthday, isMinor, popupView);
}

/// <summary>
/// Carries no product, so the handler has to know which pack the consent is for.
/// </summary>
public sealed class CoinParentalConsentOkButton : DialogButton<IPurchaseCoinEventHandler>
{
    public override void Execute(IPurchaseCoinEventHandler controller) => controller.OnCoinParentalConsentOKButton(popupView);
}

/// <summary>
/// Passes just the popup; the pack in question is the handler's to remember.
/// </summary>
public sealed class CoinPurchaseConfirmOkButton : DialogButton<IPurchaseCoinEventHandler>
{
    public override void Execute(IPurchaseCoinEventHandler controller) => controller.OnCoinPurchaseConfirmOKButton(popupView);
}

/// <summary>
/// The toggle is read at the moment of the press, so later changes do not count.
/// </summary>
public sealed class CoinOverPurchaseAlertOkButton : DialogButton<IPurchaseCoinEventHandler>
{
    [Authored] Toggle check = null!;

    public override void Execute(IPurchaseCoinEventHandler controller) => controller.OnCoinOverPurchaseAlertOKButton(check.On, popupView);
}

/// <summary>
/// Reports the same kind of toggle state as the OK button, but to a handler of its own.
/// </summary>
public sealed class CoinOverPurchaseAlertOffButton : DialogButton<ICoinOverPurchaseAlertOffEventHandler>
{
    [Authored] Toggle check = null!;

    public override void Execute(ICoinOverPurchaseAlertOffEventHandler controller) =>
        controller.OnButtonCoinOverPurchaseAlertOff(check.On, popupView);
}
