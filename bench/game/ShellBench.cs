/*
 * Drives a world by code, without a window, and measures scene changes and popups in it. Run first
 * enters each scene of the way once, then repeats the walk and the popups with figures that start
 * afresh. Everything that waits goes through Until, which steps the world and adds the real time
 * of each step to the shared list of frames, so that list must be cleared before a measured part
 * and read before the next clearing.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.Json;
using App;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;
using SkiaSharp;

namespace Bench;

/// <summary>Walks through scenes and opens popups, and tells how long the player waits and what stays in memory.</summary>
static class ShellBench
{
    /// <summary>
    /// Game time given to one step. The waits for scenes are counted in it, while the cost of a
    /// step is real time.
    /// </summary>
    const float Frame = 1 / 30f;
    const int Scenes = 100, Popups = 200;

    static readonly string[] way = ["CardMenu", "DeckTop", "QuestMenuTop", "AppMenu", "OtherMenu"];

    public static void Run()
    {
        // Set before the configuration is initialized below.
        AppConfig.KeysFile = Keys();
        using var world = new World(GameContent.Open(), new QuietDevice(Directory.CreateTempSubdirectory("kodama-bench-").FullName));
        using var canvas = new SKCanvas(new SKBitmap(750, 1334));
        AppConfig.Initialize();
        world.Load(way[0]);
        var frames = new List<double>();
        Until(() => BaseController.IsLoadCommonScene);
        // This round loads what later visits share, so it stays out of the figures. It ends in the
        // last scene of the way, so the measured walk, which begins with the first, changes scene
        // each time.
        foreach (var scene in way) Enter(scene);

        var before = Memory();
        frames.Clear();
        // ToList makes the walk happen here, once; a lazy query would walk again whenever it was
        // read. Sorted, entry 50 of the 100 serves as the median.
        var waits = Enumerable.Range(0, Scenes).Select(i => Enter(way[i % way.Length])).Order().ToList();
        Tell($"shell: {Scenes} scenes, {waits[Scenes / 2]:F2} s of game time until each can be used; {Steps()}");
        frames.Clear();
        for (var i = 0; i < Popups; i++) OpenAndClose();
        Tell($"shell: {Popups} popups; {Steps()}");
        Tell($"shell: memory {before:F1} MB before, {Memory():F1} MB after");

        // the very slowest belongs to whoever else used the machine
        double Step(int percent) => frames.Order().ElementAt(frames.Count * percent / 100);
        // Both figures are picked from the sorted steps: of 250, the 50th percentile is entry 125
        // and the 99th entry 247, which leaves the two slowest out. At least one step must have
        // been recorded.
        string Steps() => string.Create(CultureInfo.InvariantCulture, $"a step takes {Step(50):F2} ms, at most {Step(99):F1} ms");

        double Enter(string scene)
        {
            var begun = world.Now;
            BaseController.Instance!.OnTransitionSceneStart(scene);
            // The name alone isn't enough: the scene counts as usable only when the loading mask
            // has gone too.
            Until(() => BaseController.Instance?.Scene?.Name == scene && !EventMask.Instance!.IsLoading());
            return world.Now - begun;
        }

        void OpenAndClose()
        {
            // The callbacks set these flags while Until steps the world, so hiding begins only
            // after the popup has reported that it is shown.
            var (shown, hidden) = (false, false);
            BaseController.Instance!.OnShowConfirmPopup("?", null, null, () => shown = true);
            Until(() => shown);
            BaseController.Instance.OnHideTopPopup(() => hidden = true);
            Until(() => hidden);
        }

        void Until(Func<bool> done)
        {
            while (!done())
            {
                var begun = Stopwatch.GetTimestamp();
                world.Step(Frame);
                frames.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
                // a window draws with the graphics card: this is only so that pictures are made and kept as in the game
                if (world.Frame % 8 == 0) world.DrawTo(canvas, 750, 1334);
            }
        }
    }

    /// <summary>
    /// The second collection takes what the finalizers of the first have let go. The figure is the
    /// private memory of the whole process, native pictures included, in millions of bytes.
    /// </summary>
    static double Memory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        using var process = Process.GetCurrentProcess();
        return process.PrivateMemorySize64 / 1e6;
    }

    /// <summary>No server is asked, but the configuration wants to know how it would be.</summary>
    static string Keys()
    {
        var file = Path.GetTempFileName();
        var keys = new DeploymentKeys("hash", "salt", "payload", "pay", "payment", "mod", "moderation");
        File.WriteAllText(file, JsonSerializer.Serialize(keys, JsonSerializerOptions.Web));
        return file;
    }

    static void Tell(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
