/*
 * Makes three measurements in a fixed order. The first run plays the rest steps with a RestWatch
 * in the lasting scene, which counts pictures and written files while nothing happens.
 * StartServices then times the device services in a bare world, and the last run plays the steps
 * that drag a gauge.
 */
using System.Diagnostics;
using App;
using Duzoru.Config;
using Duzoru.Manager.Common;
using Duzoru.View.OtherMenu;
using Engine;
using Zephan;

namespace Bench;

/// <summary>What the device's services add to a start, that they keep still at rest, and what dragging a gauge costs.</summary>
static class SettingsBench
{
    /// <summary>By then the journal has written the start's lines.</summary>
    const float Settled = 7, Watched = 5;

    const int Reminders = 3;

    public static async Task<int> Run()
    {
        var rested = await WindowRun.Play(Options.Read(["--at", Moment.Write(Moment.Usual), "--steps", "bench/steps/settings-rest.steps"]),
            static (world, window) => world.Lasting.Add("Watch").Add(new RestWatch(window)));
        TownBench.Tell("all services at a start", StartServices(), allowed: 20);
        var dragged = await ScreenBench.Run(["bench/steps/settings.steps"]);
        Console.WriteLine("dragging a gauge: allowed 3 yardsticks");
        // The larger code is returned, so a failed first run isn't hidden by a second that ends
        // with 0.
        return Math.Max(rested, dragged);
    }

    /// <summary>On an empty folder, where they have the most to write. The run before has compiled them.</summary>
    static double StartServices()
    {
        var folder = Directory.CreateTempSubdirectory("kodama-bench");
        try
        {
            RunningGame.Begin();
            using var world = new World(new NoScenes(), new QuietDevice(folder.FullName));
            // The clock starts after the world is built, so the services alone are timed.
            var begun = Stopwatch.GetTimestamp();
            AppConfig.StartDeviceServices();
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }
        finally { folder.Delete(recursive: true); }
    }

    sealed class RestWatch(GameWindow window) : Component
    {
        protected internal override void OnStarted() => Run(Steps());

        System.Collections.IEnumerator Steps()
        {
            // Both have to exist: the view shows that the menu is reached, and the manager is
            // needed for the reminders.
            yield return Wait.Until(() => World.Find<OtherMenuView>() != null && World.Find<LocalPushManager>() != null);
            var reminders = LocalPushManager.Instance!.LocalNotificationManagerInstance;
            // Ids 0, 1 and 2 keep the reminders apart, and the latest time an int can hold keeps
            // them waiting throughout the watch.
            for (var nth = 0; nth < Reminders; nth++)
                reminders.SetLocalNotification(new() { localNotifications = [new() { id = $"{nth}", time = int.MaxValue }] });
            yield return Wait.Seconds(Settled);
            // The list is a snapshot taken at once, to be compared with a second one five seconds
            // later.
            var (pictures, files) = (window.Pictures, Files());
            yield return Wait.Seconds(Watched);
            // Except compares path and time of writing together, so a file that was rewritten
            // counts just like a new one. Deleted files don't count.
            Console.WriteLine($"the other menu at rest for {Watched} s, {Reminders} reminders waiting: "
                + $"{window.Pictures - pictures} pictures drawn (allowed 0), {Files().Except(files).Count()} files written (allowed 0)");
        }

        /// <summary>The client's; the server keeps its own beside them.</summary>
        List<(string Path, DateTime Written)> Files() =>
        [
            .. Directory.EnumerateFiles(World.Device.DataFolder, "*", SearchOption.AllDirectories)
                .Where(static path => !path.Contains("/server/", StringComparison.Ordinal))
                .Select(static path => (path, File.GetLastWriteTimeUtc(path))),
        ];
    }
}
