namespace Engine;

/// <summary>One thing that the game waits for; over when it is disposed of.</summary>
public sealed class Errand(Outside outside, string what) : IDisposable
{
    public string What => what;

    internal bool Rests { get; private set; }
    internal bool IsClaimed { get; set; }

    /// <summary>It waits for the game's clock now, as a delayed answer does: frames must go on, or it would never end.</summary>
    public void Rest() => outside.Change(_ => Rests = !outside.Closing.IsCancellationRequested);

    public void Resume() => outside.Change(_ => Rests = IsClaimed = false);

    public void Dispose() => outside.Change(open => open.Remove(this));
}
