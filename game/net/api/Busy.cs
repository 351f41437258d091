using System.Collections;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Net.Common;

/// <summary>
/// What the player waits for, and what waits for her: each call from its start to its end, all other work that says so here, and
/// the one question about it that may be up. The screen is covered until the last has ended, but never while she answers or reads.
/// </summary>
public static class Busy
{
    static HashSet<object> all => RunningGame.Owns<HashSet<object>>();
    static HashSet<object> front => RunningGame.Owns<HashSet<object>>();
    static ref bool isAsked => ref RunningGame.Keeps<bool>();

    internal static int Total => all.Count;
    internal static int Front => front.Count;

    /// <summary>Calls that have failed, until the player decides what becomes of them.</summary>
    internal static List<INubboAPI> Held => RunningGame.Owns<List<INubboAPI>>();

    /// <summary>What is to send the player to the title as soon as she has answered or read. No retry can help then.</summary>
    internal static ref string? Overdue => ref RunningGame.Keeps<string?>();

    /// <summary>A popup about the game as a whole is up. There is only one at a time.</summary>
    public static bool IsAsked
    {
        get => isAsked;
        set
        {
            isAsked = value;
            Cover();
        }
    }

    /// <summary>The player answers such a popup, or reads a page of the web: nothing may come between.</summary>
    public static bool IsPlayerTaken => IsAsked || DefaultContainer.Resolve<IFailureScreens>().IsReading;

    /// <param name="step">Anything that a routine can wait for.</param>
    public static IEnumerator While(object step)
    {
        Begin(step);
        try { yield return step; }
        finally { End(step); }
    }

    /// <param name="work">Whoever begins it, or what stands for it. A component's work ends with it.</param>
    public static void Begin(object work, bool covers = true)
    {
        all.Add(work);
        if (!covers) return;
        front.Add(work);
        Cover();
    }

    /// <summary>Counts once, however often it is told.</summary>
    public static void End(object work)
    {
        if (!all.Remove(work)) return;
        front.Remove(work);
        if (work is INubboAPI call) Held.Remove(call);
        Cover();
    }

    internal static void Hold(INubboAPI call)
    {
        if (Held.Contains(call)) return;
        call.MakeActive();
        Held.Add(call);
        Cover();
    }

    /// <summary>The player has agreed to another try, and waits for all that failed, also in the background.</summary>
    public static void AwaitHeld()
    {
        front.UnionWith(Held);
        Cover();
    }

    /// <summary>What runs no longer covers anything.</summary>
    internal static void Uncover()
    {
        front.Clear();
        Cover();
    }

    /// <summary>What a scene asks goes with it, also in its very last frame. Whoever still fails will tell the next one.</summary>
    internal static void LeaveScene()
    {
        front.ExceptWith(Held);
        Overdue = null;
        IsAsked = false;
    }

    /// <summary>What belongs to a session ends with it, also a call that is on its way or waits for another try.</summary>
    internal static void EndSession()
    {
        foreach (var call in all.OfType<INubboAPI>().ToArray()) call.Cancel();
    }

    static void Cover()
    {
        front.RemoveWhere(static left => left is Component component && !component.IsAlive());
        var isTaken = IsPlayerTaken;
        if (isTaken) front.ExceptWith(Held);
        var mask = DefaultContainer.Resolve<IInputMask>();
        if (front.Count > 0 && !isTaken) mask.Show(MaskType.Api);
        else mask.Hide(MaskType.Api);
    }
}
