/*
 * Offers the calls of IQuestStartScene on the type of a scene itself, so that code holding a
 * concrete scene needs no cast to the interface. Each method passes its arguments on unchanged and
 * keeps no state.
 */
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.Controller.QuestMenu;

/// <summary>What a scene from which quests begin can be asked by its own type. Buttons ask the same of its interfaces.</summary>
public static class QuestStartForwards
{
    extension(IQuestStartScene scene)
    {
        // Inside the body scene has the interface's type, and its own members win over extensions,
        // so this reaches the scene. If the interface lost the member or changed its parameters,
        // the same line could bind to this extension and call itself without end.
        public void OnClickDeckTopItemButton(int index, int deckDataId, bool hasBonus, List<int> series) =>
            scene.OnClickDeckTopItemButton(index, deckDataId, hasBonus, series);
        public void OnDeckStatusView(int deckDataId) => scene.OnDeckStatusView(deckDataId);
        public void ShowCardInfoTypePopup(DeckDetailPopupView popupView) => scene.ShowCardInfoTypePopup(popupView);
        public void OnClickCardInfoType(CardInfoType type, PopupView popup) => scene.OnClickCardInfoType(type, popup);
        public void OpenStampDetailPopup(StageSelectButtonInfo stage) => scene.OpenStampDetailPopup(stage);
        public void SelectStampIcon(QuestStampDetailPopup popup, int index) => scene.SelectStampIcon(popup, index);
        public void OnItemButtonConfirm(int itemMstId, int itemCount, Image icon) => scene.OnItemButtonConfirm(itemMstId, itemCount, icon);
        public void OnItemButtonUse(int itemMstId, PopupView popup) => scene.OnItemButtonUse(itemMstId, popup);
        public void OnItemTransitionButton(int itemMstId) => scene.OnItemTransitionButton(itemMstId);
    }
}
