/*
 * Forwards the handlers for presses, sorting, filtering and protection to the CardArrangeExtension
 * and CardDetailExtension beside the controller, and keeps no state of its own. A subclass reaches
 * the same two through Arrange and Details.
 */
using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>A scene in which the player chooses among her cards. Order, filter and details are the work of its extensions.</summary>
public abstract class CardChoiceController : BaseController
{
    /// <summary>
    /// Looked up at each use and taken as present: a scene without this component fails only when a
    /// handler needs it.
    /// </summary>
    protected CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    protected CardDetailExtension Details => Get<CardDetailExtension>()!;

    public void OnPressCard(int cardMstId, int cardDataId, Node? view) => Details.OnPressCard(cardMstId, cardDataId, view);
    /// <summary>
    /// Applies to the card whose details OnPressCard opened last; before any such press it does
    /// nothing.
    /// </summary>
    public void OnCardProtect(bool isProtect) => Details.OnCardProtect(isProtect);
    public void OnClickSortingView() => Arrange.OnClickSortingView();
    public void OnClickRefineView() => Arrange.OnClickRefineView();
    public void OnClickRefine(PopupView popupView) => Arrange.OnClickRefine(popupView);
    public void OnClickRefineReset(CardRefinePopupParts popup) => Arrange.OnClickRefineReset(popup);
    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView) => Arrange.OnClickCardInfoType(cardInfoType, popupView);

    public void OnClickSorting(CardSortingType sortingType, CardOrderType sortingOrderType, PopupView popupView) =>
        Arrange.OnClickSorting(sortingType, sortingOrderType, popupView);
}
