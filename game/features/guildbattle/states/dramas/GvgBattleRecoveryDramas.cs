/*
 * Holds the three passages around a recovery: into the room, out of it, and out after the statue
 * has broken. The base class starts Play and moves to onFinish when it ends, so each Play is a
 * plain sequence of steps. In all three the stage is rearranged between the change of screen and
 * TransitionEnd.
 */
using System.Collections;
using Duzoru.Config.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The screen turns white, and her guild is in its dressing room.</summary>
public sealed class GvgBattleStartRecoveryDramaFsm : GvgBattleModeDramaFsm
{
    protected override bool IsInRecoveryRoom => true;

    /// <summary>
    /// Controls, swipe and art popups are put away before the screen changes, so nothing of the
    /// field stays in reach. TransitionEnd isn't waited for: Play ends at once and the next state
    /// begins while the callback is still to come.
    /// </summary>
    protected override IEnumerator Play()
    {
        Controller.CloseSkillDetailPopup();
        SetupButtons();
        Ui.DisableSwipe();
        HideOwnGuildBackMemberStatusParts();
        HideArtPopupIfExist();
        yield return Await(Ui.TransitionToRevival);
        GvgBattleFsmBaseExt.ArrangeRecovery();
        // the recovery has begun by the time the room is seen
        Ui.TransitionEnd(() =>
        {
            this.OnPlayQiraMemberVoice(VoiceComment.EnterRecovery, GvgBattleNow.OwnGuild.FavoriteQiraMember);
            Ui.PlayStartRecoveryDrama();
            After(0.5f, static () => GvgSounds.Play(static sounds => sounds.SeBattleRecoveryModeCutin));
        });
    }

    /// <summary>
    /// ArtButton is switched off by its own call, in addition to HideControls.
    /// </summary>
    static void SetupButtons()
    {
        GvgBattleFsmBaseExt.HideControls();
        Ui.SetArtButtonActive(false);
    }

    static void HideOwnGuildBackMemberStatusParts() => GvgBattleFsmBaseExt.ShowBackRowBars(false);
}

/// <summary>The statue has held, and the door opens.</summary>
public sealed class GvgBattleBackFromRecoveryDramaFsm : GvgBattleModeDramaFsm
{
    [Authored(Optional = true)] float backToFieldWaitTime = defaultActionDelay;

    protected override bool IsInRecoveryRoom => true;

    /// <summary>
    /// The member button is locked first, so it can't be pressed during the wait and the door's
    /// opening.
    /// </summary>
    protected override IEnumerator Play()
    {
        Ui.SetRecoveryMemberButtonInteractable(false);
        yield return Wait.Seconds(backToFieldWaitTime);
        yield return Await(done => Run(Stage.RecoveryDoorOpen(done)));
        yield return Await(Ui.TransitionToFieldFromRevival);
        Stage.RecoveryModeDoorReset();
        GvgBattleFsmBaseExt.ArrangeField();
        Ui.TransitionEnd(null);
    }
}

/// <summary>The statue breaks on the room's small screen, and its points fly to the enemy.</summary>
public sealed class GvgBattleRecoveryLoseDramaFsm : GvgBattleModeDramaFsm
{
    protected override bool IsInRecoveryRoom => true;

    /// <summary>
    /// The fixed waits add up to 1.5 + 4 + 1.5 + 2 = 9 seconds before the screen changes. They pace
    /// effects that are started without a callback, so a changed effect length needs its wait
    /// changed too.
    /// </summary>
    protected override IEnumerator Play()
    {
        Ui.SetRecoveryMemberButtonInteractable(false);
        GvgSounds.Play(static sounds => sounds.SeRecoveryModeBrokenStatue);
        Stage.RecoveryModeStatueBroken();
        yield return Wait.Seconds(1.5f);
        Ui.SetRecoveryModeUiActive(false);
        Ui.PlayMiniScreenStatueDestroyLightBallEffect(null);
        yield return Wait.Seconds(4);
        Ui.UpdateHeader(isKill: false, isEnlarge: true);
        yield return Wait.Seconds(1.5f);
        Ui.ShowStatueBrokenComment(false);
        Stage.RecoveryModeCharacterMotionPlay();
        yield return Wait.Seconds(2);
        yield return Await(Ui.TransitionToFieldFromRevival);
        // The cut-in and the broken room are cleared once the change of screen has been awaited,
        // and before the field is arranged.
        Ui.DestroyRecoveryModeStatueBrokenCutin();
        Stage.ResetRecoveryModeSituation();
        GvgBattleFsmBaseExt.ArrangeField();
        Ui.TransitionEnd(null);
    }
}
