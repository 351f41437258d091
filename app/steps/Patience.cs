using Engine;

namespace App.Steps;

/// <summary>Waits that a step gives up after a while.</summary>
sealed class Patience(World world)
{
    public const float Usual = 10;

    /// <summary>Granted on top while something outside stirs: a login asks for hundreds of files, one after the other.</summary>
    const double SecondsOutside = 80;

    /// <summary>How long the step that is on may wait while nothing outside stirs.</summary>
    public float Seconds { get; set; } = Usual;

    public IEnumerable<IWait> Until(Func<bool> condition, Func<string> hindrance)
    {
        var (begun, own) = (world.Now, 0.0);
        while (!condition())
        {
            if (own >= Seconds || world.Now - begun >= Seconds + SecondsOutside) throw new StepFailed($"{hindrance()}{Awaiting()}");
            var (before, isAwaited) = (world.Now, world.Outside.IsAwaited);
            yield return Wait.EndOfFrame;
            own = isAwaited ? 0 : own + world.Now - before;
        }
    }

    /// <summary>At least one frame.</summary>
    public IEnumerable<IWait> Pass(float seconds)
    {
        var begun = world.Now;
        do yield return Wait.EndOfFrame;
        while (world.Now - begun < seconds - 1e-6);
    }

    string Awaiting() => world.Outside.IsAwaited ? $" (still waiting for {string.Join(", ", world.Outside.Awaiting)})" : "";
}
