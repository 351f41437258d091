/*
 * Plays the loss of the statue in the recovery room by fixed waits, then changes to the field,
 * clears the room and arranges the field before the transition is ended.
 */
using System.Collections;
using Duzoru.Manager.GvgBattle;
using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The statue breaks on the room's small screen, and its points fly to the enemy.</summary>
public sealed class GvgBattleRecoveryLoseDramaFsm : GvgBattleModeDramaFsm
{
    protected override bool IsInRecoveryRoom => true;

    protected override IEnumerator Play()
    {
        Ui.SetRecoveryMemberButtonInteractable(false);
        GvgSounds.Play(static sounds => sounds.SeRecoveryModeBrokenStatue);
        Stage.RecoveryModeStatueBroken();
        yield return Wait.Seconds(1.5f);
        Ui.SetRecoveryModeUiActive(false);
        // Passes no callback, so the four seconds below are what gives the effect its time before
        // the header is updated.
        Ui.PlayMiniScreenStatueDestroyLightBallEffect(null);
        yield return Wait.Seconds(4);
        Ui.UpdateHeader(isKill: false, isEnlarge: true);
        yield return Wait.Seconds(1.5f);
        Ui.ShowStatueBrokenComment(false);
        Stage.RecoveryModeCharacterMotionPlay();
        yield return Wait.Seconds(2);
        yield return Await(Ui.TransitionToFieldFromRevival);
        Ui.DestroyRecoveryModeStatueBrokenCutin();
        Stage.ResetRecoveryModeSituation();
        GvgBattleFsmBaseExt.ArrangeField();
        Ui.TransitionEnd(null);
    }
}
