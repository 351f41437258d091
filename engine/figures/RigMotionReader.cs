/*
 * Builds the RigMotion of one clip and hands it on to ClipReader with the same element. Read goes
 * through the children, Find turns a bone's or slot's name into its index in the rig, and Add
 * reads one attribute through KeyText into the list that its callback fills. A wrong name costs
 * only that child and a wrong key only that attribute; both are complained of at the child's line.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads a clip of a rig. Beside what all clips have, it moves bones, <c>bone name="Head" turn="0:0 0.5:10 1:0" move="0:0,0 0.5:0,4"</c>,
/// and changes slots, <c>slot name="Eye" shows="0:Open 0.9:Shut"</c>.
/// </summary>
sealed class RigMotionReader(Rig rig, ContentReader reader)
{
    // limbs start and stop softly
    const Ease Softly = Ease.InOutSine;

    public MotionClip Read(Element element)
    {
        // Holds for the keys of the whole clip that name no ease themselves.
        var ease = reader.Read(element, "ease", Softly);
        var bones = new List<(int, BoneChange, Keys<Vector2>)>();
        var shown = new List<(int, Keys<string>)>();
        var colors = new List<(int, Keys<Color>)>();
        // Add raises this to the longest row of keys, so it must be read only after the loop.
        var length = 0f;
        foreach (var part in element.Children)
        {
            if (part.Name == "bone" && Find(part, rig.FindBone, rig.Bones.Select(static bone => bone.Name)) is { } bone)
            {
                reader.Expect(part, "name", "turn", "move", "scale");
                // A turn is a single number, carried in X with Y at 0, so that turns, moves and
                // scales fit into one list of Vector2 keys.
                Add(part, "turn", ease, static text => new Vector2(KeyText.Number(text), 0),
                    keys => bones.Add((bone, BoneChange.Turn, keys)));
                Add(part, "move", ease, Pair, keys => bones.Add((bone, BoneChange.Move, keys)));
                Add(part, "scale", ease, Pair, keys => bones.Add((bone, BoneChange.Scale, keys)));
            }
            if (part.Name == "slot" && Find(part, rig.FindSlot, rig.Slots.Select(static slot => slot.Name)) is { } slot)
            {
                reader.Expect(part, "name", "shows", "color");
                Add(part, "shows", ease, static text => text, keys => shown.Add((slot, keys)));
                Add(part, "color", ease, Color.Parse, keys => colors.Add((slot, keys)));
            }
        }
        return ClipReader.Read(element, reader, new RigMotion([.. bones], [.. shown], [.. colors], length));

        void Add<T>(Element part, string attribute, Ease ease, Func<string, T> value, Action<Keys<T>> add)
        {
            if (part[attribute] is not { } text) return;
            try
            {
                // Comes first because it may throw: one bad key then drops its whole row and
                // leaves length and the lists untouched.
                var keys = KeyText.Read(text, ease, value);
                length = MathF.Max(length, keys.Length);
                add(keys);
            }
            catch (FormatException exception) { reader.Complain(part.At, exception.Message); }
        }
    }

    /// <summary>
    /// Gives null after complaining, which makes the pattern in Read skip the child.
    /// </summary>
    int? Find(Element part, Func<string, int> find, IEnumerable<string> names)
    {
        var name = part["name"] ?? "";
        if (find(name) is >= 0 and var index) return index;
        reader.Complain(part.At, $"The rig has no {part.Name} \"{name}\".{NearMiss.Hint(name, names)}");
        return null;
    }

    /// <summary>One number counts for both.</summary>
    static Vector2 Pair(string text) => text.Split(',') switch
    {
        [var both] => new Vector2(KeyText.Number(both)),
        [var x, var y] => new Vector2(KeyText.Number(x), KeyText.Number(y)),
        _ => throw new FormatException($"\"{text}\" must be x,y."),
    };
}
