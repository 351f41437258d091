using Engine;

namespace LumoCommon.Core.YieldInstruction;

/// <summary>At least so many seconds, and until the condition holds. Serves one wait.</summary>
public sealed class WaitUntilAndForSeconds(Func<bool> predicate, float secondsToWait) : IWait
{
    float elapsedSec;

    public bool Waiting
    {
        get
        {
            elapsedSec += World.Current.Delta;
            return elapsedSec < secondsToWait || !predicate();
        }
    }
}

/// <summary>At most so many seconds, or until the condition holds. Serves one wait.</summary>
public sealed class WaitUntilOrForSeconds(Func<bool> predicate, float secondsToWait) : IWait
{
    float elapsedSec;

    public bool Waiting
    {
        get
        {
            elapsedSec += World.Current.Delta;
            return elapsedSec < secondsToWait && !predicate();
        }
    }
}
