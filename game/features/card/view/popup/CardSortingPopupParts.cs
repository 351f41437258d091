/*
 * Lets the player choose what a list is sorted by and in which direction. Show deals the offered
 * types out to the switches in order and starts from the list's current sorting. A tapped switch
 * finds the popup above it and reports its value; the popup stores it and tells all switches of
 * that group, so they change together. The confirm button passes both values to the handler, and
 * the setting itself isn't written here.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <param name="sortingTypes">What the list can be sorted by, as many as the template has switches.</param>
public sealed record CardSortingData(CardListSettingModel cardListSettingModel, CardSortingType[] sortingTypes);

/// <summary>Asks what a list shall be sorted by, and which way.</summary>
public sealed class CardSortingPopupParts : PopupView, IReads<CardSortingData>
{
    [Authored] CardSortingParts[] cardSortingPartsList = [];
    [Authored] CardSortingOrderParts descendingOrderParts = null!;
    [Authored] CardSortingOrderParts ascendingOrderParts = null!;

    CardListSettingModel cardListSettingModel = null!;

    public CardSortingType SortingType { get; private set; }
    public CardOrderType OrderType { get; private set; }

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not CardSortingData(var setting, var types)) return;
        cardListSettingModel = setting;
        foreach (var (i, part) in cardSortingPartsList.Index())
        {
            // Switches beyond the offered types are hidden: with five switches and three types,
            // indexes 0 to 2 are used and 3 and 4 are not.
            part.Node.Active = i < types.Length;
            if (part.Node.Active) part.Initialize(types[i], CardListSettingModel.GetCardSortingType(types[i]));
        }
        descendingOrderParts.Initialize(CardOrderType.Descending);
        ascendingOrderParts.Initialize(CardOrderType.Ascending);
        // Needed before the popup is seen: it fills SortingType and OrderType, so confirming
        // without a tap hands back the list's current sorting.
        OnSetAllCancelButton();
        base.Show(container, data, action);
    }

    public void OnSetSortirngTypeButton(CardSortingType sortingType)
    {
        SortingType = sortingType;
        foreach (var part in cardSortingPartsList) part.SetButtonStatus(sortingType);
    }

    public void OnSetOrderTypeButton(CardOrderType orderType)
    {
        OrderType = orderType;
        descendingOrderParts.SetButtonStatus(orderType);
        ascendingOrderParts.SetButtonStatus(orderType);
    }

    /// <summary>Back to how the list is sorted now.</summary>
    public void OnSetAllCancelButton()
    {
        // Goes through the same methods as a tap, so the stored values and the marks can't drift
        // apart.
        OnSetSortirngTypeButton(cardListSettingModel.SortingType);
        OnSetOrderTypeButton(cardListSettingModel.SortingOrderType);
    }
}

public sealed class CardSortingParts : CardChoiceParts<CardSortingType>
{
    public void Initialize(CardSortingType cardSortingType, string buttonText) => Offer(cardSortingType, buttonText);
    public void OnSetButton() => Node.FindUp<CardSortingPopupParts>()!.OnSetSortirngTypeButton(Value);
}

public sealed class CardSortingOrderParts : CardChoiceParts<CardOrderType>
{
    public void Initialize(CardOrderType cardOrderType) => Offer(cardOrderType, CardListSettingModel.GetCardOrderType(cardOrderType));
    public void OnSetButton() => Node.FindUp<CardSortingPopupParts>()!.OnSetOrderTypeButton(Value);
}

public sealed class CardSortingButton : BaseButton<ICardSortingEventHandler>
{
    public override void Execute(ICardSortingEventHandler controller)
    {
        var popup = Node.FindUp<CardSortingPopupParts>()!;
        controller.OnClickSorting(popup.SortingType, popup.OrderType, popup);
    }
}
