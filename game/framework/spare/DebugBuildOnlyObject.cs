using Engine;
using LumoCommon.Util;

namespace LumoCommon.View;

/// <summary>Takes its object out of the game: players never see what stands below it.</summary>
public sealed class DebugBuildOnlyObject : Component
{
    protected override void OnCreated()
    {
        if (!PlatformUtil.IsDebugEnable()) Node.Destroy();
    }
}
