namespace Engine;

/// <summary>
/// What a routine may yield to be resumed later. Tested when the wait begins, then once a frame.
/// Yielding nothing waits for the next frame; yielding another routine's steps runs them first.
/// </summary>
public interface IWait
{
    bool Waiting { get; }
}

public static class Wait
{
    /// <summary>Until the first frame at or after so many seconds of game time, at the earliest the next one.</summary>
    public static IWait Seconds(float seconds) => new ForSeconds(World.Current, seconds);

    /// <summary>
    /// Until the condition holds, at the earliest the next frame: what follows a wait never runs inside the call that
    /// started the routine, however soon the answer was there.
    /// </summary>
    public static IWait Until(Func<bool> condition)
    {
        var (world, begun) = (World.Current, World.Current.Frame);
        return new ForCondition(() => world.Frame != begun && condition());
    }

    /// <summary>Until a job on other threads has ended, well or badly: look at the task afterwards.</summary>
    public static IWait For(Task task) => new ForCondition(() => task.IsCompleted);

    /// <summary>Until everything else in this frame is done, its drawing included.</summary>
    public static readonly IWait EndOfFrame = new ForEndOfFrame();

    sealed class ForSeconds(World world, float seconds) : IWait
    {
        readonly double end = world.Now + seconds;
        readonly long begun = world.Frame;

        // a hair's breadth, because frame times that add up to a second rarely do so exactly
        public bool Waiting => world.Frame == begun || world.Now < end - 1e-6;
    }

    sealed class ForCondition(Func<bool> condition) : IWait
    {
        public bool Waiting => !condition();
    }

    internal sealed class ForEndOfFrame : IWait
    {
        public bool Waiting => true;
    }
}
