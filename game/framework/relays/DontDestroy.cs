using Engine;

namespace LumoCommon.Core.Common;

/// <summary>Lets its root object outlive the scene that brought it.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreated() => DontDestroyWrapper.DontDestroyOnLoad(Node);
}

public static class DontDestroyWrapper
{
    /// <summary>Objects below others are left alone.</summary>
    public static void DontDestroyOnLoad(Node node)
    {
        if (node.Parent == null) node.World.Keep(node);
    }
}
