/*
 * Holds the player in the field view until the battle starts. OnStateBegin shows the masked hand
 * and the timer, and from then on the schedule push drives everything: each one updates the
 * countdown, plays what is due and checks for the start. OnStateEnd stops the timer.
 */
using Duzoru.Manager.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The doors are open and the monitor counts down. The player sees her cards, but can't play them yet.</summary>
public sealed class GvgBattleBeforeStartFsm : GvgBattleRowsFsm
{
    const string NotYet = "ギルドバトル開催までお待ちください";
    const int battleStartDuration = 2, CountdownSeconds = 10;

    [Authored] GvgBattleFsmBase onFinish = null!;

    /// <summary>
    /// The push repeats, so these keep the start animation and the clapping to one time each.
    /// </summary>
    bool isPlayBattleStartAnimation, isPlayClaphandsSe;

    /// <summary>
    /// With a start at 20:00:00 and a battle time of 19:59:52 this is 8 seconds. It turns negative
    /// after the start, which still meets the limits below.
    /// </summary>
    static TimeSpan Remaining => CurrentBattle.StartTime - CurrentBattle.Time;

    public override void OnStateBegin()
    {
        SetupSocketEvent();
        Ui.SetFieldModeAttackButtonActive(true);
        ShowHand();
        Ui.InitBeforeBattleTimer();
        Ui.UpdateBeforeBattleTimer(Remaining);
        Ui.InitBeforeBattleUiActivate(false);
        Ui.EnabledSwipe();
        GvgSounds.Play(static sounds => sounds.BgmBattleBeforeStart);
    }

    public override void OnStateEnd()
    {
        base.OnStateEnd();
        Ui.InitBeforeBattleUiActivate(true);
        Ui.StopBeforeBattleTimer();
    }

    public override void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res)
    {
        Ui.UpdateHeader(isKill: false, isEnlarge: false);
        Ui.ChangeAiMode(OwnMember.IsAuto);
        Ui.UpdateBeforeBattleTimer(Remaining);
        if (Remaining.TotalSeconds <= battleStartDuration && !isPlayBattleStartAnimation)
        {
            isPlayBattleStartAnimation = true;
            Ui.PlayBattleStartAnimation();
            GvgSounds.Play(static sounds => sounds.SeBattleStartCutin);
        }
        // The countdown sound plays on each push from 10 seconds down, the clapping just on the
        // first. A player who arrives with 1 second left gets both, and the start animation too,
        // on the same push.
        if (Remaining.TotalSeconds <= CountdownSeconds)
        {
            GvgSounds.Play(static sounds => sounds.SeBeforeBattleCountdown);
            if (!isPlayClaphandsSe) GvgSounds.Play(static sounds => sounds.SeBattleStartClaphands);
            isPlayClaphandsSe = true;
        }
        if (CurrentBattle.IsGvgStarted) Transition(onFinish);
    }

    /// <summary>The machine has slept through the whole battle. The field hears this again in a second.</summary>
    public override void OnSystemBattleOuttime(GvgBattleSystemBattleOuttimeRes res) => Transition(onFinish);

    public override void OnClickPrepareArt(int artDataId) => Ui.ShowSystemMessage(NotYet);
    public override void OnClickEnoughSpMask() => Ui.ShowSystemMessage(NotYet);

    /// <summary>
    /// The base draws the hand first and the mask goes on top, so a hand that is shown again while
    /// waiting stays masked.
    /// </summary>
    internal override void ShowHand()
    {
        base.ShowHand();
        Ui.SetAllCardMask(true);
    }
}
