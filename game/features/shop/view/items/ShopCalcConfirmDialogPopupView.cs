/*
 * Fills a confirmation popup from one InitData record, then opens it through base.Show. The
 * numbers are shown as given and nothing is calculated here, so the caller must work out both
 * "after" values and decide whether the player can pay. Data of another type returns before
 * anything changes.
 */
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>Asks before something is made larger: what it costs, and how large it will be.</summary>
public sealed class ShopCalcConfirmDialogPopupView : PopupView
{
    public sealed record InitData(string message, string caution, PaymentType iconType, int beforeNum, int afterNum,
        int expandBeforeNum, int expandAfterNum, Action yesAction);

    [Authored] HidePagePopupButton yesButton = null!;
    [Authored] Node iconCoinImage = null!, iconMoneyImage = null!;
    [Authored] Text messageText = null!, cautionText = null!, beforeNumText = null!, afterNumText = null!;
    [Authored] Text expandNumBeforeText = null!, expandNumAfterText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData terms) return;
        // The two icons are tested separately, so a type that is neither coin nor money hides
        // both.
        iconCoinImage.Active = terms.iconType == PaymentType.Coin;
        iconMoneyImage.Active = terms.iconType == PaymentType.Money;
        messageText.Content = terms.message;
        cautionText.Content = terms.caution;
        beforeNumText.Content = terms.beforeNum.Grouped();
        afterNumText.Content = terms.afterNum.Grouped();
        expandNumBeforeText.Content = terms.expandBeforeNum.Grouped();
        expandNumAfterText.Content = terms.expandAfterNum.Grouped();
        // Set before base.Show, so that the popup opens with the yes action of these terms.
        yesButton.SetAction(terms.yesAction);
        base.Show(container, data, action);
    }
}
