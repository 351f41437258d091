using Engine;

namespace Zephan.DebugUtilities;

// Settings for a developer's own objects. None of them does anything by itself.

public sealed class DebugManager : Component
{
    [Authored(Optional = true)] public float logShowingTime { get; set; } = 5;
}

public sealed class NetworkTrafficCounter : Component
{
    [Authored(Optional = true)] public Graphic? DisplayArea { get; set; }
}

public sealed class AllocMem : Component;
