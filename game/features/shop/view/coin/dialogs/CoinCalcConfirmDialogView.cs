/*
 * Shows a pack's name, price and crystal amounts, split into paid and free ones, before the popup
 * opens.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;

namespace Duzoru.View.Coin;

/// <summary>A pack and its price: for the parents' consent, and for the last question.</summary>
public sealed class CoinCalcConfirmDialogView : PopupView
{
    public sealed record InitialData(Product product);

    [Authored] Text itemName = null!, itemDescription = null!, itemPrice = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product)) return;
        // The free part is named only from 1 up: 100 paid and 20 free give (有償分100個 ＋ 無償分20個),
        // while 100 and 0 give (有償分100個).
        var amounts = product.getFree() < 1 ? "(有償分{0}個)" : "(有償分{0}個 ＋ 無償分{1}個)";
        itemName.Content = product.getName()?.Replace('星', '★') ?? "";
        itemDescription.Content = amounts.Filled(product.getCharge().Grouped(), product.getFree().Grouped());
        itemPrice.Content = $"<color=#FFF600FF>{product.getFormattedPrice()}</color>";
        base.Show(container, data, action);
    }
}
