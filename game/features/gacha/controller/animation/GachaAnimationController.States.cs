/*
 * Answers the states of the animation graph with sounds, view steps and buttons. OnEnterState
 * first clears what a tap left behind, then Enter acts on the state's name, and states tagged as
 * the start of the ball roll get a further step. In Enter, a case that ends in break also reports
 * its name to the view, while one that returns leaves the name reported before in place.
 */
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.Controller.Gacha;

public sealed partial class GachaAnimationController
{
    public override void OnEnterState(Animator animator, StateInfo state, int layer)
    {
        // a tap hurries the state in which it fell, and no later one
        animator.ResetTrigger(LoopRestartTriggerName);
        // its jump to the silhouette is only right before the first card
        gachaAnimationUIView.EnableAllScreenAfterStartButton(state.Name == CardMultiBallLoopStateName);

        // This comes before the tag check, so for a ball roll the loop's name, set below, is the
        // one that stays with the view.
        Enter(state.Name);
        if (state.Tag != AnimatorStateTagBallRollStart) return;
        gachaAnimationView.UpdateCurrentStateName(CardMultiBallLoopStateName);
        gachaAnimationView.SilhouetteAnimator();
        gachaAnimationView.PlayBallLoopSe();
    }

    public override void OnExitState(Animator animator, StateInfo state, int layer)
    {
        // A trigger still set here would carry over and let one tap skip a later card too.
        if (state.Tag == WhiteoutStateName) animator.ResetTrigger(TapToNextTriggerName);
        // In a rare draw the start sound waits for the end of the cut-in; in other draws the first
        // tap plays it.
        if (state.Name == StartAnimatorStateName) gachaAnimationUIView.EnableStart();
        else if (state.Name == StartPlayRareCutinStateName) PlayAnimationStartSE();
    }

    void Enter(string state)
    {
        var view = gachaAnimationView;
        switch (state)
        {
            case GachaAnimationFinish:
                isFinishAnimation = true;
                // The natural end takes the same way out as the skip button, so sounds and
                // animator are stopped in both cases.
                OnAllSkipButtonClick();
                return;
            case StartPlayRareCutinStateName:
                Play(soundGachaConfig.SeGachaHighRareCutin);
                // The first tap on a rare draw sets only the rare flag, so the go-ahead that other
                // draws get at once is given here.
                gachaAnimationAnimator.SetBool(StartOkAnimatorVariableName, true);
                return;
            case SilhouetteAnimatorStateName:
                gachaAnimationUIView.EnableSkipButton(false);
                view.SilhouetteAnimator();
                view.PlayGachaCardSE();
                return;
            case CutinSingleWhiteoutAnimatorStateName or CutinMultiWhiteoutAnimatorStateName:
                // The whiteout ends the sounds but isn't reported to the view.
                StopAllSE();
                return;

            // from these a tap leads on, so the view has to know of them
            case CardSingleAnimatorStateName:
                gachaAnimationUIView.EnableSkipButton(false);
                view.SingleAnimator();
                break;
            case CardChanceUpAnimationStateName or CardChanceUpMultiAnimationStateName:
                Play(soundGachaConfig.SeGachaChanceUpCard);
                break;
            case CardFlipFinSingleAnimatorStateName:
                StopAllSE();
                view.FlipSingleAnimator();
                break;
            case CardFlipAnimatorStateName:
                StopAllSE();
                view.CardFlipMultiAnimator();
                break;
            case CardFlipLoopAnimationStateName:
                view.UpdateLoopCount();
                break;
            case CutinSingleAnimatorStateName or CutinMultiAnimatorStateName:
                StopAllSE();
                break;
            case CutinSingleLoopAnimatorStateName or CutinMultiLoopAnimatorStateName:
                // Stopping comes first, because it also ends the view's routines and would cut off
                // what the next calls start.
                StopAllSE();
                view.CutInMultiAnimator();
                view.UpdateLoopCount();
                break;
            default: return;
        }
        view.UpdateCurrentStateName(state);
    }
}
