/*
 * Shows a pack's caution before the order and hands the product to the button that continues it.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;

namespace Duzoru.View.Coin;

/// <summary>A pack's note, before it is ordered.</summary>
public sealed class CoinBuyCautionDialogView : PopupView
{
    public sealed record InitialData(Product product, string cautionMessage);

    [Authored] CoinBuyCautionButton coinBuyCautionButton = null!;
    [Authored] Text bodyText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product, var caution)) return;
        coinBuyCautionButton.SetProduct(product);
        // An empty caution keeps the text authored in the dialog, so the body is not blanked.
        if (!string.IsNullOrEmpty(caution)) bodyText.Content = caution;
        base.Show(container, data, action);
    }
}
