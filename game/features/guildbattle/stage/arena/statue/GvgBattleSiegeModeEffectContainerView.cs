using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

/// <summary>While it is shown, the other guild's fans and lights have turned to the attackers' colour.</summary>
public sealed class GvgBattleSiegeModeEffectContainerView : Component, IAnimatorStateExitHandler
{
    [Authored, Asks("trigger SiegeEnd")] Animator animator = null!;

    /// <summary>Lets the colours fade back, and then hides itself.</summary>
    [Spare] public void EndSiegeMode() => animator.SetTrigger("SiegeEnd");

    public void OnStateExit(StateInfo state, int layer) => Node.Active = false;

    protected override void OnCreated() => Node.Active = false;
}
