/*
 * Lines up a group's members along one axis and sizes them by the wishes they report. The
 * inherited Arrange measures an axis and then at once arranges it, so ArrangeMembers reads the
 * wishes that MeasureMembers has just collected. Along the line the members share the room; across
 * it each is sized and aligned by itself. Row and Column only choose the axis.
 */
namespace Engine;

/// <summary>Objects one after the other.</summary>
public abstract class Line : LayoutGroup
{
    /// <summary>
    /// One per member, at the same index, for the axis measured last; arranging the other axis
    /// without measuring it again would use wrong sizes.
    /// </summary>
    readonly List<Wish> wishes = [];
    float spacing;
    bool stretch;

    [Authored(Optional = true)] public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Makes all objects as thick as the line has room for.</summary>
    [Authored(Optional = true)] public bool Stretch { get => stretch; set => Set(ref stretch, value); }

    /// <summary>The axis that it runs along.</summary>
    private protected abstract int Along { get; }

    private protected override Wish MeasureMembers(int axis)
    {
        wishes.Clear();
        var (least, preferred, flexible) = (0f, 0f, 0f);
        foreach (var member in Members)
        {
            var wish = Measuring.Wish(member, axis);
            wishes.Add(wish);
            (least, preferred, flexible) = axis == Along
                ? (least + wish.Least, preferred + wish.Preferred, flexible + wish.Flexible)
                : (MathF.Max(least, wish.Least), MathF.Max(preferred, wish.Preferred), MathF.Max(flexible, wish.Flexible));
        }
        var gaps = axis == Along ? Gaps : 0;
        return new Wish(least + gaps, preferred + gaps, flexible);
    }

    float Gaps => spacing * Math.Max(Members.Count - 1, 0);

    private protected override void ArrangeMembers(int axis, float room)
    {
        if (axis == Along) ArrangeAlong(axis, room);
        else ArrangeAcross(axis, room);
    }

    void ArrangeAcross(int axis, float room)
    {
        for (var i = 0; i < Members.Count; i++)
        {
            var wish = wishes[i];
            // The upper bound is raised to the least wish because Math.Clamp throws when its
            // bounds cross; such a member sticks out of the room.
            float? size = stretch
                || wish.Flexible > 0 ? room : wish.Fixed ? null : Math.Clamp(wish.Preferred, wish.Least, MathF.Max(room, wish.Least));
            Measuring.Place(Members[i].Area!, axis, Start(axis, room, size ?? wish.Preferred), size);
        }
    }

    void ArrangeAlong(int axis, float room)
    {
        var (least, preferred, flexible) = (0f, 0f, 0f);
        foreach (var wish in wishes)
        {
            least += wish.Least;
            preferred += wish.Preferred;
            flexible += wish.Flexible;
        }
        // With room 100, no gaps and two members that prefer 80 but need 40, this is -60; shrink
        // is 60 / 80 = 0.75, and each gets 50.
        var over = room - Gaps - preferred;
        // too little room: all give way alike, down to the least they need
        var shrink = over < 0 && preferred > least ? MathF.Min(-over / (preferred - least), 1) : 0;
        // Flexible wishes that sum to less than 1 take only that part: 0.5 of 100 spare gives 50,
        // and Start aligns within the rest.
        var share = over > 0 && flexible > 0 ? over / MathF.Max(flexible, 1) : 0;

        var used = preferred - shrink * (preferred - least) + share * flexible + Gaps;
        var at = Start(axis, room, used);
        for (var i = 0; i < Members.Count; i++)
        {
            var wish = wishes[i];
            var size = wish.Preferred - shrink * (wish.Preferred - wish.Least) + share * wish.Flexible;
            Measuring.Place(Members[i].Area!, axis, at, wish.Fixed ? null : size);
            at += size + spacing;
        }
    }
}

/// <summary>From left to right.</summary>
public sealed class Row : Line
{
    private protected override int Along => 0;
}

/// <summary>From top to bottom.</summary>
public sealed class Column : Line
{
    private protected override int Along => 1;
}
