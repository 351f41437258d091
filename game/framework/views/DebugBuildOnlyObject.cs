using Engine;

namespace LumoCommon.View;

/// <summary>Takes its object out of the game: players never see what stands below it.</summary>
public sealed class DebugBuildOnlyObject : Component
{
    protected override void OnCreated() => Node.Destroy();
}
