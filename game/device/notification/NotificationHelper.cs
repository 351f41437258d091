using Duzoru.Net.Http.Config;
using Zephan;

namespace Duzoru.Util;

public static class NotificationHelper
{
    /// <summary>What the player wants to be told of, as of the last login.</summary>
    public static ref GetPushNotificationConfigRes? GetPushNotificationConfigRes => ref RunningGame.Keeps<GetPushNotificationConfigRes?>();
}
