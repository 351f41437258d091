using LumoCommon.Util;

namespace Zephan.Http.Util;

/// <summary>The last time that the server told, carried on by the device's even clock, so that setting the date cheats nobody.</summary>
public static class ServerTime
{
    static ref DateTime serverTime => ref RunningGame.Keeps<DateTime>();
    static ref TimeSpan? receivedTime => ref RunningGame.Keeps<TimeSpan?>();

    public static DateTime Now
    {
        get => receivedTime is { } received ? serverTime + (DeviceClock.SinceStart - received) : DeviceClock.Now;
        set => (serverTime, receivedTime) = (value, DeviceClock.SinceStart);
    }
}
