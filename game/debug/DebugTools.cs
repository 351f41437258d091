using Engine;
using LumoCommon.Util;
using Zephan;
using Zephan.DebugUtilities;

namespace Duzoru.Development.View;

/// <summary>Stands on the system's canvas, and makes what a developer has in every scene. For a player it makes nothing.</summary>
public sealed class DebugTools : Component
{
    [Authored] Node console = null!, systemInformations = null!;

    protected override void OnStarted()
    {
        if (!PlatformUtil.IsDebugEnable()) return;
        systemInformations.Copy(Node).Name = "SystemInformations";
        World.Keep(console.Copy());
        ZephanRootObject.Instance!.Node.AddChild("ExceptionViewer").Add<DebugManager>();
    }
}
