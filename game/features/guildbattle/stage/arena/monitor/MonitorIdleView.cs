/*
 * Listens for the ends of the idle animator's states and moves the manager's queue along. The end
 * of a wipe in brings on the first notice, and the end of the way back to idle lets the manager
 * show a waiting notice or remove the finished one.
 */
using Duzoru.Manager.GvgBattle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

/// <summary>What the monitor shows when there is nothing to tell, and the wipes between notices. Their ends drive the queue.</summary>
public sealed class MonitorIdleView : Component, IAnimatorStateExitHandler
{
    const string loopAnimation = "MonitorIdle01", startAnimation = "MonitorIdle02", endAnimation = "MonitorIdle03";
    const string nextTransition = "NextTransition", backToIdle = "BackToIdle", fadeIn = "FadeIn", fadeOut = "FadeOut";

    [Authored, Asks($"state {loopAnimation}", $"state {startAnimation}", $"state {endAnimation}", $"state {nextTransition}",
        $"state {backToIdle}", $"state {fadeIn}", $"state {fadeOut}")]
    Animator animator = null!;

    [Authored] GvgBattleMonitorContentsManager monitorContentsManager = null!;

    public void OnStateExit(StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case startAnimation or fadeIn:
                monitorContentsManager.NextContentsPlay();
                break;
            case backToIdle:
                monitorContentsManager.BackToIdleAnimation();
                break;
            case endAnimation:
                // A trigger stays set until a transition uses it. One left over from this clip
                // would set off the next transition too early.
                animator.ResetTrigger("Start");
                animator.ResetTrigger("End");
                break;
        }
    }
}
