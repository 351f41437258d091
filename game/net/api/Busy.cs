using System.Collections;
using Duzoru.View.Common;
using Engine;
using Zephan;

namespace Duzoru.Net.Common;

/// <summary>
/// What the player waits for: calls to the server, and all else that says so here. The screen stays covered until the last
/// has ended, while a mask that is raised by hand falls with whatever call ends next.
/// </summary>
public static class Busy
{
    static HashSet<object> all => RunningGame.Owns<HashSet<object>>();
    static HashSet<object> front => RunningGame.Owns<HashSet<object>>();

    internal static int Total => all.Count;
    internal static int Front => front.Count;

    static IInputMask Mask => DefaultContainer.Resolve<IInputMask>();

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
        Mask.Show(MaskType.Api);
    }

    /// <summary>Counts once, however often it is told.</summary>
    public static void End(object work)
    {
        if (!all.Remove(work)) return;
        front.Remove(work);
        front.RemoveWhere(static left => left is Component component && !component.IsAlive());
        if (Front == 0) Mask.Hide(MaskType.Api);
    }

    /// <summary>What runs no longer covers anything, but the mask stays as it is.</summary>
    internal static void Uncover() => front.Clear();
}
