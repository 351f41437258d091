using System.Numerics;

namespace Engine;

/// <summary>
/// What a figure is made of: bones that hang on each other, slots that show a picture each, and clips that move them.
/// One rig serves all figures of a kind; what they look like comes with their textures.
/// </summary>
public sealed class Rig(string name, IReadOnlyList<RigBone> bones, IReadOnlyList<RigSlot> slots)
{
    public string Name { get; } = name;

    /// <summary>Parents first.</summary>
    public IReadOnlyList<RigBone> Bones { get; } = bones;

    /// <summary>In the order that they are drawn in.</summary>
    public IReadOnlyList<RigSlot> Slots { get; } = slots;

    /// <summary>Slots that differ when the figure wears a skin.</summary>
    public Dictionary<string, IReadOnlyList<RigSlot>> Skins { get; } = [];

    public Dictionary<string, MotionClip> Clips { get; } = [];

    /// <summary>-1 when there is no such bone.</summary>
    public int FindBone(string name)
    {
        for (var i = 0; i < Bones.Count; i++)
            if (Bones[i].Name == name) return i;
        return -1;
    }

    public int FindSlot(string name)
    {
        for (var i = 0; i < Slots.Count; i++)
            if (Slots[i].Name == name) return i;
        return -1;
    }
}

/// <param name="Parent">-1 for the root.</param>
/// <param name="At">Where its joint lies from the parent's, in the units of the drawings, y upwards.</param>
/// <param name="Turn">Degrees, against the clock.</param>
public sealed record RigBone(string Name, int Parent, Vector2 At, float Turn, Vector2 Scale);

/// <param name="Shows">The name of a piece in the atlas; "" for nothing.</param>
/// <param name="Flip">Mirrored at the joint: one drawing serves both arms.</param>
public sealed record RigSlot(string Name, int Bone, string Shows, Vector2 At, float Turn, Vector2 Scale, bool Flip, Color Color);
