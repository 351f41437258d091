using Engine;

namespace Duzoru.View.Battle;

/// <summary>While a stage is there, the camera beside this takes over its layers from the one that all scenes share.</summary>
public sealed class StageCamera : Component
{
    List<Camera> relieved = [];

    protected override void OnEnabled()
    {
        var own = Get<Camera>()!;
        relieved = [.. World.Cameras.Where(other => other != own && (other.Mask & ~own.Mask) == 0)];
        foreach (var camera in relieved) camera.Enabled = false;
    }

    protected override void OnDisabled()
    {
        foreach (var camera in relieved.Where(camera => camera.IsAlive())) camera.Enabled = true;
    }
}
