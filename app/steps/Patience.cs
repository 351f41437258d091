using Engine;

namespace App.Steps;

/// <summary>Waits that a step gives up after a while.</summary>
sealed class Patience(World world)
{
    const double Seconds = 10;

    public IEnumerable<IWait> Until(Func<bool> condition, Func<string> hindrance)
    {
        for (var begun = world.Now; !condition();)
        {
            if (world.Now - begun >= Seconds) throw new StepFailed($"{hindrance()}{Awaiting()}");
            yield return Wait.EndOfFrame;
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
