using LumoCommon.Util;

namespace Zephan.Http.Util;

/// <summary>The last time that the server told, carried on by the device's even clock, so that setting the date cheats nobody.</summary>
public static class ServerTime
{
    static DateTime serverTime;
    static TimeSpan? receivedTime;

    public static DateTime Now
    {
        get => receivedTime is { } received ? serverTime + (DeviceClock.SinceStart - received) : DeviceClock.Now;
        set => (serverTime, receivedTime) = (value, DeviceClock.SinceStart);
    }

    /// <summary>Back to the device's time, as after a start of the process.</summary>
    internal static void Forget() => receivedTime = null;
}
