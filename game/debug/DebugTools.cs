using Engine;
using LumoCommon.Util;

namespace Duzoru.Development.View;

/// <summary>Stands on the system's canvas, and makes what a developer has in every scene. For a player it makes nothing.</summary>
public sealed class DebugTools : Component
{
    protected override void OnStarted()
    {
        if (!PlatformUtil.IsDebugEnable()) return;
        // by name: a reference would have every player's start read them
        World.Files.Template("SystemInformations").Copy(Node).Name = "SystemInformations";
        World.Keep(World.Files.Template(nameof(DebugConsole)).Copy());
    }
}
