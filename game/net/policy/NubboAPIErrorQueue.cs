namespace Zephan.Http;

/// <summary>Calls that failed and wait for the player's decision.</summary>
public sealed class NubboAPIErrorQueue
{
    readonly List<INubboAPI> calls = [];

    public static NubboAPIErrorQueue Instance => RunningGame.Owns<NubboAPIErrorQueue>();

    public int Count => calls.Count;

    public void Add(INubboAPI call)
    {
        if (calls.Contains(call)) return;
        call.MakeActive();
        calls.Add(call);
    }

    public void Remove(INubboAPI call) => calls.Remove(call);

    public void Retry()
    {
        foreach (var call in Take()) call.Retry(force: true);
    }

    public void Abandon()
    {
        foreach (var call in Take()) call.Cancel();
    }

    INubboAPI[] Take()
    {
        INubboAPI[] taken = [.. calls];
        calls.Clear();
        return taken;
    }
}
