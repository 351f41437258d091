using System.Diagnostics;
using Engine;
using SkiaSharp;

namespace Bench;

/// <summary>Plays at sixty frames a second.</summary>
sealed class Run60(World world)
{
    readonly SKBitmap screen = new(750, 1334);

    public World World => world;

    public void For(float seconds)
    {
        var end = world.Now + seconds;
        Until(() => world.Now >= end);
    }

    public void Until(Func<bool> done)
    {
        using var canvas = new SKCanvas(screen);
        while (!done())
        {
            var begun = Stopwatch.GetTimestamp();
            world.Step(1 / 60f);
            // only so that pictures are made and kept as in the game: a window draws with the graphics card
            if (world.Frame % 8 == 0) world.DrawTo(canvas, 750, 1334);
            SpinWait.SpinUntil(() => Stopwatch.GetElapsedTime(begun).TotalMilliseconds >= 16);
        }
    }
}
