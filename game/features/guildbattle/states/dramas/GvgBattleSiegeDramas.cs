/*
 * Plays the passages into a siege and back to the field. The base class runs Play and then moves
 * to onFinish. The win passage puts the statue's destruction in front and then runs the Play it
 * inherits, so a change to the way back reaches both.
 */
using System.Collections;
using Duzoru.Util;
using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The screen turns black, and the statue rises in the enemy's place.</summary>
public sealed class GvgBattleStartSiegeDramaFsm : GvgBattleModeDramaFsm
{
    protected override IEnumerator Play()
    {
        Controller.CloseSkillDetailPopup();
        SetupButtons();
        Ui.SetEnableCardBonusEffect(false);
        yield return Await(Ui.TransitionToSiege);
        HideArtPopupIfExist();
        GvgBattleFsmBaseExt.ArrangeSiege();
        // Waited for, unlike on the way back, so the card bonus effect returns before the next
        // state begins.
        yield return Await(Ui.TransitionEnd);
        Ui.SetEnableCardBonusEffect(true);
    }

    static void SetupButtons() => GvgBattleFsmBaseExt.HideControls();
}

/// <summary>The statue has held.</summary>
public class GvgBattleBackFromSiegeDramaFsm : GvgBattleModeDramaFsm
{
    [Authored(Optional = true)] float backToFieldWaitTime = defaultActionDelay;

    protected override IEnumerator Play()
    {
        Ui.SetSiegeAttackButtonInteractable(false);
        Ui.SetEnableCardBonusEffect(false);
        yield return Wait.Seconds(backToFieldWaitTime);
        yield return Await(Ui.TransitionToFieldFromSiege);
        this.PlayFieldBgm(soundConfig);
        GvgBattleFsmBaseExt.ArrangeField();
        // The effect returns by callback here; the state moves on without waiting for it.
        Ui.TransitionEnd(static () => Ui.SetEnableCardBonusEffect(true));
    }
}

/// <summary>The statue bursts and its points fly to the header; the way back is the same.</summary>
public sealed class GvgBattleSiegeWinDramaFsm : GvgBattleBackFromSiegeDramaFsm
{
    bool hasArrived;

    public override void OnEndSiegeWinDrama() => hasArrived = true;

    protected override IEnumerator Play()
    {
        // Cleared before the animation starts, so an arrival from an earlier siege can't end this
        // wait.
        hasArrived = false;
        GvgBattleFsmBaseExt.CentreCamera();
        Ui.SetSiegeAttackButtonInteractable(false);
        Stage.PlayStatueDestroyAnimation(
            GetState(GvgBattleState.Siege) is GvgBattleSiegeFsm { IsReversed: true, IsPlayReverseCutin: false });
        // Goes on when OnEndSiegeWinDrama has been called, or at the latest after Patience.
        yield return Together.AwaitAtMost(Patience, () => hasArrived);
        yield return base.Play();
    }
}
