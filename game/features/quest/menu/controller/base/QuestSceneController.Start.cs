using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.QuestMenu;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.Controller.QuestMenu;

/// <summary>A scene from which quests begin: it hears all that opens from the confirmation, and the offer of a drink.</summary>
public interface IQuestStartScene : IQuestMenuQuestStartPopupButtonEventHandler, IDeckTopItemEventHandler, IDeckStatusViewEventHandler,
    IDeckCardInfoTypeChangeEventHandler, ICardInfoTypeEventHandler, IStampDetailOpenEventHandler, IStampIconButtonEventHandler,
    IItemListEventHandler;

// The answers of an IQuestStartScene, which are the same for the stage list and the room list.
public abstract partial class QuestSceneController
{
    private protected QuestDeparture Departure => field ??= new(this);

    public void OnClickDeckTopItemButton(int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList) =>
        Departure.ShowDeck(new(index, deckDataId, isViewBonusIcon, questEventCardSeriesBonusMstIdList));

    public void OnDeckStatusView(int deckDataId) => Departure.ShowDeckStatus(deckDataId);
    public void ShowCardInfoTypePopup(DeckDetailPopupView popupView) => Departure.AskCardInfoType(popupView);
    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView) => Departure.SetCardInfoType(cardInfoType, popupView);
    public void OpenStampDetailPopup(StageSelectButtonInfo stageSelectInfo) => Departure.ShowSheet(stageSelectInfo.stageMstData);
    public void OnItemButtonUse(int itemMstId, PopupView confirmPopupView) => Departure.Drink(itemMstId, confirmPopupView);

    public override void OnShowErrorPopup(IEnumerable<NubboResError>? errors)
    {
        switch (errors?.FirstOrDefault()?.code)
        {
            case NetErrorCode.QUEST_NOT_POSSESS_STAMINA: Run(Departure.OfferDrink()); break;
            // at home she is asked whether to go on with it
            case NetErrorCode.QUEST_ALREADY_OPEN: OnShowErrorPopup(errors, () => OnTransitionSceneStart(SceneType.MyPage), null); break;
            default: base.OnShowErrorPopup(errors); break;
        }
    }

    // a cell's reward tells of itself, and only the list of items has the other two buttons
    public void SelectStampIcon(QuestStampDetailPopup popup, int index) { }
    public void OnItemButtonConfirm(int itemMstId, int itemCount, Image itemIconImage) { }
    public void OnItemTransitionButton(int itemMstId) { }
}
