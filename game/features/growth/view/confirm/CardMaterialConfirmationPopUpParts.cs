/*
 * Asks before cards are spent on any of four pages, in the larger popup. Show picks the question
 * and the medal limit, and CardSpendingPopup writes them and chooses the button.
 */
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.Card.CardMaterialConfirmationPopUpViewData;

namespace Duzoru.View.Card;

/// <param name="warningText">Nothing when there is nothing to think of.</param>
public sealed record CardMaterialConfirmationPopUpViewData(
    PageType pageType, int beforeMoney, int afterMoney, int beforeMedal, int afterMedal, int cardCount, string? warningText)
{
    /// <summary>
    /// Each number is a position in the yesButtons of CardSpendingPopup.
    /// </summary>
    public enum PageType { Sale = 0, Merge = 1, LimitBreak = 2, Evolution = 3 }
}

/// <summary>With room for twenty cards.</summary>
public sealed class CardMaterialConfirmationPopUpParts : CardSpendingPopup, IReads<CardMaterialConfirmationPopUpViewData>
{
    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not CardMaterialConfirmationPopUpViewData give) return;
        var question = give.pageType switch
        {
            PageType.Sale => "売却してもよろしいですか？",
            PageType.Merge => "強化に使用してもよろしいですか？",
            PageType.LimitBreak => ConfirmTextLimitBreak,
            _ => "",
        };
        Ask((int)give.pageType, question, hasMedals: give.pageType == PageType.Sale, give.cardCount, give.warningText);
        SetMoneyText(give.beforeMoney, give.afterMoney);
        // The limit applies to the medals afterwards; without a medal model it is int.MaxValue,
        // which cuts nothing.
        SetMedalText(give.beforeMedal, give.afterMedal, ItemModelRepository.Instance.GetSilverMedalModel()?.MaxNum ?? int.MaxValue);
        base.Show(container, data, action);
    }
}
