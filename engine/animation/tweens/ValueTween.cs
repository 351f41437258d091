namespace Engine;

/// <summary>A tween from one value to another.</summary>
public abstract class Tween<T> : Tween where T : struct
{
    readonly Mix<T> mix;
    T from, to, end;
    float length;
    bool fromKnown, relative, whole;

    private protected Tween(Mix<T> mix, T to, float seconds) => (this.mix, this.to, length) = (mix, to, seconds);

    internal sealed override float Length => length;

    /// <summary>In place of its ease: a swing around the start.</summary>
    internal Punch? Punch;

    protected abstract T Read();
    protected abstract void Write(T value);

    /// <summary>The goal counts from the value at the start.</summary>
    public Tween<T> Relative()
    {
        relative = true;
        return this;
    }

    /// <summary>Every step is rounded to whole units.</summary>
    public Tween<T> Whole()
    {
        whole = true;
        return this;
    }

    /// <summary>Another way for the next play: follow it with <see cref="Tween.Restart"/>.</summary>
    public void Change(T from, T to, float seconds)
    {
        this.from = from;
        this.to = to;
        length = seconds;
        fromKnown = true;
        end = relative ? mix.Add(from, to) : to;
    }

    protected sealed override void Begin()
    {
        if (!fromKnown) Change(Read(), to, length);
    }

    protected sealed override void ShowStart()
    {
        if (fromKnown) Write(from);
    }

    protected sealed override void Show(int loop, float seconds)
    {
        var time = length > 0 ? seconds / length : 1;
        if (LoopType == LoopType.BackAndForth && loop % 2 == 1) time = 1 - time;
        var part = Punch?.At(time, Ease) ?? Eases.At(Ease, time);
        if (LoopType == LoopType.Incremental) part += loop;
        var value = mix.At(from, end, part);
        Write(whole ? mix.Whole(value) : value);
    }
}

/// <summary>
/// A tween of something that belongs to somebody. Its owner is handed in, so that the two calls need no memory of their own.
/// </summary>
sealed class OwnedTween<TOwner, T>(TOwner owner, Func<TOwner, T> read, Action<TOwner, T> write, Mix<T> mix, T to, float seconds)
    : Tween<T>(mix, to, seconds) where T : struct
{
    protected override T Read() => read(owner);
    protected override void Write(T value) => write(owner, value);
}
