using System.Numerics;
using Duzoru.Manager.Common;
using Engine;

namespace Duzoru.View.Avatar;

/// <summary>Turns its object softly until its back is to the camera, so that a flat picture on it is seen from the front.</summary>
public sealed class LookAt : Component
{
    /// <summary>Cameras lie in the plane that they show; the player's eye is this far in front of it.</summary>
    static readonly Vector3 EyeDistance = new(0, 0, 10);

    public Node? Target { get; set; }

    [Authored(Optional = true)] public float Damping { get; set; } = 3.33f;

    /// <summary>The turn that points an object's depth along a way, its top upwards.</summary>
    internal static Quaternion Along(Vector3 way) =>
        Quaternion.CreateFromYawPitchRoll(MathF.Atan2(way.X, way.Z), -MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length()), 0);

    protected override void OnStarted() => Target = CameraManager.Instance.MainUiCamera?.Node;

    protected override void OnLateFrame()
    {
        if (!Target.IsAlive()) return;
        var goal = Along(Node.WorldPosition - Target.WorldPosition + EyeDistance);
        Node.WorldRotation = Quaternion.Slerp(Node.WorldRotation, goal, MathF.Min(World.Delta * Damping, 1));
    }
}

/// <summary>Keeps its object turned straight to another.</summary>
public sealed class LookAt_card : Component
{
    [Authored] public Node? Target { get; set; }

    protected override void OnLateFrame()
    {
        if (Target.IsAlive()) Node.WorldRotation = LookAt.Along(Target.WorldPosition - Node.WorldPosition);
    }
}
