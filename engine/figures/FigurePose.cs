/*
 * Works out a matrix for each bone, and what a clip overrides in the slots, at one time. Set
 * starts from the rig's rest values on each call, lets Move change them, then chains every bone to
 * its parent. The arrays are reused, so a reference from Bone shows the next pose after another
 * Set.
 */
using System.Numerics;

namespace Engine;

/// <summary>How the bones of one figure stand, and what its slots show, at a moment of a clip.</summary>
sealed class FigurePose(Rig rig)
{
    readonly float[] turns = new float[rig.Bones.Count];
    readonly Vector2[] places = new Vector2[rig.Bones.Count], scales = new Vector2[rig.Bones.Count];
    readonly Matrix3x2[] bones = new Matrix3x2[rig.Bones.Count];
    readonly string?[] shown = new string?[rig.Slots.Count];
    readonly Color?[] colors = new Color?[rig.Slots.Count];

    /// <summary>From the bone's own coordinates to the figure's.</summary>
    public ref readonly Matrix3x2 Bone(int index) => ref bones[index];

    /// <summary>What the clip shows in a slot; nothing where it leaves that to others.</summary>
    public string? Shown(int slot) => shown[slot];

    public Color? ColorOf(int slot) => colors[slot];

    public void Set(RigMotion? motion, float time)
    {
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = rig.Bones[i];
            turns[i] = bone.Turn;
            places[i] = bone.At;
            scales[i] = bone.Scale;
        }
        // Null lets FigureDrawing fall back to the given piece or the slot's own.
        Array.Clear(shown);
        Array.Clear(colors);
        if (motion != null) Move(motion, time);
        for (var i = 0; i < bones.Length; i++)
        {
            var own = Matrix3x2.CreateScale(scales[i]) * Matrix3x2.CreateRotation(turns[i] * MathF.PI / 180);
            own.Translation = places[i];
            var parent = rig.Bones[i].Parent;
            // Reads the parent's matrix from this same pass, so the rig must list parents before
            // their children.
            bones[i] = parent >= 0 ? own * bones[parent] : own;
        }
    }

    void Move(RigMotion motion, float time)
    {
        foreach (var (bone, change, keys) in motion.Bones)
        {
            if (!keys.TryGet(time, out var value)) continue;
            switch (change)
            {
                // Keys are relative to rest: 30 degrees with a key of 15 gives 45, while scales
                // multiply. A bone without a value keeps its rest.
                case BoneChange.Turn: turns[bone] += value.X; break;
                case BoneChange.Move: places[bone] += value; break;
                default: scales[bone] *= value; break;
            }
        }
        foreach (var (slot, keys) in motion.Shown)
            if (keys.TryGet(time, out var piece)) shown[slot] = piece;
        foreach (var (slot, keys) in motion.Colors)
            if (keys.TryGet(time, out var color)) colors[slot] = color;
    }
}
