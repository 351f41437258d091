namespace Engine;

/// <summary>
/// When a window's next frame is due: at the world's rate, but sooner when something has come that the game waited for. Opening a
/// screen is a chain of a dozen answers, each a few milliseconds away, and each would otherwise lie until the next frame.
/// </summary>
sealed class Pace(World world)
{
    // an answer is handed on from routine to routine for some frames, before the next request leaves
    const int HurriedFrames = 3;
    const double HurriedFrame = 1 / 120.0, SecondsBetweenLooks = 0.002;

    double begun = world.RealNow, regular = world.RealNow;
    long ended;
    int hurried;

    /// <summary>The seconds to wait before asking again; none when the frame is due.</summary>
    public double Wait
    {
        get
        {
            // in this order, or an errand could end unnoticed between the two
            var (isAwaited, hasCome) = (world.Outside.IsAwaited, world.Outside.Ended != ended);
            if (hurried > 0 || hasCome) return Math.Min(regular, begun + HurriedFrame) - world.RealNow;
            return Math.Min(regular - world.RealNow, isAwaited ? SecondsBetweenLooks : double.MaxValue);
        }
    }

    /// <summary>A frame begins.</summary>
    /// <returns>The seconds since the last one did.</returns>
    public double Begin()
    {
        var (now, before, endedBefore) = (world.RealNow, begun, ended);
        (begun, ended) = (now, world.Outside.Ended);
        hurried = ended != endedBefore ? HurriedFrames - 1 : Math.Max(0, hurried - 1);
        // a frame that is a little late doesn't delay all that follow
        regular = Math.Max(Math.Min(regular, now) + 1.0 / world.FrameRate, now);
        return now - before;
    }
}
