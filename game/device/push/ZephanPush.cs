/*
 * Joins the game's push configuration to PushService. The handlers can be added after Register
 * because the service raises its events a frame later, and looks up the listeners only then.
 */
using Zephan.Push;

namespace Zephan.ZephanPush;

public static class ZephanPush
{
    public static void Register()
    {
        var config = DefaultContainer.Resolve<IPushConfig>();
        var service = PushService.Instance;
        service.Register(config.GetAppCode(), config.GetGcmProjectNumber());
        service.Registered += config.OnRegisteredForPushNotifications;
        service.Failed += config.OnFailedToRegisteredForPushNotifications;
        service.Received += config.OnPushNotificationsReceived;
    }

    public static void Unregister() => PushService.Instance.Unregister();

    /// <summary>By tags a service chooses whom it writes to.</summary>
    public static void SetIntTag(string name, int value) => PushService.Instance.SetTag(name, value);
}
