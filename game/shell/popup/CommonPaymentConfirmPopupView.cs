/*
 * Fills a payment popup from one InitData and gives its buttons their actions. Show does this
 * before it calls the base, so the content is set by the time the base takes over.
 */
using Engine;

namespace Duzoru.View.Common.Popup;

/// <summary>What something costs, and how many crystals are left after it.</summary>
public sealed class CommonPaymentConfirmPopupView : PopupView
{
    /// <param name="isSupportRichText">For the heading alone.</param>
    public sealed record InitData(
        string confirmHeadingValue, bool isSupportRichText, string paymentValue, int beforeCrystalCount, int afterCrystalCount,
        Action? okAct, Action? cancelAct);

    [Authored] Text confirmHeadingValueText = null!;
    [Authored] Text paymentValueText = null!;
    [Authored] Text beforeCrystalCountValueText = null!;
    [Authored] Text afterCrystalCountValueText = null!;
    [Authored] HidePagePopupButton okButton = null!;
    [Authored] HidePagePopupButton cancelButton = null!;

    public override void Close() => ClickBackKeyEvent();

    public override void Show<T>(Node container, T data, Action? action)
    {
        // With null or data of another type the base isn't called, and action is not passed on.
        if (data is not InitData payment) return;
        // Set at each showing, so the choice made for an earlier heading doesn't linger.
        confirmHeadingValueText.Markup = payment.isSupportRichText;
        confirmHeadingValueText.Content = payment.confirmHeadingValue;
        paymentValueText.Content = payment.paymentValue;
        // Both counts are shown as the caller gives them; nothing here subtracts the payment,
        // which arrives as finished text.
        beforeCrystalCountValueText.Content = payment.beforeCrystalCount.Grouped();
        afterCrystalCountValueText.Content = payment.afterCrystalCount.Grouped();
        // A null action leaves the button as it is.
        if (payment.okAct != null) okButton.SetAction(payment.okAct);
        if (payment.cancelAct != null) cancelButton.SetAction(payment.cancelAct);
        base.Show(container, data, action);
    }
}
