using Duzoru.Net.Common;

namespace Zephan.Http;

/// <summary>Calls that failed and wait for the player's decision, among all that is under way.</summary>
public sealed class NubboAPIErrorQueue
{
    public static NubboAPIErrorQueue Instance => RunningGame.Owns<NubboAPIErrorQueue>();

    public int Count => Busy.Held.Count;

    public void Add(INubboAPI call) => Busy.Hold(call);
    public void Remove(INubboAPI call) => Busy.Held.Remove(call);

    public void Retry()
    {
        foreach (var call in Take()) call.Retry(force: true);
    }

    public void Abandon()
    {
        foreach (var call in Take()) call.Cancel();
    }

    /// <summary>One that fails again at once waits for the next decision.</summary>
    static INubboAPI[] Take()
    {
        INubboAPI[] taken = [.. Busy.Held];
        Busy.Held.Clear();
        return taken;
    }
}
