namespace Engine;

/// <summary>
/// A line with both its ends in this process. In lockstep no frame begins while a message is on its way, or while only one end
/// knows that the line is gone.
/// </summary>
public sealed class Passage(Outside outside, string name)
{
    readonly Lock gate = new();
    Errand? errand;
    int ends, underWay;
    bool isEnding;

    public void Sent() => Change(() => underWay++);

    /// <summary>Say so when all that the message brings about has been done or begun.</summary>
    public void Arrived() => Change(() => underWay--);

    /// <summary>One end is about to leave, perhaps on another thread.</summary>
    public void Break() => Change(() => isEnding = true);

    public void Leave() => Change(() => (ends, isEnding) = (ends - 1, true));

    internal void Join() => Change(() => ends++);

    internal void End() => Change(static () => { });

    void Change(Action change)
    {
        lock (gate)
        {
            change();
            var isCounted = outside is { InLockstep: true, Closing.IsCancellationRequested: false };
            if (isCounted && ends > 0 && (underWay > 0 || isEnding)) errand ??= outside.Await($"the line {name}");
            else
            {
                errand?.Dispose();
                errand = null;
            }
        }
    }
}
