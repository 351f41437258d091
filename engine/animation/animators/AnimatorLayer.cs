namespace Engine;

/// <summary>One layer of one animator: its state, how far that has got, and what of it has been told.</summary>
sealed class AnimatorLayer
{
    readonly Animator animator;

    readonly Playhead head = new();
    float weight;
    bool loopEnded;
    bool posed;

    // whose entry was told last; nothing between an exit and the next entry
    GraphState? told;
    StateInfo left;

    public AnimatorLayer(Animator animator, GraphLayer layer, int index)
    {
        this.animator = animator;
        Layer = layer;
        Index = index;
        Weight = layer.Weight;
        Current = layer.States[0];
        head.Begin(Current.Clip);
        IsChanging = IsNew = true;
    }

    public GraphLayer Layer { get; }
    public int Index { get; }

    public float Weight
    {
        get => weight;
        set
        {
            // what was unseen so far shows where it has got to
            if (weight <= 0) posed = false;
            weight = value;
        }
    }

    public GraphState Current { get; private set; }

    /// <summary>The current state has yet to be told of.</summary>
    public bool IsChanging { get; private set; }

    /// <summary>Still in the state that it began with, which nobody has been told of.</summary>
    public bool IsNew { get; private set; }

    public bool AtEnd => loopEnded || !head.Loops && head.AtEnd;

    public StateInfo Info => new(Current.Name, Layer.Name, Current.Tag, head.Progress,
        Current.Length, Current.Speed, animator.Speed, head.Loops);

    /// <param name="start">In parts of the clip.</param>
    public void Enter(GraphState state, float start)
    {
        if (!IsChanging) left = Info;
        Current = state;
        head.Begin(state.Clip, start);
        IsChanging = true;
        IsNew = false;
        loopEnded = false;
        posed = false;
    }

    /// <summary>Goes on, calling the events on the way; one that halts the animator halts it there.</summary>
    public void Advance(float seconds)
    {
        // what begins in this frame begins with its first moment; what is over leaves its objects to others
        if (IsChanging || seconds <= 0 || head.IsOver) return;
        seconds *= Current.Speed;
        while (true)
        {
            switch (head.Advance(ref seconds, out var due))
            {
                case Playhead.Stop.Event:
                    if (!Tell(due!)) return;
                    continue;
                case Playhead.Stop.End when head.Loops:
                    loopEnded = true;
                    // a link may lead away from here; the next loop is only begun when none does
                    if (animator.FindLink(this) != null) break;
                    loopEnded = false;
                    head.BeginLoop();
                    continue;
            }
            Pose();
            return;
        }
    }

    /// <summary>Tells of the state that was left, then of the new one, then of what happens in its first moment.</summary>
    public void Report()
    {
        if (IsChanging && TellExit()) TellEntry();
    }

    /// <summary>False when nothing plays any more.</summary>
    bool TellExit()
    {
        if (told is not { } old) return true;
        told = null;
        foreach (var behaviour in old.Behaviours) Tell(() => behaviour.OnStateExit(animator, left, Index));
        animator.Exited.Invoke(left, animator);
        return animator.Plays(this);
    }

    /// <summary>Of the current state: who heard of the exit may have played yet another.</summary>
    void TellEntry()
    {
        var entered = told = Current;
        IsChanging = IsNew = false;
        Pose();
        var info = Info;
        foreach (var behaviour in entered.Behaviours) Tell(() => behaviour.OnStateEnter(animator, info, Index));
        animator.Entered.Invoke(info, animator);
        if (!animator.Plays(this) || IsChanging || animator.Speed <= 0) return;
        var no = 0f;
        while (head.Advance(ref no, out var due) == Playhead.Stop.Event && Tell(due!)) { }
    }

    public void ShowBegun()
    {
        if (!posed) Pose();
    }

    /// <summary>False when whoever heard of the event has changed what plays.</summary>
    bool Tell(ClipEvent due)
    {
        if (weight <= 0) return true;
        // it's heard with the object as it is at that moment, also if it stops there
        Pose();
        foreach (var component in animator.Node.Components.ToArray())
            if (component.IsAlive() && animator.Node.ActiveInTree) due.Tell(component);
        return animator.Plays(this) && !IsChanging && animator.Speed > 0;
    }

    void Pose()
    {
        posed = true;
        if (weight > 0 && Current.Clip is { } clip) animator.Clips!.Show(clip, head.Time);
    }

    void Tell(Action call)
    {
        try { call(); }
        catch (Exception exception) { Log.Error(animator.Path, exception); }
    }
}
