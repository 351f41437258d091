/*
 * Callbacks by which the quest menu's buttons, banners, tabs and popups report to the scene that
 * shows them. The interfaces keep no state; what a view knows about the tap travels in the
 * arguments. QuestMenuTopController answers the top buttons and banners, while QuestStartExtension
 * answers for the stamp details and the choice of card information.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.QuestMenu;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.EventHandler.QuestMenu;

public interface IQuestMenuQuestButtonEventHandller
{
    /// <summary>
    /// The meaning of the index belongs to the implementer; QuestMenuTopController casts it to its
    /// QuestButtonID.
    /// </summary>
    void OnSelectQuestButton(int index);
}

public interface IQuestMenuWorldSelectEventHandler
{
    void OnSelectAreaSelectButton(int questAreaMstId);
}

public interface IQuestNewAreaOpenEventHandler
{
    void EndNewMapOpenAnimation(PopupView view);
    void EndNewModeOpenAnimation(PopupView view);
}

public interface IQuestMenuStageSelectEventHandler
{
    void OnSelectStageSelectButton(StageSelectButtonInfo stageSelectInfo);
    void OnSelectEventQuestDetailButton();
    void OnClickRewardButton();
    void OnClickTowerMedalButton();
}

public interface IQuestMenuQuestStartPopupButtonEventHandler
{
    /// <summary>
    /// Carries the start type along with the numbers of battle, quest and deck, so one method
    /// serves creating, joining and resuming.
    /// </summary>
    void OnSelectQuestStartPopupButton(PopupView parentPopupView, QuestStartType questStartType, int questStageMstId, int battleNum,
        int questDataId, int useDeckId);
}

public interface IDeckCardInfoTypeChangeEventHandler
{
    /// <summary>
    /// QuestStartExtension remembers the popup given here, since the type picked later has to be
    /// set on that same view.
    /// </summary>
    void ShowCardInfoTypePopup(DeckDetailPopupView popupView);
}

public interface IStampDetailOpenEventHandler
{
    /// <summary>
    /// Needs the whole stage information, not just its number: the stage's name is shown beside the
    /// rewards that are fetched.
    /// </summary>
    void OpenStampDetailPopup(StageSelectButtonInfo stageSelectInfo);
}

/// <summary>For scenes that want to know which cell of a sheet was tapped. Its reward tells of itself either way.</summary>
public interface IStampIconButtonEventHandler
{
    void SelectStampIcon(QuestStampDetailPopup popup, int index);
}

public interface IGetStampEventHandler
{
    void EndGetStampAnimation();
}

/// <summary>A scene that shows banners without their side buttons answers the first alone.</summary>
public interface IQuestMenuEventQuestBannerEventHandler
{
    void OnSelectEventQuestBanner(int questAreaMstId, int questEventMstId);
    /// <summary>
    /// The empty bodies make this method and the two below optional. A class that doesn't define
    /// them has them only through the interface, not through its own type.
    /// </summary>
    void OnSelectEventQuestDetailButton(int announceMstId) { }
    void OnSelectEventOpenButton(int questAreaMstId) { }
    void OnSelectEventOpenPopupButton(int questAreaMstId) { }
}

public interface IQuestMenuEventCategoryTabEventHandler
{
    /// <summary>
    /// The tab comes as the enum, whereas QuestMenuEventQuestController.InitialData holds it as a
    /// plain int. The values start at 1, so 0 names no tab.
    /// </summary>
    void OnClickCategoryTab(QuestEventTabType selectType);
}

public interface IEventQuestRewardListEventHandler
{
    void OnClickTab(int tabIndex);
}

public interface IQuestMenuJoinQuestEventHandler
{
    void OnSelectJoinQuestFilterModeButton(JoinFilterModeType type);
    void OnSelectJoinQuestSelectButton(int battleNum, int questDataId, int stageMstId, DateTime endTime, int questEventMstId);
    void OnReload();
}
