/*
 * Forwards the game's calls to LocalNotificationAndroid; LocalNotificationDefault offers the same
 * methods without any effect. The manager initialises the back end while it is being created, so
 * the configuration with the upper limit has to be bound before the manager's Instance is first
 * asked for.
 */
namespace Zephan.LocalNotification;

/// <summary>Hands reminders to the back end of this platform.</summary>
public sealed class LocalNotificationManager : RootSingleton<LocalNotificationManager>
{
    public void SetLocalNotification(LocalNotificationData data) => LocalNotificationAndroid.SetLocalNotification(data);
    public void RemoveLocalNotification(string notificationId) => LocalNotificationAndroid.RemoveLocalNotification(notificationId);
    public void RemoveAllLocalNotifications() => LocalNotificationAndroid.RemoveAllLocalNotifications();

    protected override void OnCreated()
    {
        base.OnCreated();
        LocalNotificationAndroid.Init();
    }
}

/// <summary>For platforms without notifications.</summary>
public static class LocalNotificationDefault
{
    public static void Init() { }
    public static void SetLocalNotification(LocalNotificationData data) { }
    public static void RemoveLocalNotification(string notificationId) { }
    public static void RemoveAllLocalNotifications() { }
}

/// <summary>That platform has no back end.</summary>
public static class LocalNotificationIOS;
