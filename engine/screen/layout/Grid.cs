using System.Numerics;

namespace Engine;

/// <summary>Objects of one size in rows, or in columns.</summary>
public sealed class Grid : LayoutGroup
{
    Vector2 cell = new(100), spacing;
    int count;
    bool down;

    [Authored(Optional = true)] public Vector2 Cell { get => cell; set => Set(ref cell, value); }
    [Authored(Optional = true)] public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Objects in each row; 0 for as many as there is room for.</summary>
    [Authored(Optional = true)] public int Count { get => count; set => Set(ref count, value); }

    /// <summary>Fills from top to bottom first: then <see cref="Count"/> is the length of each column.</summary>
    [Authored(Optional = true)] public bool Down { get => down; set => Set(ref down, value); }

    int First => down ? 1 : 0;

    /// <summary>Along the axis that is filled first.</summary>
    int PerLine => Math.Min(count > 0 ? count : Fitting, Math.Max(Members.Count, 1));

    float Room => Node.Area!.Size[First] - Padding.Both(First);
    int Fitting => Math.Max(1, (int)((Room + spacing[First] + 0.01f) / MathF.Max(cell[First] + spacing[First], 1)));

    int Cells(int axis) => axis == First ? PerLine : (Members.Count + PerLine - 1) / PerLine;

    float Length(int axis) => Math.Max(Cells(axis) * (cell[axis] + spacing[axis]) - spacing[axis], 0);

    private protected override Wish MeasureMembers(int axis) => new(Length(axis), Length(axis));

    private protected override void ArrangeMembers(int axis, float room)
    {
        var start = Start(axis, room, Length(axis));
        for (var i = 0; i < Members.Count; i++)
        {
            var index = axis == First ? i % PerLine : i / PerLine;
            Measuring.Place(Members[i].Area!, axis, start + index * (cell[axis] + spacing[axis]), cell[axis]);
        }
    }
}
