namespace Engine;

/// <summary>
/// Tweens, pauses and calls one after another or side by side, played as one tween. Like a single tween it ends
/// silently when all that it changes is gone.
/// </summary>
public sealed class Sequence : Tween
{
    readonly record struct Part(float Start, Tween Tween)
    {
        public float End => Start + Tween.Total;
    }

    // in the order of their starts
    readonly List<Part> parts = [];
    float length;
    float lastStart;
    int loop;

    internal override float Length => length;

    /// <summary>Begins when all so far has ended.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Begins together with what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>Begins so many seconds after the start of the sequence.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        tween.Adopted = true;
        var part = new Part(at, tween);
        var after = parts.FindLastIndex(other => other.Start <= at);
        parts.Insert(after + 1, part);
        (lastStart, length) = (at, MathF.Max(length, part.End));
        return this;
    }

    public Sequence Wait(float seconds)
    {
        (lastStart, length) = (length, length + seconds);
        return this;
    }

    public Sequence Call(Action action) => Append(new Moment().OnComplete(action));

    internal override bool HasTarget => base.HasTarget || parts.Exists(static part => part.Tween.HasTarget);

    internal override bool Orphaned => base.Orphaned || AllTargeted(static (tween, _) => tween.Orphaned, this);

    internal override bool IsOn(object target) => base.IsOn(target) || AllTargeted(static (tween, target) => tween.IsOn(target), target);

    /// <summary>Where only some of its parts match, the others go on.</summary>
    internal override void Each(object target, Action<Tween> action)
    {
        if (IsOn(target)) action(this);
        else foreach (var part in parts) part.Tween.Each(target, action);
    }

    protected override void Begin() { }

    protected override void ShowStart() => Back(-1);

    protected override void Show(int loop, float seconds)
    {
        for (; this.loop < loop && !Ended; this.loop++)
        {
            Go(length);
            // on the way back the parts go from where they are
            if (!IsBack(this.loop + 1)) ResetParts();
        }
        Go(seconds);
    }

    internal override void Reset()
    {
        base.Reset();
        loop = 0;
        foreach (var part in parts) part.Tween.Reset();
    }

    void ResetParts()
    {
        foreach (var part in parts)
            if (!part.Tween.Stopped) part.Tween.Reset();
    }

    bool IsBack(int loop) => LoopType == LoopType.BackAndForth && loop % 2 == 1;

    void Go(float seconds)
    {
        if (IsBack(loop)) Back(length - seconds);
        else Forth(seconds);
    }

    void Forth(float seconds)
    {
        // by index, for a call may add parts
        for (var i = 0; i < parts.Count && parts[i].Start <= seconds && !Ended; i++)
        {
            // the difference of two sums may fall short of the end
            if (seconds >= parts[i].End) parts[i].Tween.Finish();
            else parts[i].Tween.MoveTo(seconds - parts[i].Start);
        }
    }

    void Back(float seconds)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            if (seconds < parts[i].End) parts[i].Tween.MoveBack(seconds - parts[i].Start);
    }

    bool AllTargeted<TArgument>(Func<Tween, TArgument, bool> holds, TArgument argument)
    {
        var any = false;
        foreach (var part in parts)
        {
            if (!part.Tween.HasTarget) continue;
            if (!holds(part.Tween, argument)) return false;
            any = true;
        }
        return any;
    }

    /// <summary>A point in time at which something is called.</summary>
    sealed class Moment : Tween
    {
        internal override float Length => 0;
        protected override void Begin() { }
        protected override void ShowStart() { }
        protected override void Show(int loop, float seconds) { }
    }
}
