using System.Diagnostics;

namespace Bench;

/// <summary>Is told in every frame whether something holds, and times the first stretch in which it does.</summary>
sealed class FrameSpan
{
    long begun, ended;

    /// <summary>In milliseconds.</summary>
    public double First => ended == 0 ? double.NaN : Stopwatch.GetElapsedTime(begun, ended).TotalMilliseconds;

    public void Watch(bool holds)
    {
        if (holds && begun == 0) begun = Stopwatch.GetTimestamp();
        if (!holds && begun != 0 && ended == 0) ended = Stopwatch.GetTimestamp();
    }
}
