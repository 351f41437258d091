using Engine;
using LumoCommon.Core.Delegate;

namespace LumoCommon.Core.Timer;

/// <summary>Counts game time while its owner updates it, and fires each time the limit is reached.</summary>
public sealed class Timer
{
    bool isEnable = true;

    public Timer() { }
    public Timer(bool state) => IsEnable = state;

    public float CurrentTime { get; set; }
    public float LimitTime { get; set; }
    public AppDelegate.VoidDelegate? FireDelegate { get; set; }

    public float RemainingTime
    {
        get => LimitTime - CurrentTime;
        set { }
    }

    public bool IsEnable
    {
        get => isEnable;
        set
        {
            isEnable = value;
            if (!value) CurrentTime = 0;
        }
    }

    public void reset() => (CurrentTime, isEnable) = (0, true);

    /// <summary>Answers true when it fired.</summary>
    public bool Update()
    {
        if (!isEnable) return false;
        CurrentTime += World.Current.Delta;
        if (CurrentTime < LimitTime) return false;
        CurrentTime = 0;
        FireDelegate?.Invoke();
        return true;
    }
}
