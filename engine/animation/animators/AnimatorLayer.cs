namespace Engine;

/// <summary>One layer of one animator: its state, how far that has got, and what of it has been told.</summary>
sealed class AnimatorLayer
{
    readonly Animator animator;

    // seconds since the start of the state; a loop begins anew at loopStart
    float time;
    float loopStart;
    float weight;
    int nextEvent;
    bool loopEnded;
    bool posed;

    // whose entry was told last; nothing between an exit and the next entry
    GraphState? told;
    StateInfo left;

    public AnimatorLayer(Animator animator, GraphLayer layer, int index)
    {
        (this.animator, Layer, Index, Weight) = (animator, layer, index, layer.Weight);
        Current = layer.States[0];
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

    bool Loops => Current.Clip is { Loop: true, Length: > 0 };

    /// <summary>Nothing more to come: from here on, others may change what the clip has changed.</summary>
    bool IsOver => !Loops && time >= Current.Length && nextEvent >= (Current.Clip?.Events.Count ?? 0);

    public bool AtEnd => loopEnded || !Loops && time >= Current.Length;

    public StateInfo Info => new(Current.Name, Layer.Name, Current.Tag, Current.Length > 0 ? time / Current.Length : 1,
        Current.Length, Current.Speed, animator.Speed, Loops);

    /// <param name="start">In parts of the clip.</param>
    public void Enter(GraphState state, float start)
    {
        if (!IsChanging) left = Info;
        Current = state;
        time = MathF.Max(start, 0) * state.Length;
        loopStart = Loops ? MathF.Floor(start) * state.Length : 0;
        nextEvent = state.Clip?.FirstEvent(time - loopStart) ?? 0;
        (IsChanging, IsNew, loopEnded, posed) = (true, false, false, false);
    }

    /// <summary>Goes on, calling the events on the way; one that halts the animator halts it there.</summary>
    public void Advance(float seconds)
    {
        // what begins in this frame begins with its first moment
        if (IsChanging || seconds <= 0 || IsOver) return;
        var goal = time + seconds * Current.Speed;
        while (true)
        {
            var end = loopStart + Current.Length;
            if (!Reach(MathF.Min(goal, end))) return;
            if (!Loops || goal < end) break;
            loopEnded = true;
            // a link may lead away from here; the next loop is only begun when none does
            if (animator.FindLink(this) != null) break;
            (loopEnded, loopStart, nextEvent) = (false, end, 0);
        }
        Pose();
    }

    /// <summary>Tells of the state that was left, then of the new one, then of what happens in its first moment.</summary>
    public void Report()
    {
        if (!IsChanging) return;
        if (told is { } old)
        {
            told = null;
            foreach (var behaviour in old.Behaviours) Tell(() => behaviour.OnStateExit(animator, left, Index));
            animator.Exited.Invoke(left, animator);
            if (!animator.Plays(this)) return;
        }

        // who heard of the exit may have played yet another
        var entered = told = Current;
        IsChanging = IsNew = false;
        Pose();
        var info = Info;
        foreach (var behaviour in entered.Behaviours) Tell(() => behaviour.OnStateEnter(animator, info, Index));
        animator.Entered.Invoke(info, animator);
        if (animator.Plays(this) && !IsChanging && animator.Speed > 0) Reach(time);
    }

    public void ShowBegun()
    {
        if (!posed) Pose();
    }

    /// <summary>Goes to a time within the loop. False when an event on the way changed what plays.</summary>
    bool Reach(float to)
    {
        if (Current.Clip is not { } clip)
        {
            time = to;
            return true;
        }
        while (nextEvent < clip.Events.Count && loopStart + clip.Events[nextEvent].At <= to)
        {
            var due = clip.Events[nextEvent++];
            time = loopStart + due.At;
            if (weight <= 0) continue;
            // whoever hears of it sees the object as it is at that moment, also if it stops there
            Pose();
            foreach (var component in animator.Node.Components.ToArray())
                if (component.IsAlive() && animator.Node.ActiveInTree) due.Tell(component);
            if (!animator.Plays(this) || IsChanging || animator.Speed <= 0) return false;
        }
        time = to;
        return true;
    }

    void Pose()
    {
        posed = true;
        if (weight <= 0 || Current.Clip is not { } clip) return;
        foreach (var track in animator.Tracks(clip)) track.Apply(time - loopStart);
    }

    void Tell(Action call)
    {
        try { call(); }
        catch (Exception exception) { Log.Error(animator.Path, exception); }
    }
}
