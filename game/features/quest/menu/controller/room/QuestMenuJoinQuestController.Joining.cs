/*
 * Leads from a chosen room into its battle. OnSelectJoinQuestSelectButton gathers what the loaded
 * list knows of the room, Confirm adds the stage's data and passes it to Departure, and
 * OnSelectQuestStartPopupButton hides the popup and runs StartQuestBattleScene, which joins and
 * changes the scene. The popup's button doesn't bring the room's end time along, so chosenEnd
 * keeps it between the two steps.
 */
using System.Collections;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.QuestBattle;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Deck;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Http.User;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

public sealed partial class QuestMenuJoinQuestController : IQuestStartScene
{
    /// <summary>
    /// Begin sets decksLoad so that Confirm can wait for it. choosing is the confirmation being
    /// prepared, and no other room can be chosen until it has ended.
    /// </summary>
    Routine? decksLoad, choosing;
    DateTime chosenEnd;

    /// <summary>
    /// Made at the first use and then kept, so the decks that Begin loads into it are there for
    /// Confirm.
    /// </summary>
    public QuestDeparture Departure => field ??= new(this);

    public override void OnShowErrorPopup(IEnumerable<NubboResError>? errors)
    {
        // Departure is asked first, and a true means the errors are dealt with. After that only
        // the first error's code decides between the way home and the usual popup.
        if (Departure.Answers(errors)) return;
        // at home the player is asked whether to go on with it
        if (errors?.FirstOrDefault()?.code == NetErrorCode.QUEST_ALREADY_OPEN)
            OnShowErrorPopup(errors, () => OnTransitionSceneStart(SceneType.MyPage), null);
        else base.OnShowErrorPopup(errors);
    }

    public void OnSelectJoinQuestSelectButton(int battleNum, int questDataId, int stageMstId, DateTime endTime, int questEventMstId)
    {
        // Both checks come before chosenEnd is set: a tap that is turned away must not change the
        // end time of the room being prepared.
        if (RefusesLate(endTime) || choosing is { Ended: false }) return;
        chosenEnd = endTime;
        choosing = Run(Confirm(CreateStageSelectButtonInfo(battleNum, questDataId, stageMstId, questEventMstId)));
    }

    public void OnSelectQuestStartPopupButton(PopupView parentPopupView, QuestStartType questStartType, int questStageMstId, int battleNum,
        int questDataId, int useDeckId) => OnHidePopup(parentPopupView, () =>
        {
            // asked again: the player may have thought about it for a while
            if (!RefusesLate(chosenEnd)) Run(StartQuestBattleScene(battleNum, questDataId, useDeckId));
        });

    /// <summary>A battle of less than a minute isn't worth its stamina.</summary>
    bool RefusesLate(DateTime end)
    {
        // With 59 seconds left this is about 0.98 and the room is refused; with exactly 60 it is 1
        // and still allowed. A room already over gives a negative number and is refused too.
        var isLate = (end - ServerTime.Now).TotalMinutes < 1;
        if (isLate) OnShowOkPopup(QuestMenuConfig.JoinQuestOverTimeMessage, null, null);
        return isLate;
    }

    /// <summary>
    /// Built from the list alone, so stageListData stays null until Confirm fills it. A room no
    /// longer in the list has no unitStageListData, and one without terms has no inPossibleStage.
    /// </summary>
    StageSelectButtonInfo CreateStageSelectButtonInfo(int battleNum, int questDataId, int stageMstId, int questEventMstId) => new()
    {
        battleNum = battleNum,
        questDataId = questDataId,
        stageMstId = stageMstId,
        questEventMstId = questEventMstId,
        stageMstData = QuestModelRepository.Instance.GetStageMstByQuestStageMstId(stageMstId),
        unitStageListData = unitQuestListRes.unitQuestStageList?.FirstOrDefault(room => room.questDataId == questDataId),
        inPossibleStage = TermsOf(questDataId) is not { } terms ? null : new()
        {
            questStageMstId = stageMstId,
            termsType1 = terms.termsType1,
            termsType2 = terms.termsType2,
            termsType3 = terms.termsType3,
            termsType3Flag = terms.termsType3Flag,
        },
    };

    /// <summary>The list knows little of a room's stage. Without its data there is no confirmation; its sheet may be missing.</summary>
    IEnumerator Confirm(StageSelectButtonInfo room)
    {
        GetStageDataRes? stage = null;
        StampRewardListRecord[] sheet = [];
        // Awaited only after the stage's own data. It has no error handler: if it fails, sheet
        // stays empty and the confirmation opens without it.
        var sheetCall = QuestOutBattleApi.GetStageReward(room.stageMstId, answer => sheet = answer.stampRewardList ?? [], onError: null);
        yield return QuestOutBattleApi.GetStageData(room.stageMstId, answer => stage = answer, OnShowErrorPopup);
        yield return sheetCall;
        // The rooms can be tapped while the decks are still loading, and HasDecks below is
        // meaningful only once that has ended.
        if (decksLoad is { Ended: false }) yield return decksLoad;
        if (stage?.stageData is not { } data || !Departure.HasDecks) yield break;

        // "with" makes a copy, so the room passed in stays as it was. The sheet's cells come as
        // another record type and are converted one by one, in their order.
        Departure.Confirm(room with
        {
            stageListData = new()
            {
                questStageMstId = room.stageMstId,
                clearRewardObjectType = data.clearRewardObjectType,
                clearRewardObjectId = data.clearRewardObjectId,
                clearRewardNum = data.clearRewardNum,
                clearCount = data.clearCount,
            },
            dropRewardList = stage.dropRewardList ?? [],
            stageRewardList = Array.ConvertAll(sheet, static cell =>
                new StageRewardListRecord { objectType = cell.objectType, objectId = cell.objectId, num = cell.num }),
            campaign = stage.campaignList?.FirstOrDefault(),
        }, shown: null);
    }

    IEnumerator StartQuestBattleScene(int battleNum, int questDataId, int useDeckId)
    {
        Log.Debug($"Join Quest - BattleNum:{battleNum} QuestDataId:{questDataId}");
        QuestBattleController.LoadResourcePreTransition(useDeckId);
        // The decks are downloaded only if the player goes with another deck than her usual one
        // for quests; with no usual deck this is skipped. The result isn't looked at, as joining
        // follows in either case.
        if (DeckModelRepository.Instance.GetByIsQuest() is { } usual && usual.DeckDataId != useDeckId)
            yield return DeckModelRepository.Instance.GetDeckModelListFromDownload(static _ => { });

        // There are two ways to fail: an answer without success means that the room couldn't be
        // joined and leaves the player here with a message, while an error goes to
        // OnShowErrorPopup.
        QuestBattleApi.JoinStageForQuestMenu(battleNum, questDataId, useDeckId, answer =>
        {
            // the player has paid by now: the battle begins whether or not her data could be fetched anew
            if (answer.success) UserApi.GetUserData(_ => Enter(), _ => Enter());
            else OnShowOkPopup(QuestMenuConfig.CouldNotjoinMessage, null, null);
        }, OnShowErrorPopup);

        void Enter() => GoTo(SceneType.QuestPlayBattleController, new QuestBattleController.InitialData(QuestStartType.JoinBattle));
    }
}
