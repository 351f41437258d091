/*
 * Writes a message and a before and after number into a popup, then opens it through base.Show;
 * data of another type changes nothing.
 */
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>Tells how much larger something has become.</summary>
public sealed class ShopCalcResultDialogPopupView : PopupView
{
    public sealed record InitData(string message, ExpendType expendType, int beforeCoinNum, int afterCoinNum);

    [Authored] Text messageText = null!, beforeNumText = null!, afterNumText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // The expendType is dropped here, so it has no effect on what is shown.
        if (data is not InitData(var message, _, var before, var after)) return;
        messageText.Content = message;
        beforeNumText.Content = before.Grouped();
        afterNumText.Content = after.Grouped();
        base.Show(container, data, action);
    }
}
