using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a rig with its own textures. An animator on the same object moves it by the clips of its states, or it plays clips
/// by their names.
/// </summary>
public sealed partial class SkeletonFigure : Renderer, IColored
{
    Rig? rig;
    Atlas? atlas;
    Texture[] textures = [];
    string skin = "";
    Color color = Color.White;

    FigurePose? pose;
    FigurePieces? pieces;
    IReadOnlyList<RigSlot> slots = [];
    string?[] given = [];
    RigMotion? motion;
    float time, drawnWith;
    bool moved;

    [Authored(Optional = true)]
    public Rig? Rig
    {
        get => rig;
        set
        {
            rig = value;
            (given, motion) = (new string?[rig?.Slots.Count ?? 0], null);
            Rebuild();
        }
    }

    [Authored(Optional = true)]
    public Atlas? Atlas
    {
        get => atlas;
        set { atlas = value; Rebuild(); }
    }

    /// <summary>One for each page of the atlas. Without them nothing is shown.</summary>
    [Authored(Optional = true)]
    public Texture[] Textures
    {
        get => textures;
        set { textures = value; Rebuild(); }
    }

    /// <summary>One of the rig's, such as "Left"; "" for none.</summary>
    [Authored(Optional = true)]
    public string Skin
    {
        get => skin;
        set { skin = value; Rebuild(); }
    }

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { color = value; Node?.Touch(); }
    }

    /// <summary>What a slot shows while no clip has a say in it.</summary>
    /// <returns>False when the rig has no such slot.</returns>
    public bool Show(string slot, string piece)
    {
        if (rig?.FindSlot(slot) is not (>= 0 and var index)) return false;
        given[index] = piece;
        Node?.Touch();
        return true;
    }

    public string? Shown(string slot) => rig?.FindSlot(slot) is >= 0 and var index ? Piece(index) : null;

    public bool HasBone(string name) => rig?.FindBone(name) >= 0;

    /// <summary>Where a bone's joint is in the world; nothing when the rig lacks it.</summary>
    public Vector3? FindBone(string name) => rig?.FindBone(name) is >= 0 and var bone
        ? Node.ToWorld(new Vector3(Vector2.Transform(Vector2.Zero, Posed().Bone(bone)) / Sprite.UnitsPerWorldUnit, 0))
        : null;

    /// <summary>The bone's own turn about z in degrees, within the figure.</summary>
    internal float TurnOf(string name) => rig?.FindBone(name) is >= 0 and var bone
        ? MathF.Atan2(Posed().Bone(bone).M12, Posed().Bone(bone).M11) * 180 / MathF.PI
        : 0;

    internal void Pose(RigMotion motion, float time)
    {
        if (ReferenceEquals(this.motion, motion) && this.time == time) return;
        (this.motion, this.time, moved) = (motion, time, true);
        Node.Touch();
    }

    protected internal override void Draw(Painter painter)
    {
        if (rig == null || atlas == null || textures.Length == 0) return;
        var pixels = FigureSheet.PixelsFor(painter.PixelsPerUnit / Sprite.UnitsPerWorldUnit);
        // once it was seen from near, it keeps its pixels
        if (pieces == null || pixels > drawnWith) pieces = new FigurePieces(FigureSheet.Of(atlas, textures, drawnWith = pixels), slots);
        var pose = Posed();
        var toWorld = Matrix3x2.CreateScale(1 / Sprite.UnitsPerWorldUnit);
        for (var i = 0; i < slots.Count; i++)
        {
            if (Piece(i) is not { Length: > 0 } name || pieces.Find(i, name) is not { } piece) continue;
            painter.Draw(piece.Sprite, piece.Place * pose.Bone(slots[i].Bone) * toWorld, (pose.ColorOf(i) ?? slots[i].Color) * color);
        }
    }

    string Piece(int slot) => Posed().Shown(slot) ?? given[slot] ?? slots[slot].Shows;

    FigurePose Posed()
    {
        pose ??= new FigurePose(rig!);
        if (moved) pose.Set(motion, time);
        moved = false;
        return pose;
    }

    void Rebuild()
    {
        slots = rig?.Skins.GetValueOrDefault(skin) ?? rig?.Slots ?? [];
        (pose, pieces, drawnWith, moved) = (null, null, 0, true);
        Node?.Touch();
    }
}
