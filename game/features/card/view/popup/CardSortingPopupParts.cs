using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <param name="sortingTypes">What the list can be sorted by, as many as the template has switches.</param>
public sealed record CardSortingData(CardListSettingModel cardListSettingModel, CardSortingType[] sortingTypes);

/// <summary>Asks what a list shall be sorted by, and which way.</summary>
public sealed class CardSortingPopupParts : PopupView
{
    [Authored] Toggle[] cardSortingPartsList = [];
    [Authored] Toggle descendingOrderParts = null!;
    [Authored] Toggle ascendingOrderParts = null!;

    CardSortingType[] sortingTypes = [];

    public CardSortingType SortingType => sortingTypes[Array.FindIndex(cardSortingPartsList, static part => part.On)];
    public CardOrderType OrderType => descendingOrderParts.On ? CardOrderType.Descending : CardOrderType.Ascending;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not CardSortingData sorting) return;
        var setting = sorting.cardListSettingModel;
        sortingTypes = sorting.sortingTypes;
        for (var i = 0; i < cardSortingPartsList.Length; i++)
        {
            var part = cardSortingPartsList[i];
            part.Node.Active = i < sortingTypes.Length;
            if (!part.Node.Active) continue;
            part.Node.Find("Label")!.Get<Text>()!.Content = CardListLabels.GetCardSortingType(sortingTypes[i]);
            part.On = sortingTypes[i] == setting.SortingType;
        }
        descendingOrderParts.On = setting.SortingOrderType == CardOrderType.Descending;
        ascendingOrderParts.On = !descendingOrderParts.On;
        base.Show(container, data, action);
    }
}

public sealed class CardSortingButton : BaseButton<ICardSortingEventHandler>
{
    public override void Execute(ICardSortingEventHandler controller)
    {
        var popup = Node.FindUp<CardSortingPopupParts>()!;
        controller.OnClickSorting(popup.SortingType, popup.OrderType, popup);
    }
}
