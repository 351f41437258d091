using Engine;

namespace Zephan.Http.Util;

public interface IRetryStrategy
{
    /// <summary>Answers true when it will run the action after a while; false when the attempts are used up.</summary>
    bool MakeChance(Action goAhead);
    void Reset();
    int Attempts { get; }
}

public sealed class ExponentialDelayRetryStrategy(int maxAttempts, float maxDelayInSeconds) : IRetryStrategy
{
    public int Attempts { get; private set; }

    public bool MakeChance(Action goAhead)
    {
        if (++Attempts >= maxAttempts) return false;
        ZephanCoroutine.Process(Wait.Seconds((float)DelayCalculator.ExponentialDelay(Attempts, maxDelayInSeconds)), goAhead);
        return true;
    }

    public void Reset() => Attempts = 0;
}

public static class DelayCalculator
{
    /// <summary>0.5, 1.5, 3.5 ... seconds, shortened by up to a tenth so that not all players come back at once.</summary>
    public static double ExponentialDelay(int failedAttempts, float maxDelayInSeconds)
    {
        var delay = Math.Min(maxDelayInSeconds, (Math.Pow(2, failedAttempts) - 1) * 0.5);
        return delay - delay * 0.1 * World.Current.Dice.NextDouble();
    }
}
