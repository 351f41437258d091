using Engine;
using LumoCommon.Util;

namespace Duzoru.Development.View;

/// <summary>Puts a copy of a template below its object, for a developer only.</summary>
public sealed class DebugOnlyTemplate : Component
{
    /// <summary>By name: a reference would have every player's game read it.</summary>
    [Authored] string template = "";

    protected override void OnStarted()
    {
        if (PlatformUtil.IsDebugEnable()) World.Files.Template(template).Copy(Node).Name = template;
    }
}
