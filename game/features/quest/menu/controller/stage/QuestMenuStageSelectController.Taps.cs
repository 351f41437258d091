/*
 * Answers the taps on the stage list. Choosing a stage passes the time check, then a guide or an
 * event's caution where one is due, and ends in the confirmation that Departure shows; the start
 * tapped there asks the server for a battle and opens its scene. The handlers read what Begin has
 * stored, such as getStageListRes and questEventMstId, so it has to have run before them. Steps
 * that follow a popup are handed on as callbacks.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.MedalTrade;
using Duzoru.Controller.QuestBattle;
using Duzoru.Controller.Ranking;
using Duzoru.Data.QuestOutBattle;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.Controller.QuestMenu;

public sealed partial class QuestMenuStageSelectController : IQuestMenuStageSelectEventHandler, IQuestStartScene
{
    const float VoiceDelay = 0.1f;

    static readonly Popup<QuestMenuEventCautionPopup.InitData> CautionPopup = new("QuestEventCautionPopup");
    static readonly Popup<QuestEventRewardListPopupData> RewardPopup = new("RewardListPopup");

    /// <summary>
    /// Made on first use, since an initializer can't pass this. Begin and Confirm share the one
    /// instance, so Confirm can tell by HasDecks whether the early load worked.
    /// </summary>
    public QuestDeparture Departure => field ??= new(this);

    /// <summary>
    /// Departure gets the errors first; only what it doesn't answer goes on to the base.
    /// </summary>
    public override void OnShowErrorPopup(IEnumerable<NubboResError>? errors)
    {
        if (!Departure.Answers(errors)) base.OnShowErrorPopup(errors);
    }

    /// <summary>
    /// Just one branch runs: an open guide goes before the event's caution, and both carry the
    /// confirmation along as their callback.
    /// </summary>
    public void OnSelectStageSelectButton(StageSelectButtonInfo stageSelectInfo)
    {
        if (CheckTimeOverPopup()) return;
        if (miniConversionPopupView != null) HideGuide(ShowStartConfirmPopup);
        else if (getStageListRes.questRankingEventInfo is { isPopupView: true } info) Open(CautionPopup, new(info, ShowStartConfirmPopup));
        else ShowStartConfirmPopup();

        void ShowStartConfirmPopup() => Run(Confirm(stageSelectInfo.stageListData!));
    }

    public void OnSelectQuestStartPopupButton(PopupView parentPopupView, QuestStartType questStartType, int questStageMstId, int battleNum,
        int questDataId, int useDeckId)
    {
        // The time is checked once more, as a key can run out while the confirmation is open.
        if (!CheckTimeOverPopup()) HideGuide(() => StartQuestBattleScene(questStageMstId, useDeckId));
    }

    public void OnSelectEventQuestDetailButton() => ShowAnnouncement(bannerDataModel?.AnnounceMstId ?? 0);

    public void OnClickRewardButton() => QuestOutBattleApi.GetTotalPoint(questEventMstId,
        answer => Open(RewardPopup, new(questEventMstId, answer.selfPoint, this)), OnShowErrorPopup);

    public void OnClickTowerMedalButton() =>
        GoTo(SceneType.MedalTradeSeries, new MedalTradeSeriesController.InitialData(LoadedConfig.TowerMedalItemMstId));

    /// <summary>
    /// The ranking needs the event's id, which a bare scene name can't carry, so this one name is
    /// caught here.
    /// </summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName != nameof(SceneType.QuestEventRanking)) base.OnTransitionSceneStart(sceneName);
        else GoTo(SceneType.QuestEventRanking, new QuestEventRankingController.InitialData(questEventMstId));
    }

    /// <summary>The stage's entry is made anew, with the pictures that have come since its row was filled.</summary>
    IEnumerator Confirm(StageListRecord stage)
    {
        // A second try, for when the load in Begin failed. If this fails too, no confirmation
        // opens and the next tap tries again.
        if (!Departure.HasDecks) yield return Departure.LoadDecks(OnShowErrorPopup);
        if (Departure.HasDecks) Departure.Confirm(WithRewards(stage), IsTutorial ? () => Run(CheckTutorial()) : null);
    }

    /// <summary>
    /// Tells the caller to stop and has already told the player why, so callers just return.
    /// </summary>
    bool CheckTimeOverPopup()
    {
        if (isTimeOver) OnShowOkPopup(QuestMenuConfig.OpenItemQuestTimeOverMessage, null, null);
        return isTimeOver;
    }

    void HideGuide(Action then)
    {
        var guide = miniConversionPopupView;
        // Cleared before the popup closes, so that the callback and later taps find no guide.
        miniConversionPopupView = null;
        OnHidePopup(guide, then);
    }

    /// <summary>The server goes by the join setting that it has stored, whatever is sent here.</summary>
    void StartQuestBattleScene(int questStageMstId, int useDeckId)
    {
        if (!IsTutorial) After(VoiceDelay, () => PlayVoice(userModel.FavoriteQiraMember1, CommonVoiceConfig.QuestBattleStart));
        QuestBattleController.LoadResourcePreTransition(useDeckId);
        SaveLastViewQuestMapValue();
        QuestBattleApi.InitializeStageForQuestMenu(questStageMstId, useDeckId, (int)JoinStatusType.Enable,
            _ => GoTo(SceneType.QuestPlayBattleController, new QuestBattleController.InitialData(QuestStartType.CreateBattle)),
            OnShowErrorPopup);
    }
}
