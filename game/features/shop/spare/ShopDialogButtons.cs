/*
 * Passes a press on a shop dialog's OK or Yes button to the controller that handles it.
 */
using Duzoru.EventHandler.Shop;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Shop;

public sealed class ShopDialogOkButton : BaseButton<IShopDialogOkButtonEventHandler>
{
    public override void Execute(IShopDialogOkButtonEventHandler controller) => controller.OnShopDialogOkButton(Node);
}

public sealed class ShopDialogYesButton : BaseButton<IShopDialogYesButtonEventHandler>
{
    /// <summary>
    /// Climbs from the button to the popup around it, so the button has to sit inside a PopupView.
    /// </summary>
    public override void Execute(IShopDialogYesButtonEventHandler controller) =>
        controller.OnShopDialogYesButton(Node.FindUp<PopupView>()!);
}
