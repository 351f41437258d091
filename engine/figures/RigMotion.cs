using System.Numerics;

namespace Engine;

public enum BoneChange { Turn, Move, Scale }

/// <summary>What a clip does to a rig, counted from how the rig stands by itself.</summary>
sealed record RigMotion(
    (int Bone, BoneChange Change, Keys<Vector2> Keys)[] Bones,
    (int Slot, Keys<string> Keys)[] Shown,
    (int Slot, Keys<Color> Keys)[] Colors,
    float Length);

/// <summary>Lets a clip move the figure that plays it, or whose animator does.</summary>
sealed class RigTrack(RigMotion motion, FileLine line) : Track(".", "the pose", line)
{
    internal override BoundTrack? Bind(Node root, Originals originals) =>
        root.Get<SkeletonFigure>() is { } figure ? new Bound(figure, motion) : null;

    sealed class Bound(SkeletonFigure figure, RigMotion motion) : BoundTrack
    {
        public override void Apply(float time) => figure.Pose(motion, time);
    }
}
