using System.Numerics;
using Engine;

/// <summary>Lets a small burst answer each touch of the screen, once for each press.</summary>
public sealed class TouchEffectView : Component
{
    const float Distance = 10, Seconds = 1;

    /// <summary>Plays by itself when it appears.</summary>
    [Authored] Node touchEffect = null!;

    [Authored] Camera _camera = null!;

    protected override void OnFrame()
    {
        foreach (var input in World.Happened)
        {
            if (input is not PointerPressed press) continue;
            var effect = touchEffect.Copy(Node);
            effect.WorldPosition = _camera.ToWorld(new Vector3(press.At / World.ScreenSize, Distance));
            effect.Destroy(Seconds);
        }
    }
}
