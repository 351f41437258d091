using Duzoru.View.Common;
using Zephan;

namespace Duzoru.Net.Common;

/// <summary>Who waits for the server, and who of them keeps the player's fingers off the screen until the last has ended.</summary>
sealed class RunningCalls
{
    readonly HashSet<object> all = [], front = [];

    public int Total => all.Count;
    public int Front => front.Count;

    static IInputMask Mask => DefaultContainer.Resolve<IInputMask>();

    public void Begin(object call, bool covers)
    {
        all.Add(call);
        if (!covers) return;
        front.Add(call);
        Mask.Show(MaskType.Api);
    }

    /// <summary>Counts once, however often it is told.</summary>
    public void End(object call)
    {
        if (!all.Remove(call)) return;
        front.Remove(call);
        if (Front == 0) Mask.Hide(MaskType.Api);
    }

    /// <summary>Those that run no longer cover anything, but the mask stays as it is.</summary>
    public void Uncover() => front.Clear();
}
