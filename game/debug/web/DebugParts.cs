using Engine;

namespace Duzoru.Development.View;

/// <summary>Where a scene shows the server's page about the player. It remembers only the newest tool.</summary>
public sealed class DebugParts : Component
{
    Node? debugTool;

    [Authored] Node debugToolPrefab = null!;

    public void SetView() => debugTool = debugToolPrefab.Copy(Node);

    public void OnClickClose()
    {
        if (debugTool.IsAlive()) debugTool.Destroy();
    }
}
