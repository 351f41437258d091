using Engine;

namespace Duzoru.Development.View;

/// <summary>Times a piece of code. Every stop measures from the beginning.</summary>
public sealed class DebugStopwatch(string identity)
{
    readonly DateTimeOffset startDate = World.Current.Time.GetLocalNow();

    public void Stop()
    {
        var elapsed = (World.Current.Time.GetLocalNow() - startDate).TotalMilliseconds;
        Log.Debug(FormattableString.Invariant($"<color=yellow><size=29>{identity} : {elapsed}[ms]</size></color>"));
    }
}
