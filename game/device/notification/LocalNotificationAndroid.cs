/*
 * Passes reminders on to NotificationPlugin, the data as JSON. Init takes the upper limit from the
 * container, so an ILocalNotificationConfig has to be bound before it runs.
 */
using Zephan.Services;

namespace Zephan.LocalNotification;

/// <summary>The back end that speaks to a plug-in, here <see cref="NotificationPlugin"/>.</summary>
public static class LocalNotificationAndroid
{
    static NotificationPlugin Plugin => NotificationPlugin.Instance;

    public static void Init() => Plugin.init(DefaultContainer.Resolve<ILocalNotificationConfig>().GetNotificationUpperLimit());

    public static void SetLocalNotification(LocalNotificationData data)
    {
        foreach (var info in data.localNotifications)
        {
            // Changes the caller's own objects before they are turned into JSON: a null or empty
            // title or body becomes a single blank.
            info.title = OrBlank(info.title);
            info.body = OrBlank(info.body);
        }
        Plugin.setLocalNotification(DeviceFiles.Json(data));
    }

    public static void RemoveLocalNotification(string notificationId) => Plugin.removeLocalNotification(notificationId);
    public static void RemoveAllLocalNotifications() => Plugin.removeAllLocalNotifications();

    static string OrBlank(string? words) => string.IsNullOrEmpty(words) ? " " : words;
}
