/*
 * Leads out of the recovery room: a wait, the door, the change of screen, and the field arranged
 * before the transition is ended.
 */
using System.Collections;
using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The statue has held, and the door opens.</summary>
public sealed class GvgBattleBackFromRecoveryDramaFsm : GvgBattleModeDramaFsm
{
    [Authored(Optional = true)] float backToFieldWaitTime = defaultActionDelay;

    protected override bool IsInRecoveryRoom => true;

    protected override IEnumerator Play()
    {
        Ui.SetRecoveryMemberButtonInteractable(false);
        yield return Wait.Seconds(backToFieldWaitTime);
        // RecoveryDoorOpen is a routine itself, so Run starts it; Await goes on at done or when
        // Patience runs out.
        yield return Await(done => Run(Stage.RecoveryDoorOpen(done)));
        yield return Await(Ui.TransitionToFieldFromRevival);
        Stage.RecoveryModeDoorReset();
        GvgBattleFsmBaseExt.ArrangeField();
        Ui.TransitionEnd(null);
    }
}
