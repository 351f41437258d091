/*
 * Fills three kinds of shop popup and passes on clicks from two dialog buttons. Each popup's Show
 * checks the type of its data, writes the texts and only then calls base.Show, so data of a wrong
 * type neither changes nor opens it. The confirmation popup gets its yes action inside the data,
 * while ShopDialogOkButton and ShopDialogYesButton leave the response to a handler.
 */
using Duzoru.Config.Shop;
using Duzoru.EventHandler.Shop;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>Asks before something is made larger: what it costs, and how large it will be.</summary>
public sealed class ShopCalcConfirmDialogPopupView : PopupView
{
    /// <summary>
    /// Both "after" values come ready from the caller; the popup compares and calculates nothing.
    /// </summary>
    public sealed record InitData(string message, string caution, PaymentType iconType, int beforeNum, int afterNum,
        int expandBeforeNum, int expandAfterNum, Action yesAction);

    [Authored] HidePagePopupButton yesButton = null!;
    [Authored] Node iconCoinImage = null!, iconMoneyImage = null!;
    [Authored] Text messageText = null!, cautionText = null!, beforeNumText = null!, afterNumText = null!;
    [Authored] Text expandNumBeforeText = null!, expandNumAfterText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData terms) return;
        (iconCoinImage.Active, iconMoneyImage.Active) = (terms.iconType == PaymentType.Coin, terms.iconType == PaymentType.Money);
        (messageText.Content, cautionText.Content) = (terms.message, terms.caution);
        (beforeNumText.Content, afterNumText.Content) = (terms.beforeNum.Grouped(), terms.afterNum.Grouped());
        (expandNumBeforeText.Content, expandNumAfterText.Content) = (terms.expandBeforeNum.Grouped(), terms.expandAfterNum.Grouped());
        // Replaces the action before the popup opens, so that yes answers the question now on
        // screen.
        yesButton.SetAction(terms.yesAction);
        base.Show(container, data, action);
    }
}

public sealed class ShopCalcResultDialogPopupView : PopupView
{
    public sealed record InitData(string message, ExpendType expendType, int beforeCoinNum, int afterCoinNum);

    [Authored] Text messageText = null!, beforeNumText = null!, afterNumText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Takes the record apart by position, so a change in the order of its fields must be made
        // here too.
        if (data is not InitData(var message, _, var before, var after)) return;
        (messageText.Content, beforeNumText.Content, afterNumText.Content) = (message, before.Grouped(), after.Grouped());
        base.Show(container, data, action);
    }
}

/// <summary>
/// A type of its own lets Show tell this data from other data that is also just text.
/// </summary>
public sealed record ShopSimpleResultDialogData(string message);

public sealed class ShopSimpleResultDialogPopupView : PopupView, IReads<ShopSimpleResultDialogData>
{
    [Authored] Text messageText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not ShopSimpleResultDialogData result) return;
        messageText.Content = result.message;
        base.Show(container, data, action);
    }
}

/// <summary>
/// Hands over the button's own node, from which the handler can find the dialog.
/// </summary>
public sealed class ShopDialogOkButton : BaseButton<IShopDialogOkButtonEventHandler>
{
    public override void Execute(IShopDialogOkButtonEventHandler controller) => controller.OnShopDialogOkButton(Node);
}

/// <summary>
/// Looks up the nearest PopupView above it, so it works under any kind of popup but must have one.
/// </summary>
public sealed class ShopDialogYesButton : BaseButton<IShopDialogYesButtonEventHandler>
{
    public override void Execute(IShopDialogYesButtonEventHandler controller) =>
        controller.OnShopDialogYesButton(Node.FindUp<PopupView>()!);
}
