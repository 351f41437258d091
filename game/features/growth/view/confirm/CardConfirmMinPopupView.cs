/*
 * Asks for a limit break in the smaller popup, with the shared parts of CardSpendingPopup doing
 * the filling.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

public sealed record CardConfirmMinPopupViewData(CardConfirmMinPopupViewData.PageType pageType,
    int beforeMoney, int afterMoney, int beforeMedal, int afterMedal, int cardCount, string? warningText)
{
    public enum PageType { LimitBreak = 0 }
}

/// <summary>With room for one row of cards.</summary>
public sealed class CardConfirmMinPopupView : CardSpendingPopup, IReads<CardConfirmMinPopupViewData>
{
    /// <summary>
    /// Put before the warning text.
    /// </summary>
    protected override string WarningMark => "※";

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not CardConfirmMinPopupViewData give) return;
        // Medals are hidden, yet their texts are still written below, without an upper limit. Ask
        // also locks the buttons, which have to be released afterwards.
        Ask((int)give.pageType, ConfirmTextLimitBreak, hasMedals: false, give.cardCount, give.warningText);
        SetMoneyText(give.beforeMoney, give.afterMoney);
        SetMedalText(give.beforeMedal, give.afterMedal);
        base.Show(container, data, action);
    }
}
