/*
 * Checks what the device services keep between two runs of the game: crash reports, the analytics
 * journal, planned reminders and the choice to sign out. Each test plays a restart by disposing
 * one GameWorld and making another on the same temporary folder, so whatever the second one knows
 * has come from files. Frames are run in between because the services do their work in the game
 * loop.
 */
using System.Collections;
using LumoCommon.Util;
using Zephan;
using Zephan.Analytics;
using Zephan.Attribution;
using Zephan.CrashReport;
using Zephan.LocalNotification;
using Zephan.Services;
using Zephan.Social;

namespace Tests;

public sealed class DeviceServiceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("device-").FullName;

    /// <summary>
    /// Runs after the test's worlds are disposed, so none of them still uses the folder.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_a_task_throws_is_one_report_after_the_next_start_and_keeps_no_secret()
    {
        using (var game = new GameWorld(folder))
        {
            // The iterator yields once before it throws, hence the frames that follow. Three equal
            // failures leave a single waiting report, which the next start moves to the reports
            // folder.
            for (var again = 0; again < 3; again++) ZephanCoroutine.Process(Throwing());
            game.Frames(2);
            Assert.Single(new CrashFiles(folder).Waiting);
        }
        using var next = new GameWorld(folder);
        next.Frames(3);
        Assert.Empty(new CrashFiles(folder).Waiting);
        var report = File.ReadAllText(Assert.Single(Directory.GetFiles(DeviceFiles.PathOf(ZephanCrashReporter.Reports))));
        Assert.Contains("ManagedException", report);
        Assert.Contains("out of tune", report);
        Assert.DoesNotContain("hunter", report);

        static IEnumerator Throwing()
        {
            yield return null;
            throw new InvalidOperationException("out of tune with password=hunter2");
        }
    }

    [Fact]
    public void The_journal_counts_the_install_once_and_is_written_only_when_something_waits()
    {
        for (var start = 0; start < 2; start++)
        {
            using var game = new GameWorld(folder);
            ZephanAnalytics.Instance.Tracker!.LogScreen("ShopTop");
            ZephanAttribution.TrackRevenue("abc123", 480, "JPY");
            game.Frames(60);
        }
        var path = Path.Combine(folder, "device", Journal.Name);
        // Drops the first 20 characters of each line, so that entries of both starts can be
        // compared by their text.
        var lines = File.ReadAllLines(path).Select(static line => line[20..]).ToList();
        Assert.Single(lines, "install");
        Assert.All(["session", "screen ShopTop", "event abc123 revenue 480 JPY"], hit => Assert.Equal(2, lines.Count(line => line == hit)));

        using var resting = new GameWorld(folder);
        // Lets the entries of this start be written first. With nothing waiting afterwards, the
        // deleted file must not come back.
        resting.Frames(60);
        File.Delete(path);
        resting.Frames(200);
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void Reminders_outlast_a_restart_unless_their_time_has_passed()
    {
        var noon = new DateTimeOffset(2030, 1, 16, 12, 0, 0, TimeSpan.Zero);
        using (Start(noon))
        {
            // Of these 73 one is past, and of the 72 others only 64 are kept. The first in line is
            // "soon", whose missing body has become a space.
            LocalNotificationInfo[] coming = [In("past", -1), In("soon", 10), In("later", 60), .. Enumerable.Range(0, 70).Select(Far)];
            LocalNotificationManager.Instance.SetLocalNotification(new() { localNotifications = [.. coming] });
            Assert.Equal(64, NotificationPlugin.Instance.Waiting.Count);
            Assert.Equal(("soon", " "), (NotificationPlugin.Instance.Waiting[0].id, NotificationPlugin.Instance.Waiting[0].body));
        }
        // Half an hour on, "soon" at 10 minutes has passed, so "later" at 60 leads.
        using (Start(noon.AddMinutes(30))) Assert.Equal("later", NotificationPlugin.Instance.Waiting[0].id);

        LocalNotificationInfo Far(int number) => In($"far {number}", 100 + number);
        LocalNotificationInfo In(string id, int minutes) => new() { id = id, time = noon.AddMinutes(minutes).ToUnixTimeSeconds() };

        GameWorld Start(DateTimeOffset at)
        {
            var game = new GameWorld(folder);
            DeviceClock.Source = new Engine.SteppedTime(at);
            DefaultContainer.Bind<ILocalNotificationConfig>(new LocalNotificationConfigDefault());
            // Reading Instance creates the manager, and this comes last so that it finds the clock
            // and the config in place. After the restart nothing else in the test would wake it.
            _ = LocalNotificationManager.Instance;
            return game;
        }
    }

    [Fact]
    public void Who_has_signed_out_is_not_signed_in_silently()
    {
        using (var game = new GameWorld(folder))
        {
            game.Frames(2);
            Assert.True(ZephanSocial.IsSignedIn);
            GameServices.Instance.SignOut();
        }
        using var next = new GameWorld(folder);
        next.Frames(2);
        // Starts as null to tell a callback that never came from one that reported false.
        bool? reported = null;
        ZephanSocial.ReportScore("combo", 5, result => reported = result);
        Assert.Equal((false, false), (ZephanSocial.IsSignedIn, reported));
    }
}
