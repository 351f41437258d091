using Engine;

namespace LumoCommon.Core.Timer;

/// <summary>Hides its object so many seconds after each time it is shown.</summary>
public sealed class DisableByTime : Component
{
    [Authored] float time;

    protected override void OnEnabled() => After(time, () => Node.Active = false);
}

/// <summary>Destroys its object so many seconds after its start.</summary>
public sealed class DieByTime : Component
{
    [Authored] float time;

    protected override void OnStarted() => Node.Destroy(time);
}
