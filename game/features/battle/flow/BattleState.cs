using System.Collections;
using Engine;

namespace Duzoru.Controller.Battle;

/// <summary>One state of a <see cref="BattleStateMachine"/>. What it starts with <c>Run</c> outlives it, until the scene is left.</summary>
public abstract class BattleState : Component
{
    readonly List<Routine> passing = [];

    public string Name => Node.Name;
    public BattleStateMachine Machine => Node.FindUp<BattleStateMachine>()!;
    public bool IsCurrent => Machine.Current == this;

    /// <summary>Once it has been asked for, no other state is put in its place.</summary>
    public virtual bool IsInevitable => false;

    public virtual void OnStateBegin() { }
    public virtual void OnStateEnd() { }

    /// <summary>Asks for another state. One that isn't current asks in vain.</summary>
    public void Transition(BattleState? to)
    {
        if (to != null) Machine.Request(this, to);
    }

    /// <summary>Starts a routine that ends with this state.</summary>
    protected Routine RunWhileCurrent(IEnumerator steps)
    {
        var routine = Run(steps);
        passing.Add(routine);
        return routine;
    }

    internal void Leave()
    {
        foreach (var routine in passing) routine.Stop();
        passing.Clear();
        OnStateEnd();
    }
}
