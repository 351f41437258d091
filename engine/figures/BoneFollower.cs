using System.Numerics;

namespace Engine;

/// <summary>Keeps its object on a bone of a figure, in every late step. Its depth stays its own.</summary>
public sealed class BoneFollower : Component
{
    [Authored] public SkeletonFigure? Figure { get; set; }
    [Authored] public string Bone { get; set; } = "";

    /// <summary>Also turns with the bone.</summary>
    [Authored(Optional = true)] public bool Turns { get; set; }

    /// <summary>Goes there at once.</summary>
    public void Follow()
    {
        if (!Figure.IsAlive() || Figure.FindBone(Bone) is not { } place) return;
        var local = Node.Parent?.ToLocal(place) ?? place;
        Node.Position = local with { Z = Node.Position.Z };
        if (Turns) Node.Turn = new Vector3(0, 0, Figure.TurnOf(Bone));
    }

    protected internal override void OnLateFrame() => Follow();
}
