using Engine;
using Zephan.Push;

namespace Zephan.Push
{
    public interface IPushConfig
    {
        string GetAppCode();
        string GetGcmProjectNumber();
        void OnRegisteredForPushNotifications(string token);
        void OnFailedToRegisteredForPushNotifications(string error);
        void OnPushNotificationsReceived(string payload);
    }
}

namespace Zephan.ZephanPush
{
    /// <summary>A desktop gets no push messages, so nobody is ever told of one.</summary>
    public static class ZephanPush
    {
        public static void Register() => Log.Debug($"Push messages as {DefaultContainer.Resolve<IPushConfig>().GetAppCode()}");

        /// <summary>By tags a service chooses whom it writes to.</summary>
        public static void SetIntTag(string name, int value) => Log.Debug($"Push messages for {name} = {value}");
    }
}
