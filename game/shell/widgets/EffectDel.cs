using Engine;

namespace Duzoru.View.Common;

/// <summary>Takes an effect away after its time.</summary>
public sealed class EffectDel : Component
{
    [Authored(Optional = true)] float timerForDelLim;

    /// <summary>Off for effects that others take away.</summary>
    [Authored(Optional = true)] bool selfcheck;

    [Spare] public void DeleteObject() => Node.Destroy();

    protected override void OnStarted()
    {
        if (selfcheck) Node.Destroy(timerForDelLim);
    }
}
