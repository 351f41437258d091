using Zephan.Services;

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

/// <summary>The back end that speaks to a plug-in, here <see cref="NotificationPlugin"/>.</summary>
public static class LocalNotificationAndroid
{
    static NotificationPlugin Plugin => NotificationPlugin.Instance;

    public static void Init() => Plugin.init(DefaultContainer.Resolve<ILocalNotificationConfig>().GetNotificationUpperLimit());

    public static void SetLocalNotification(LocalNotificationData data)
    {
        foreach (var info in data.localNotifications) (info.title, info.body) = (OrBlank(info.title), OrBlank(info.body));
        Plugin.setLocalNotification(DeviceFiles.Json(data));
    }

    public static void RemoveLocalNotification(string notificationId) => Plugin.removeLocalNotification(notificationId);
    public static void RemoveAllLocalNotifications() => Plugin.removeAllLocalNotifications();

    static string OrBlank(string? words) => string.IsNullOrEmpty(words) ? " " : words;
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
