using Engine;

namespace LumoCommon.Core.Common;

/// <summary>Stands on a root object that outlives its scene.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreated() => DontDestroyWrapper.DontDestroyOnLoad(Node);
}

public static class DontDestroyWrapper
{
    /// <summary>Only root objects can be kept; others stay where they are.</summary>
    public static void DontDestroyOnLoad(Node node)
    {
        if (node.Parent == null) node.World.Keep(node);
    }
}
