using LumoCommon.Util;

namespace Zephan.Http.Util;

/// <summary>When the player's last finished action took place, as the server announced it.</summary>
public static class ActionTime
{
    static ref DateTime time => ref RunningGame.Keeps<DateTime>(static () => DeviceClock.UtcNow);

    public static void Update() => time = ServerTime.Now;

    /// <summary>Ticks since 1601, counted from the clock reading as it stands, without a change of time zone.</summary>
    public static long GetTime() => (time - new DateTime(1601, 1, 1)).Ticks;
}
