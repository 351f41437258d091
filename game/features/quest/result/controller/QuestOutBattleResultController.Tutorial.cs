/*
 * Decides at set places of the result whether the guide speaks, and carries on with the page when
 * she is done. CheckTutorial either opens her popup through Guide or lets the result go on, which
 * is also the way of a result outside the tutorial. EndMiniConversation closes the popup and picks
 * the next step from miniConversionIndex and animState, so the state must not change while she
 * speaks.
 */
using System.Collections;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestOutBattleResult;

// In a newcomer's first result the guide speaks three times: before the panels, after the love, and over the partners.
public sealed partial class QuestOutBattleResultController
{
    static readonly Popup<MiniConversationPopup.MiniConversationPopupData> GuidePopup = new(nameof(MiniConversationPopup));

    TutorialType tutorialType = TutorialType.Undefined;

    /// <summary>How many of the places at which the guide may speak have been passed.</summary>
    int miniConversionIndex;

    public bool IsTutorial => tutorialType is not (TutorialType.Undefined or TutorialType.Finish);

    public void CheckTutorial()
    {
        if (tutorialType == TutorialType.QuestPlay2) Run(StartFirstQuestPlayResult());
        else if (tutorialType == TutorialType.QuestFinish && miniConversionIndex == 2) Run(StartSecondQuestPlayResult());
        else
        {
            if (tutorialType == TutorialType.QuestFinish) miniConversionIndex++;
            nextAnimationLock = false;
            EventMask.Instance?.Hide(MaskType.Scene);
            // Only the check before the panels finds the state Idle, and so only that one slides
            // them in.
            if (animState == AnimationState.Idle) Run(SlideIn());
        }
    }

    public IEnumerator StartFirstQuestPlayResult() => Guide(miniConversionIndex + 1, null);
    /// <summary>
    /// Her lines here come with the OK button as the popup's target.
    /// </summary>
    public IEnumerator StartSecondQuestPlayResult() => Guide(1, okButton);

    public override void EndMiniConversation(MiniConversationPopup popup)
    {
        // Taps are held off while the popup closes; the step chosen below releases them when it is
        // ready.
        nextAnimationLock = true;
        OnHidePopup(popup, () =>
        {
            // The old value is compared and then raised, so the first talk leads to the panels and
            // later ones go by the page on show.
            if (miniConversionIndex++ == 0)
            {
                nextAnimationLock = false;
                Run(SlideIn());
            }
            else if (animState == AnimationState.EndCoachList) Rest(AnimationState.AnimEnd);
            else if (animState == AnimationState.LovePoint) StartLovePointRankUp();
        });
    }

    IEnumerator Guide(int group, Node? target)
    {
        yield return TutorialMiniStoryMstModelRepository.Instance.GetByTutorialMstId((int)tutorialType, lines =>
        {
            // One tutorial's lines are fetched together, and the group picks those for this place.
            var said = lines.Where(line => line.Group == group);
            Open(GuidePopup, new(said, target, isWaiting: true), static () => EventMask.Instance?.Hide(MaskType.Scene));
        });
    }
}
