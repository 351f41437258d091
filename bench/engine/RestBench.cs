/*
 * Counts the pictures drawn and the processor time used while 1,000 sprites stand still. Run
 * builds the scene and gives control to the window's loop. The coroutine in Watch lets the start
 * pass, takes its readings, waits, prints the differences and closes the window, which lets Run
 * return.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A screen on which nothing changes, though 1,000 objects have a step to run in each frame.</summary>
static class RestBench
{
    const int Objects = 1000, Seconds = 10;

    public static void Run()
    {
        using var window = new GameWindow("bench", new Vector2(750, 1334));
        using var world = new World(new NoScenes(), new SdlDevice(window, Path.Combine(Path.GetTempPath(), "kodama-bench")));
        var scene = world.NewScene("Bench");
        scene.Add("Camera").Add<Camera>();
        var picture = FrameBench.Sprites(64)[0];
        for (var i = 0; i < Objects; i++)
        {
            var node = scene.Add("Busy");
            node.Add<SpriteRenderer>().Sprite = picture;
            node.Add<Busy>();
        }
        scene.Add("Watch").Add(new Watch(window));
        window.Run(world);
    }

    sealed class Busy : Component
    {
        float waited;
        /// <summary>
        /// The sum goes to a field that nothing draws, so the step has work to do but leaves the
        /// picture as it is.
        /// </summary>
        protected internal override void OnFrame() => waited += World.Delta;
    }

    sealed class Watch(GameWindow window) : Component
    {
        /// <summary>
        /// The readings at the start of the measured time, which are later subtracted from those at
        /// its end.
        /// </summary>
        TimeSpan worked;
        int pictures;
        long frames;

        protected internal override void OnStarted() => Run(Steps());

        System.Collections.IEnumerator Steps()
        {
            // the first second belongs to the start and its compiler
            yield return Wait.Seconds(1);
            using var process = Process.GetCurrentProcess();
            (worked, pictures, frames) = (process.TotalProcessorTime, window.Pictures, World.Frame);
            yield return Wait.Seconds(Seconds);
            // A Process may keep figures it has already read; this drops them before the second
            // reading.
            process.Refresh();
            // The time of all threads together: 0.5 s of work within 10 s gives 5 %, and several
            // busy threads can pass 100 %.
            var share = (process.TotalProcessorTime - worked).TotalSeconds / Seconds;
            Console.WriteLine(string.Create(System.Globalization.CultureInfo.InvariantCulture,
                $"{Objects} objects at rest for {Seconds} s: {window.Pictures - pictures} pictures drawn, "
                + $"{share * 100:F1} % of one core, {World.Frame - frames} frames"));
            window.Close();
        }
    }
}
