using LumoCommon.Util;
using Zephan.Http.Util;

namespace Tests;

/// <summary>The server's time stands still at one moment, until the test is over.</summary>
sealed class StoppedClock : TimeProvider, IDisposable
{
    public StoppedClock(DateTime serverTime)
    {
        DeviceClock.Source = this;
        ServerTime.Now = serverTime;
    }

    public override long GetTimestamp() => 0;

    public void Dispose() => Zephan.RunningGame.Begin();
}
