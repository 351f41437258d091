/*
 * Leads a newcomer through the two tutorial steps of the mission page. AskTutorialStep sets
 * isTutorial and the event tab; AsyncTutorialMovement then loads the ids and lists, and Converse
 * picks the conversation for the step. A successful receipt moves tutorialType from
 * BeginnerMission to MissionClear, and closing its popup opens the first MissionClear
 * conversation. The end of that one opens the second, whose end reports the step and leaves for
 * the story scene. LoadLines stands before each step's first conversation and holds it back while
 * a receipt is running.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Card;
using Duzoru.Model.Tutorial;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Mission;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.Mission;

// The guide has a newcomer collect her first reward, shows her the first heading and two cards, and leads on to the farewell.
public sealed partial class MissionController
{
    static readonly Popup<MiniConversationPopup.MiniConversationPopupData> Conversation = new(nameof(MiniConversationPopup));

    [Authored] Node rewardCardImage = null!;

    bool isTutorial;
    TutorialType tutorialType;
    /// <summary>
    /// 1 until the first MissionClear conversation has ended, then 2. EndMiniConversation tells by
    /// it whether to open the second conversation or to leave the scene.
    /// </summary>
    int tutorialPhase = 1;
    int missionCardMstId, loginBonusCardMstId, targetButtonMissionMstId;
    /// <summary>
    /// Filled by ISetTutorialClearMission and only read by ISetTutorialClearMissionSecond, so the
    /// first has to run before the second.
    /// </summary>
    List<TutorialMiniStoryMstModel> tutorialMissionClearStoryMstModel = [];

    static TutorialManager Tutorial => TutorialManager.Instance!;
    /// <summary>
    /// Indexes scrollers, so the lists must have been built before this is read.
    /// </summary>
    MissionScrollViews EventList => scrollers[(int)MissionType.EVENT];

    public void TutorialMovement() => Run(AsyncTutorialMovement());
    public void SetTutorialBiginnerMission() => Run(ISetTutorialBiginnerMission());
    public void SetTutorialClearMission() => Run(ISetTutorialClearMission());
    public void SetTutorialClearMissionSecond() => Run(ISetTutorialClearMissionSecond());

    /// <summary>
    /// After a success tutorialType is already MissionClear. A refusal leaves it at
    /// BeginnerMission, and the server is asked again for the step.
    /// </summary>
    public void CloseMissionCompletePopup(PopupView popupObject) => OnHidePopup(popupObject, () =>
    {
        if (!isTutorial) return;
        if (tutorialType == TutorialType.MissionClear) SetTutorialClearMission();
        else ResumeTutorial();
    });

    public override void EndMiniConversation(MiniConversationPopup popup)
    {
        base.EndMiniConversation(popup);
        // The beginner conversation has no follow-up here; the receipt and the closing of its
        // popup carry the tutorial on.
        if (tutorialType != TutorialType.MissionClear) return;
        eventShutDownMask.Active = true;
        if (tutorialPhase == 1)
        {
            tutorialPhase = 2;
            SetTutorialClearMissionSecond();
        }
        else Tutorial.UpdateTutorialStep(TutorialType.MissionClear, next =>
        {
            tutorialType = next;
            OnTransitionSceneStart(SceneType.TutorialStory);
        });
    }

    IEnumerator AskTutorialStep() => Tutorial.AsyncGetNowTutorial(step =>
    {
        tutorialType = step;
        // Only ever raised here: when ResumeTutorial asks again and hears of another step, the
        // guide stays on.
        isTutorial = isTutorial || step is TutorialType.BeginnerMission or TutorialType.MissionClear;
        // Set before FetchMissions, which passes tabIdx to the tab bar.
        if (isTutorial) tabIdx = (int)MissionType.EVENT;
    }, onError: null);

    IEnumerator AsyncTutorialMovement()
    {
        eventShutDownMask.Active = true;
        TutorialApi.GetMissionInfoRes? info = null;
        yield return TutorialApi.GetMissionInfo(answer => info = answer, errors => OnShowErrorPopup(errors, TutorialMovement, null));
        // Still null when the request failed; the error popup has been given TutorialMovement,
        // which starts over from the top.
        if (info == null) yield break;
        missionCardMstId = info.missionCardMstId;
        loginBonusCardMstId = info.loginBonusCardMstId;
        targetButtonMissionMstId = info.targetButtonMissionMstId;
        yield return FetchMissions();
        if (isFirstViewEnter) Converse();
    }

    /// <summary>After a receipt that went wrong only the server knows whether it has passed the step.</summary>
    void ResumeTutorial()
    {
        Run(Steps());
        IEnumerator Steps()
        {
            eventShutDownMask.Active = true;
            ResetCurrentTutorialType();
            yield return AskTutorialStep();
            Converse();
        }
    }

    void Converse()
    {
        if (tutorialType == TutorialType.MissionClear) SetTutorialClearMission();
        else SetTutorialBiginnerMission();
    }

    /// <summary>
    /// Sets the local step without waiting for the server's answer, as both callers go on at once
    /// with what follows MissionClear.
    /// </summary>
    void PassBeginnerMission()
    {
        Tutorial.UpdateTutorialStep(TutorialType.BeginnerMission, null);
        tutorialType = TutorialType.MissionClear;
    }

    IEnumerator ISetTutorialBiginnerMission()
    {
        List<TutorialMiniStoryMstModel> lines = [];
        yield return LoadLines(TutorialType.BeginnerMission, found => lines = found);
        if (EventList.TutorialTargetMissionButton is { IsClear: true } row && row.IsAlive())
            Open(Conversation, new(lines, row.missionCompleteButton.Node, isWaiting: true));
        else
        {
            // with nothing to collect the newcomer must not be left waiting for a button
            PassBeginnerMission();
            SetTutorialClearMission();
        }
    }

    IEnumerator ISetTutorialClearMission()
    {
        yield return LoadLines(TutorialType.MissionClear, found => tutorialMissionClearStoryMstModel = found);
        // Group 1 goes here and higher groups to the second conversation: of lines in groups 1, 1,
        // 2 and 3, each gets two.
        var lines = tutorialMissionClearStoryMstModel.Where(static line => line.Group == 1);
        Open(Conversation, new(lines, EventList.TutorialTargetHeader?.Node, isWaiting: false));
    }

    IEnumerator ISetTutorialClearMissionSecond()
    {
        List<Node> pictures = [];
        foreach (var cardMstId in (int[])[missionCardMstId, loginBonusCardMstId])
        {
            var picture = rewardCardImage.Copy();
            picture.Active = false;
            // Added before the card is looked up, so the mission card's picture stays first and
            // the login bonus card's second, even if a card isn't found.
            pictures.Add(picture);
            if (CardMstModelRepository.Instance.GetByCardMstId(cardMstId) is { } card)
                yield return CardAssetLoader.Instance.LoadCardLSprite(card, found => found.SetImage(picture.Get<Image>()!));
        }
        // The first conversation may still be closing; the second opens only when no popup is
        // left.
        yield return Wait.Until(() => popupParts?.Popup == null);
        Open(Conversation, new(tutorialMissionClearStoryMstModel.Where(static line => line.Group > 1), pictures, isWaiting: true));
    }

    /// <summary>Also waits for the list to stand still: rows and headings that are pointed at must not be built anew.</summary>
    IEnumerator LoadLines(TutorialType step, Action<List<TutorialMiniStoryMstModel>> keep)
    {
        yield return Wait.Until(() => !isReceiving);
        // Raised after the wait, because the end of a receipt lowers the same mask.
        eventShutDownMask.Active = true;
        List<TutorialMiniStoryMstModel>? lines = null;
        TutorialMiniStoryMstModelRepository.Instance.GetByTutorialMstId((int)step, found => lines = found);
        // Null means not answered yet; an empty list counts as an answer and ends the wait.
        yield return Wait.Until(() => lines != null);
        keep(lines!);
    }
}
