using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.Controller.QuestMenu;

/// <summary>
/// The stage list and the room list, from which quests begin. Both hear all that opens from the confirmation, and answer it alike.
/// </summary>
public interface IQuestStartScene : IQuestMenuQuestStartPopupButtonEventHandler, IDeckTopItemEventHandler, IDeckStatusViewEventHandler,
    IDeckCardInfoTypeChangeEventHandler, ICardInfoTypeEventHandler, IStampDetailOpenEventHandler, IStampIconButtonEventHandler,
    IItemListEventHandler
{
    QuestDeparture Departure { get; }

    void IDeckTopItemEventHandler.OnClickDeckTopItemButton(
        int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList) =>
        Departure.ShowDeck(new(index, deckDataId, isViewBonusIcon, questEventCardSeriesBonusMstIdList));

    void IDeckStatusViewEventHandler.OnDeckStatusView(int deckDataId) => Departure.ShowDeckStatus(deckDataId);
    void IDeckCardInfoTypeChangeEventHandler.ShowCardInfoTypePopup(DeckDetailPopupView popupView) => Departure.AskCardInfoType(popupView);
    void ICardInfoTypeEventHandler.OnClickCardInfoType(CardInfoType type, PopupView popup) => Departure.SetCardInfoType(type, popup);
    void IStampDetailOpenEventHandler.OpenStampDetailPopup(StageSelectButtonInfo stage) => Departure.ShowSheet(stage.stageMstData);
    void IItemListEventHandler.OnItemButtonUse(int itemMstId, PopupView confirmPopupView) => Departure.Drink(itemMstId, confirmPopupView);

    // a cell's reward tells of itself, and only the list of items has the other two buttons
    void IStampIconButtonEventHandler.SelectStampIcon(QuestStampDetailPopup popup, int index) { }
    void IItemListEventHandler.OnItemButtonConfirm(int itemMstId, int itemCount, Image itemIconImage) { }
    void IItemListEventHandler.OnItemTransitionButton(int itemMstId) { }
}
