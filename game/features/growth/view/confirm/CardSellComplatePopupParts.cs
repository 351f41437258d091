/*
 * Reports the money and medals left after a sale, and hands the ok action to the base popup.
 */
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Engine;

namespace Duzoru.View.Card;

public sealed record CardSellComplatePopupViewData(int afterMoney, int afterMedal, Action okAct);

/// <summary>The cards are sold: this is what the player has now.</summary>
public sealed class CardSellComplatePopupParts : AnsweredPopupView, IReads<CardSellComplatePopupViewData>
{
    [Authored] Text afterGoldValueText = null!;
    [Authored] Text afterMedalValueText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data ends the call before anything is written or shown.
        if (data is not CardSellComplatePopupViewData result) return;
        afterGoldValueText.Content = result.afterMoney.Grouped();
        afterMedalValueText.Content = result.afterMedal.Grouped();
        // okAct comes with the data and is separate from the action given to Show; the second
        // answer has none.
        SetActions(result.okAct, null);
        base.Show(container, data, action);
    }
}
