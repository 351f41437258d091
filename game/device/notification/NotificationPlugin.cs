using System.Text.Json;
using LumoCommon.Util;
using Zephan.Services;

namespace Zephan.LocalNotification;

/// <summary>
/// The reminders of this machine. They outlast a restart, but ring only while the game runs: what is past when it is set,
/// or has passed while the game was closed, is dropped.
/// </summary>
public sealed class NotificationPlugin : RootSingleton<NotificationPlugin>
{
    const string FileName = "reminders.json";

    List<LocalNotificationInfo> waiting = [];
    int upperLimit;

    /// <summary>The earliest first.</summary>
    public IReadOnlyList<LocalNotificationInfo> Waiting => waiting;

    /// <summary>Whether one that is due comes at a bad moment. It rings later.</summary>
    public Predicate<LocalNotificationInfo> Disturbs { get; set; } = static _ => false;

    /// <summary>Whether what one tells of is over. The machine may have slept through it.</summary>
    public Predicate<LocalNotificationInfo> IsOver { get; set; } = static _ => false;

    static long Now => new DateTimeOffset(DeviceClock.UtcNow).ToUnixTimeSeconds();

    public void init(int limit)
    {
        upperLimit = limit;
        waiting = Sorted(DeviceFiles.Read<List<LocalNotificationInfo>>(FileName));
    }

    public void setLocalNotification(string json)
    {
        var coming = JsonSerializer.Deserialize<LocalNotificationData>(json)!.localNotifications;
        waiting = Sorted(coming.UnionBy(waiting, static info => info.id));
        DeviceFiles.Write(FileName, waiting);
    }

    public void removeLocalNotification(string id) => Remove(info => info.id == id);
    public void removeAllLocalNotifications() => Remove(static _ => true);

    protected override void OnFrame()
    {
        if (waiting is not [var first, ..] || first.time > Now) return;
        Remove(info => info.time <= Now && IsOver(info));
        if (waiting.Find(info => info.time <= Now && !Disturbs(info)) is not { } next) return;
        Remove(info => info == next);
        DeviceBanner.Instance?.Show(next.title ?? "", next.body ?? "");
        World.Device.Notify(next.title ?? "", next.body ?? "");
    }

    List<LocalNotificationInfo> Sorted(IEnumerable<LocalNotificationInfo?> all) =>
        [.. all.OfType<LocalNotificationInfo>().Where(static info => info.time > Now).OrderBy(static info => info.time).Take(upperLimit)];

    void Remove(Predicate<LocalNotificationInfo> which)
    {
        if (waiting.RemoveAll(which) > 0) DeviceFiles.Write(FileName, waiting);
    }
}
