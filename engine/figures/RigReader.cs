/*
 * Builds a rig in an order that matters: bones, slots, skins, then clips, since each looks up by
 * name what was read before it. The bones and slots gather in two lists that the finished Rig
 * takes over as they are. Names that aren't found are complained of and reading goes on, with bone
 * 0 for a bone and without the change for a skin's slot.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads <c>rig</c> with its <c>bone name="Head" in="Chest" at="0 40"</c>, its <c>slot name="Eye" bone="Head" shows="Open"</c>
/// in the order of drawing, its <c>skin</c>s, which hold changed slots, and its <c>clip</c>s.
/// </summary>
sealed class RigReader
{
    readonly ContentReader reader;
    readonly List<RigBone> bones = [];
    readonly List<RigSlot> slots = [];

    RigReader(ContentReader reader) => this.reader = reader;

    public static Rig Read(Element element, ContentReader reader) => new RigReader(reader).Rig(element);

    Rig Rig(Element element)
    {
        reader.Expect(element, "name");
        // Bones not yet added. Each AddBone takes at least one away, its parents included, which
        // ends the loop.
        var unread = element.All("bone").ToList();
        while (unread.Count > 0) AddBone(unread[0], unread);
        foreach (var part in element.Children)
        {
            switch (part.Name)
            {
                case "slot":
                    var bone = FindBone(part["bone"] ?? "", part.At);
                    // Supplies what the element leaves out: nothing shown, no shift or turn, full
                    // size, white.
                    slots.Add(Slot(part, new RigSlot("", bone, "", default, 0, Vector2.One, false, Color.White)));
                    break;
                // Read before or after this loop; named here only to keep them from the complaint
                // below.
                case "bone" or "skin" or "clip": break;
                default:
                    reader.Complain(part.At, $"A rig has no \"{part.Name}\".{NearMiss.Hint(part.Name, ["bone", "slot", "skin", "clip"])}");
                    break;
            }
        }
        var rig = new Rig(element["name"] ?? "", bones, slots);
        // Of two skins with the same name the later one counts, and so it is with clips.
        foreach (var skin in element.All("skin")) rig.Skins[skin["name"] ?? ""] = Skin(skin);
        var clips = new RigMotionReader(rig, reader);
        foreach (var clip in element.All("clip")) rig.Clips[clip["name"] ?? ""] = clips.Read(clip);
        return rig;
    }

    /// <summary>After its parent, wherever that stands in the file.</summary>
    void AddBone(Element element, List<Element> unread)
    {
        // Must go before the parent is sought, or bones that name each other in a ring would
        // recurse without end. If Head in Chest is written before Chest, Head leaves the list,
        // Chest is added as 0, then Head as 1 with parent 0.
        unread.Remove(element);
        if (unread.Find(other => other["name"] == element["in"]) is { } parent) AddBone(parent, unread);
        bones.Add(Bone(element));
    }

    RigBone Bone(Element element)
    {
        reader.Expect(element, "name", "in", "at", "turn", "scale");
        // The parent has been added by now, so its index is below this bone's own.
        var parent = element["in"] is { } name ? FindBone(name, element.At) : -1;
        var at = reader.Read(element, "at", Vector2.Zero);
        var turn = reader.Read(element, "turn", 0f);
        return new RigBone(element["name"] ?? "", parent, at, turn, reader.Read(element, "scale", Vector2.One));
    }

    /// <summary>
    /// A blank slot is given as like for the rig's slots, and the rig's own slot for a skin's, so a
    /// skin only writes what differs.
    /// </summary>
    RigSlot Slot(Element element, RigSlot like)
    {
        reader.Expect(element, "name", "bone", "shows", "at", "turn", "scale", "flip", "color");
        return new RigSlot(element["name"] ?? "", element["bone"] is { } bone ? FindBone(bone, element.At) : like.Bone,
            element["shows"] ?? like.Shows,
            reader.Read(element, "at", like.At), reader.Read(element, "turn", like.Turn), reader.Read(element, "scale", like.Scale),
            reader.Read(element, "flip", like.Flip), reader.Read(element, "color", like.Color));
    }

    List<RigSlot> Skin(Element element)
    {
        // A full copy, with changes put in the same places: the slot indexes that clips hold mean
        // the same slot in a skin.
        var changed = slots.ToList();
        foreach (var part in element.All("slot"))
        {
            var index = slots.FindIndex(slot => slot.Name == part["name"]);
            if (index >= 0) changed[index] = Slot(part, slots[index]);
            else reader.Complain(part.At, $"The rig has no slot \"{part["name"]}\"."
                + NearMiss.Hint(part["name"] ?? "", slots.Select(static slot => slot.Name)));
        }
        return changed;
    }

    int FindBone(string name, FileLine at)
    {
        var index = bones.FindIndex(bone => bone.Name == name);
        if (index < 0) reader.Complain(at, $"There is no bone \"{name}\".{NearMiss.Hint(name, bones.Select(static bone => bone.Name))}");
        // Not found becomes 0, as -1 would mean a root.
        return Math.Max(index, 0);
    }
}
