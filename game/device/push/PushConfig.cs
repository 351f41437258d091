/*
 * Supplies the two codes that ZephanPush hands to PushService, and takes its three events. The
 * default ignores the events, and its virtual members let a subclass replace only what it needs.
 */
namespace Zephan.Push;

public interface IPushConfig
{
    string GetAppCode();
    string GetGcmProjectNumber();
    void OnRegisteredForPushNotifications(string token);
    void OnFailedToRegisteredForPushNotifications(string error);
    void OnPushNotificationsReceived(string payload);
}

public class PushConfigDefault : IPushConfig
{
    public virtual string GetAppCode() => "00000-00000";
    public virtual string GetGcmProjectNumber() => "000000000000";
    public virtual void OnRegisteredForPushNotifications(string token) { }
    public virtual void OnFailedToRegisteredForPushNotifications(string error) { }
    public virtual void OnPushNotificationsReceived(string payload) { }
}
