/*
 * Writes the message of a ShopSimpleResultDialogData into the popup and then calls base.Show;
 * other data returns first, so the old text stays and nothing opens.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Shop;

public sealed record ShopSimpleResultDialogData(string message);

/// <summary>The server's word on a purchase.</summary>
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
