using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Runs a world in a real window, as fast as it goes, and says what a frame takes from the step to the picture.</summary>
sealed class FrameTimes : Component
{
    /// <summary>That of the programs which it is compared with.</summary>
    static readonly Vector2 usual = new(1280, 720);

    const int WarmUp = 30;

    readonly List<double> times = [];
    GameWindow window = null!;
    int wanted;
    long last;

    /// <summary>Counts the measured frames.</summary>
    public int Count => times.Count;

    /// <param name="fill">Puts objects into the scene, whose camera shows 100 pixels for a unit.</param>
    /// <returns>The mean frame, in milliseconds.</returns>
    public static double Measure(string what, ISceneFiles files, Action<Scene, FrameTimes> fill, int frames = 200, Vector2? screen = null)
    {
        var size = screen ?? usual;
        using var window = new GameWindow("bench", size);
        using var world = new World(files, new SdlDevice(window, System.IO.Path.Combine(System.IO.Path.GetTempPath(), "kodama-bench")));
        world.FrameRate = 1_000_000;
        var scene = world.NewScene("Bench");
        var eye = scene.Add("Camera").Add<Camera>();
        (eye.Mask, eye.Size) = (uint.MaxValue, size.Y / 2 / Sprite.UnitsPerWorldUnit);
        var times = new FrameTimes { window = window, wanted = WarmUp + frames };
        scene.Add("Times").Add(times);
        fill(scene, times);
        window.Run(world);

        var counted = times.times.Skip(WarmUp).Order().ToList();
        var (median, mean) = (counted[counted.Count / 2], counted.Average());
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"ours: {what}, {median:F2} ms a frame (median of {counted.Count}, mean {mean:F2})"));
        return mean;
    }

    protected internal override void OnFrame()
    {
        var now = Stopwatch.GetTimestamp();
        if (last != 0) times.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
        last = now;
        if (times.Count == wanted) window.Close();
    }
}
