/*
 * Plays the statue's end, from the final blow to the word that the siege drama is over.
 * PlayStatueBrokenAnimation only sets the animator's switches; the rest hangs on the animator
 * calling OnStateEnter and OnStateExit. Entering the Destroyed state sends off the light ball, and
 * leaving it starts the sequence that updates the header, shows the comment and tells the UI
 * handlers.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.Manager.GvgBattle;

// It bursts into small echoes, they gather into the HUD's ball, and that carries the points to the header.
public sealed partial class GvgBattleSiegeEnemyManager : IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    /// <summary>
    /// In seconds. Counted from the exit of Destroyed, the end is told after 1.5 + 1 + 0.8 = 3.3.
    /// </summary>
    const float GatherTime = 1, FlightTime = 1.5f, SwellTime = 1, CommentTime = 0.8f;

    /// <summary>
    /// Remembered from the final blow until the closing sequence reads it; Active clears it for the
    /// next siege.
    /// </summary>
    bool isPlayReverse;

    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    /// <param name="isReverse">Its points put the player's guild in the lead.</param>
    public void PlayStatueBrokenAnimation(bool isReverse)
    {
        animator.SetBool(IsBrokenCompletely, true);
        // Worsen does nothing if the look is DamagedBig already, and sets only the one switch of
        // the new status, so both lesser switches are set outright below.
        Worsen(StatueStatus.DamagedBig);
        animator.SetBool(IsBrokenBig, true);
        animator.SetBool(IsBrokenLittle, true);
        isPlayReverse = isReverse;
    }

    public void OnStateEnter(StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case Appear:
                GvgSounds.Play(static sounds => sounds.SeStatueAppear);
                break;
            case Broken1 or Broken2:
                GvgSounds.Play(static sounds => sounds.SeStatueDamage);
                break;
            case Destroyed:
                GvgSounds.Play(static sounds => sounds.SeStatueBreak);
                Run(PlayLightBallEffectSequence());
                break;
        }
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        if (state.Name != Destroyed) return;
        // Stays off until CheckHp enables it again for the next showing.
        animator.Enabled = false;
        Run(PlayStatueDestroySequence());
    }

    static IEnumerator PlayLightBallEffectSequence()
    {
        yield return Wait.Seconds(GatherTime);
        Ui.Run(Ui.AsyncPlaySiegeStatueDestroyLightBallEffect(null));
    }

    IEnumerator PlayStatueDestroySequence()
    {
        yield return Wait.Seconds(FlightTime);
        Ui.UpdateHeader(false, true);
        yield return Wait.Seconds(SwellTime);
        GvgBattleHeaderStatueBrokenCommentPartsView.Instance!.ShowStatueBrokenComment(true);
        if (isPlayReverse) Ui.PlaySiegeModeReverseCutin();
        yield return Wait.Seconds(CommentTime);
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnEndSiegeWinDrama());
    }
}
