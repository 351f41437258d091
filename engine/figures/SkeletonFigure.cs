using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a rig with its own textures. An animator on the same object moves it by the clips of its states, or it plays clips
/// by their names.
/// </summary>
public sealed partial class SkeletonFigure : Renderer, IColored
{
    static readonly Matrix3x2 toWorld = Matrix3x2.CreateScale(1 / Sprite.UnitsPerWorldUnit);

    Rig? rig;
    Atlas? atlas;
    Texture[] textures = [];
    string skin = "";
    Color color = Color.White;

    FigureDrawing? drawing;
    RigMotion? motion;
    float time;
    bool moved;

    [Authored(Optional = true)]
    public Rig? Rig
    {
        get => rig;
        set
        {
            rig = value;
            motion = null;
            drawing = null;
            Redraw();
        }
    }

    [Authored(Optional = true)]
    public Atlas? Atlas
    {
        get => atlas;
        set { atlas = value; Redraw(); }
    }

    /// <summary>One for each page of the atlas. Without them nothing is shown.</summary>
    [Authored(Optional = true)]
    public Texture[] Textures
    {
        get => textures;
        set { textures = value; Redraw(); }
    }

    /// <summary>One of the rig's, such as "Left"; "" for none.</summary>
    [Authored(Optional = true)]
    public string Skin
    {
        get => skin;
        set { skin = value; Redraw(); }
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
        drawing!.Show(index, piece);
        Node?.Touch();
        return true;
    }

    public string? Shown(string slot) => rig?.FindSlot(slot) is >= 0 and var index && Posed() is { } posed ? posed.Shown(index) : null;

    public bool HasBone(string name) => rig?.FindBone(name) >= 0;

    /// <summary>Where a bone's joint is in the world; nothing when the rig lacks it.</summary>
    public Vector3? FindBone(string name) =>
        Bone(name) is { } bone ? Node.ToWorld(new Vector3(bone.Translation / Sprite.UnitsPerWorldUnit, 0)) : null;

    /// <summary>The bone's own turn about z in degrees, within the figure.</summary>
    internal float TurnOf(string name) => Bone(name) is { } bone ? MathF.Atan2(bone.M12, bone.M11) * 180 / MathF.PI : 0;

    internal void Pose(RigMotion motion, float time)
    {
        if (ReferenceEquals(this.motion, motion) && this.time == time) return;
        this.motion = motion;
        this.time = time;
        moved = true;
        Node.Touch();
    }

    protected internal override void Draw(Painter painter)
    {
        if (mask != null) DrawMasked(painter, mask);
        else Posed()?.Draw(painter, toWorld, color);
    }

    Matrix3x2? Bone(string name) => rig?.FindBone(name) is >= 0 and var index ? Posed()!.Pose.Bone(index) : null;

    /// <summary>In the pose of the moment, which is only worked out when somebody looks.</summary>
    FigureDrawing? Posed()
    {
        if (moved) drawing?.Pose.Set(motion, time);
        moved = false;
        return drawing;
    }

    void Redraw()
    {
        var last = drawing;
        drawing = rig != null ? new FigureDrawing(rig, atlas, textures, skin) : null;
        if (drawing != null) last?.Dress(drawing);
        moved = true;
        Node?.Touch();
    }
}
