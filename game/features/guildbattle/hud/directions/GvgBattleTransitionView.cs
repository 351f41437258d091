using Engine;
using LumoCommon;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

/// <summary>Covers the screen while the stage is changed: black for a siege, white for the recovery room.</summary>
public sealed class GvgBattleTransitionView : SceneSingleton<GvgBattleTransitionView>, IAnimatorStateExitHandler
{
    static readonly string[] stages =
        ["TransitionToSiegeStart", "TransitionToSiegeEnd", "TransitionToRevivalStart", "TransitionToRevivalEnd"];

    [Authored, Asks("trigger BlackOut", "trigger WhiteOut", "trigger TransitionEnd")] Animator animator = null!;

    bool isTransiton;
    Action? callback;

    // Each action is called when the screen is covered, or free again. While one cover falls, another is dropped with its action.
    public void PlayBlackOut(Action? action) => Cover("BlackOut", action);
    public void PlayWhiteOut(Action? action) => Cover("WhiteOut", action);

    public void PlayEndTransition(Action? action)
    {
        animator.SetTrigger("TransitionEnd");
        callback = action;
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        if (!stages.Any(stage => state.Is(stage))) return;
        var due = callback;
        callback = null;
        due?.Invoke();
        isTransiton = false;
    }

    void Cover(string trigger, Action? action)
    {
        if (isTransiton) return;
        animator.SetTrigger(trigger);
        (callback, isTransiton) = (action, true);
    }
}
