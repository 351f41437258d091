/*
 * Turns taps and skips into steps of the show and leads out of it. What a tap on the screen does
 * depends on the flags below: the first one starts the show, later ones hurry it, and after its
 * end they lead on. Skip buttons, late taps and the graph's own end meet in OnTransition, which
 * puts in the birthday show if there is one and otherwise chooses the next scene.
 */
using Duzoru.Controller.GuildBoxGacha;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.Controller.Gacha;

public sealed partial class GachaAnimationController
{
    /// <summary>
    /// They only ever go from false to true, since one controller shows one draw.
    /// </summary>
    bool isStartAnimation, isFinishAnimation, isBirthdayBegun;

    public void OnAllScreenButtonClick()
    {
        // Nothing reacts until Begin has opened the show.
        if (!isEnabledTapScreen) return;
        if (isFinishAnimation || isBirthdayBegun) OnTransition();
        else if (isStartAnimation)
        {
            // Only a draw of several has the loop that this trigger ends early.
            if (!isSingleGacha) gachaAnimationAnimator.SetTrigger(LoopRestartTriggerName);
            gachaAnimationView.SkipNextAnimation();
        }
        else
        {
            isStartAnimation = true;
            gachaAnimationUIView.EnableSkip();
            // A rare draw goes through its cut-in first, and the start sound follows when that
            // state is left; other draws go straight on and play it here.
            gachaAnimationAnimator.SetBool(isRare ? RareAnimatorVariableName : StartOkAnimatorVariableName, true);
            if (!isRare) PlayAnimationStartSE();
        }
    }

    public void OnAllSkipButtonClick()
    {
        EventMask.Instance?.Show(MaskType.Transition);
        gachaAnimationUIView.EnableAllSkipButton(false);
        gachaAnimationUIView.EnableAllScreenAfterStartButton(false);
        // or it would go on to its next sound while the scene is left
        gachaAnimationAnimator.Enabled = false;
        StopAllSE();
        OnTransition();
    }

    public void SkipMultipleGachaStartAnimation()
    {
        gachaAnimationUIView.EnableAllScreenAfterStartButton(false);
        // The jump passes over the states in which this sound would have run out.
        Stop(animationStartSE);
        gachaAnimationAnimator.Play(SilhouetteAnimatorStateName, 0);
    }

    public void OnSkipNextAnimation()
    {
        gachaAnimationUIView.EnableSkipButton(false);
        StopAllSE();
    }

    public void OnBirthdayGachaSkipButton()
    {
        // During the birthday show a press only hurries it to its end; a press after that leaves.
        if (gachaAnimationBirthdayView.IsAnimationEnd) OnTransition();
        else gachaAnimationBirthdayView.SkipAnimation();
    }

    void OnTransition()
    {
        // This is the show order, used where a single log counts. A draw of several hands on
        // AsDrawn instead, and its result page sorts for itself.
        var logs = gachaDetailLogModelList;
        var bonuses = GachaBonusLogModelFactory.Instance.Create(gachaExecRes.gachaBonusLog);
        // With birthday data the first call starts the celebration, calls during it return below,
        // and the first one after its end falls through to the next scene.
        if (gachaExecRes.gachaBirthdayData is { } birthday && !gachaAnimationBirthdayView.IsAnimationEnd)
        {
            if (isBirthdayBegun) return;
            isBirthdayBegun = true;
            Run(gachaAnimationBirthdayView.Init(birthday, isSingleGacha, Celebrate));
        }
        else if (draw.isGuildBoxGacha)
            GoTo(SceneType.GuildBoxGachaEvent,
                new GuildBoxGachaEventController.InitialData(true, logs[0].ObjectId, (int)logs[0].ObjectType, logs[0].ObjectNum));
        else if (isSingleGacha)
            GoTo(SceneType.GachaOnceResult, new GachaOnceResultController.InitialData(
                gachaExecRes, bonuses, logs, draw.qiraMemberMstId, draw.isTicket, draw.iconSprite));
        else
            GoTo(SceneType.GachaTimesResult, new GachaTimesResultController.InitialData(
                gachaExecRes, bonuses, AsDrawn, draw.qiraMemberMstId, draw.isTicket, draw.isTutorial, draw.iconSprite));
    }

    /// <summary>
    /// Init calls this back when the celebration can start. The sounds of the draw are stopped
    /// before the birthday ones begin, and screen taps give way to the birthday skip button.
    /// </summary>
    void Celebrate()
    {
        gachaAnimationBirthdayView.StartAnimation();
        gachaAnimationView.Node.Active = false;
        StartTransitionInAnimation();
        gachaAnimationUIView.EnableTapScreenButton(false);
        gachaAnimationUIView.EnableBirthdayGachaSkipButton(true);
        StopAllSE();
        PlayBgm(soundGachaConfig.BgmBirthdayGachaAnimation);
        Play(soundGachaConfig.SeBirthdayGachaAnimation);
    }
}
