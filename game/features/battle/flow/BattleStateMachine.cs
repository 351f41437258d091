using Engine;

namespace Duzoru.Controller.Battle;

/// <summary>
/// The course of a battle. Its states are the objects below it, each with one <see cref="BattleState"/> whose fields link to others.
/// A change is made late in the frame in which it was asked for, so that no state ends in the middle of its own call.
/// </summary>
public sealed class BattleStateMachine : Component
{
    [Authored] BattleState first = null!;

    BattleState? next;

    public BattleState? Current { get; private set; }

    /// <summary>It doesn't begin by itself: the scene's controller knows when everything that the first state needs has come.</summary>
    public void Begin() => next = first;

    public BattleState? Find(string name) => Node.Find(name)?.Get<BattleState>();

    /// <summary>For good, with all that its states have going: the scene is being left.</summary>
    public void Halt()
    {
        Current = null;
        next = null;
        Enabled = false;
        foreach (var state in Node.FindAllDown<BattleState>()) state.StopRoutines();
    }

    internal void Request(BattleState from, BattleState to)
    {
        if (from == Current && next is not { IsInevitable: true }) next = to;
    }

    protected override void OnLateFrame()
    {
        if (next is not { } state) return;
        var last = Current;
        (Current, next) = (null, null);
        last?.Leave();
        Log.Debug($"Battle state {state.Name}");
        Current = state;
        state.OnStateBegin();
    }
}
