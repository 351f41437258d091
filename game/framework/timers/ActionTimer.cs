using System.Collections;
using Engine;

namespace Zephan;

/// <summary>Counts real time, so that neither a slow frame nor a paused game shortens the player's cool-down.</summary>
public class ActionTimer : Component
{
    float maxTime, currentTime;
    Routine? timerCoroutine;

    public Routine? TimerCoroutine
    {
        get => timerCoroutine;
        set
        {
            timerCoroutine?.Stop();
            timerCoroutine = value is { Ended: true } ? null : value;
        }
    }

    public ActionTimer StartDelay(float time)
    {
        maxTime = time;
        TimerCoroutine = Run(Count());
        return this;
    }

    public void Stop() => TimerCoroutine = null;

    public new bool IsRunning() => timerCoroutine is { Ended: false };
    public bool IsFinished() => !IsRunning();

    /// <summary>A count without length is over from the start.</summary>
    [Spare] public float ProgressRate() => maxTime > 0 ? currentTime / maxTime : 1;

    IEnumerator Count()
    {
        var start = World.RealNow;
        while (true)
        {
            currentTime = MathF.Min((float)(World.RealNow - start), maxTime);
            if (currentTime >= maxTime) yield break;
            yield return null;
        }
    }
}

/// <summary>The scene's one cool-down for what the player does in a battle.</summary>
public sealed class UserActionTimer : ActionTimer
{
    static ref UserActionTimer? instance => ref RunningGame.Keeps<UserActionTimer?>();

    public static UserActionTimer? Instance => instance.IsAlive() ? instance : instance = World.Current.Find<UserActionTimer>();

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }
}
