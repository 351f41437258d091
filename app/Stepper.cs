using System.Diagnostics;
using Engine;

namespace App;

/// <summary>Steps a world on a clock of its own, which runs ahead while nothing outside is awaited.</summary>
sealed class Stepper(World world, SteppedTime time)
{
    public void Frame()
    {
        var length = TimeSpan.FromSeconds(1.0 / world.FrameRate);
        if (world.Outside.IsAwaited)
        {
            var begun = Stopwatch.GetTimestamp();
            world.Outside.WaitUntilQuiet(length);
            length = Stopwatch.GetElapsedTime(begun);
        }
        time.Advance(length);
        world.Step((float)length.TotalSeconds);
    }

    public void Play(Func<bool> until)
    {
        while (!until()) Frame();
    }
}
