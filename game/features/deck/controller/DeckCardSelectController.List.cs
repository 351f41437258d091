/*
 * Passes what the player does to the card list on to two extensions of the controller. Sorting,
 * refining and the info type go to the arrange extension, pressing and protecting a card to the
 * detail extension. ShowCandidates opens the arrange extension for the right kind of deck
 * beforehand.
 */
using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Deck;

// Order, filter and details are the work of the extensions beside the controller.
public sealed partial class DeckCardSelectController
{
    CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    CardDetailExtension Details => Get<CardDetailExtension>()!;

    /// <summary>
    /// A press leaves the choice as it is. Picking or dropping a card is the work of OnClickCard.
    /// </summary>
    public void OnPressCard(int cardMstId, int cardDataId, Node? view) => Details.OnPressCard(cardMstId, cardDataId, view);
    public void OnCardProtect(bool isProtect) => Details.OnCardProtect(isProtect);
    public void OnClickSortingView() => Arrange.OnClickSortingView();
    public void OnClickRefineView() => Arrange.OnClickRefineView();
    public void OnClickRefine(PopupView popupView) => Arrange.OnClickRefine(popupView);
    public void OnClickRefineReset(CardRefinePopupParts popup) => Arrange.OnClickRefineReset(popup);
    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView) => Arrange.OnClickCardInfoType(cardInfoType, popupView);

    public void OnClickSorting(CardSortingType sortingType, CardOrderType sortingOrderType, PopupView popupView) =>
        Arrange.OnClickSorting(sortingType, sortingOrderType, popupView);
}
