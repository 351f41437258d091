namespace Zephan.LocalNotification;

/// <summary>The names are the keys of the JSON that the device gets, in this order.</summary>
public sealed class LocalNotificationInfo
{
    public string? id { get; set; }
    public string? title { get; set; }
    public string? body { get; set; }
    public string? sound { get; set; }
    public string? action { get; set; }
    public string? s_icon { get; set; }
    public string? l_icon { get; set; }

    /// <summary>When it is due, in Unix seconds.</summary>
    public long time { get; set; }

    public string? repeat { get; set; }
    public long start { get; set; }
    public long end { get; set; }
}

public sealed class LocalNotificationData
{
    public List<LocalNotificationInfo> localNotifications { get; set; } = [];
}

public interface ILocalNotificationConfig
{
    int GetNotificationUpperLimit();
}

public class LocalNotificationConfigDefault : ILocalNotificationConfig
{
    public int GetNotificationUpperLimit() => 64;
}
