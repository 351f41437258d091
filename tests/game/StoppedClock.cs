using LumoCommon.Util;
using Zephan.Http.Util;

namespace Tests;

/// <summary>The server's time and the device's stand still, until the test is over.</summary>
sealed class StoppedClock : TimeProvider, IDisposable
{
    public StoppedClock(DateTime serverTime)
    {
        DeviceClock.Source = this;
        ServerTime.Now = serverTime;
    }

    public override long GetTimestamp() => 0;
    public override DateTimeOffset GetUtcNow() => new(2030, 1, 16, 6, 0, 0, TimeSpan.Zero);

    public void Dispose() => Zephan.RunningGame.Begin();
}
