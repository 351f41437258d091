/*
 * Starts the game on an empty data folder, steps it to the card menu and takes two measurements in
 * the same world. One loads the same large card twenty times, and Visit goes back and forth
 * between the gallery and the menu. Both lean on Free, which collects garbage so that leftovers
 * don't blur the result.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using App;
using Duzoru.AssetBundle.Card;
using Duzoru.Controller.Common;
using Duzoru.Data.Mst;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Bench;

/// <summary>
/// Pictures that come from the server: waits for one that was drawn before, and visits an album of all kinds again and again.
/// </summary>
static class AlbumBench
{
    const int Visits = 20;

    public static async Task Run()
    {
        var data = Directory.CreateTempSubdirectory("kodama-bench-").FullName;
        await using (var game = new GameStart(data, TimeProvider.System, Options.Read(["--skip-tutorial"])))
        {
            using var world = new World(GameContent.Open(), new QuietDevice(data));
            var run = new Run60(world);
            game.Enter(world, "CardMenu");
            run.Until(() => BaseController.Instance?.Scene?.Name == "CardMenu" && BaseController.IsLoadCommonScene);
            One(run);
            Visit(run);
        }
        // Deleted after the block, when the world and the game that use the folder have been
        // disposed.
        Directory.Delete(data, recursive: true);
    }

    static void One(Run60 run)
    {
        var card = Rdb.Instance.GetDataSync<CardMstRecord>()[0];
        var times = new List<double>();
        for (var i = 0; i < 20; i++)
        {
            run.For(0.1f);
            // Clears away what the last load left, so that the card has to be fetched again and
            // isn't still in memory.
            Free();
            times.Add(Load(run, card));
        }
        Tell($"album: a large card that was drawn before is here after {times.Order().ElementAt(10):F0} ms");
    }

    /// <summary>Apart, so that nothing of the last card is still at hand when the next one is asked for.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static double Load(Run60 run, CardMstRecord card)
    {
        var (begun, here) = (Stopwatch.GetTimestamp(), false);
        // The callback sets the flag while the world is being stepped below; without those steps
        // the coroutine wouldn't get on.
        ZephanCoroutine.Process(CardAssetLoader.Instance.LoadCardLSprite(card, _ => here = true));
        // drawing without a graphics card would take longer than the picture
        while (!here)
        {
            Thread.Yield();
            run.World.Step(0.001f);
        }
        return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
    }

    static void Visit(Run60 run)
    {
        var (memory, objects) = (new List<double>(), 0L);
        for (var i = 0; i < Visits; i++)
        {
            Enter("PictureGallery");
            run.For(2);
            Enter("CardMenu");
            run.For(1);
            memory.Add(Free());
            // The second visit is the baseline, as the first also pays for what is loaded once.
            if (i == 1) objects = GC.GetTotalMemory(true);
        }
        // Index 9 is the tenth visit, so Visits can't go below 10.
        Tell($"album: memory after visits 2, 10 and {Visits}: {memory[1]:F0}, {memory[9]:F0} and {memory[^1]:F0} MB");
        Tell($"album: objects hold {GC.GetTotalMemory(true) / 1e6:F0} MB of it, after visit 2 {objects / 1e6:F0} MB");

        void Enter(string scene)
        {
            BaseController.Instance!.OnTransitionSceneStart(scene);
            // The scene before must be gone as well, or its pictures would still count in the
            // memory.
            bool IsAlone() => run.World.Scenes.Count(each => each != run.World.Lasting) == 1;
            run.Until(() => BaseController.Instance?.Scene?.Name == scene && IsAlone());
        }
    }

    static double Free()
    {
        // Finalizers can let go of further objects, which the next collection then picks up.
        for (var i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        using var process = Process.GetCurrentProcess();
        return process.WorkingSet64 / 1e6;
    }

    static void Tell(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
