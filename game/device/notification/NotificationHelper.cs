using Duzoru.Net.Http.Config;

namespace Duzoru.Util;

public static class NotificationHelper
{
    /// <summary>What the player wants to be told of, as of the last login.</summary>
    public static GetPushNotificationConfigRes? GetPushNotificationConfigRes { get; set; }
}
