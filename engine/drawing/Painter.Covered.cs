using System.Numerics;

namespace Engine;

public sealed partial class Painter
{
    /// <summary>An upright piece of a sheet between two opposite corners on the screen, and the same corners in the sheet.</summary>
    readonly record struct Piece(Sheet Sheet, (int, bool) Fit, Vector2 From, Vector2 To, Vector2 SourceFrom, Vector2 SourceTo, uint Color);

    internal Covers Covers { get; } = new();

    bool IsUpright => right.Y == 0 && up.X == 0;

    /// <summary>Whether all of a rectangle of the object will be drawn over within this frame.</summary>
    public bool IsCovered(in Rect place) =>
        Covers.Any && IsUpright && IsHidden(ToPixels(place.Min), ToPixels(place.Max), out var seen, out var hidden) && hidden == seen;

    bool IsHidden(Vector2 corner, Vector2 opposite, out Rect seen, out Rect hidden)
    {
        (seen, hidden) = (Between(corner, opposite), default);
        return !deep && Covers.Hide(ref seen, out hidden);
    }

    /// <summary>The nine fields of a stretched picture, if a cover hides enough of it.</summary>
    bool DrawAroundCovers(Sheet sheet, in Stops columns, in Stops rows, uint color)
    {
        var (first, last) = (ToPixels(new(columns[0].X, rows[0].X)), ToPixels(new(columns[3].X, rows[3].X)));
        if (!IsHidden(first, last, out var seen, out var hidden)) return false;
        for (var i = 0; i < 9; i++)
        {
            var (left, bottom, right, top) = (columns[i % 3], rows[i / 3], columns[i % 3 + 1], rows[i / 3 + 1]);
            var (from, to) = (ToPixels(new(left.X, bottom.X)), ToPixels(new(right.X, top.X)));
            Around(new(sheet, default, from, to, new(left.Y, bottom.Y), new(right.Y, top.Y), color), seen, hidden);
        }
        return true;
    }

    /// <summary>Draws what lies above, below and beside the hidden pixels.</summary>
    void Around(in Piece piece, in Rect seen, in Rect hidden)
    {
        // it is needed as soon as the cover goes
        piece.Sheet.LastDrawn = sheets.Frame;
        if (hidden == seen) return;
        Strip(piece, seen.Min, new(seen.Right, hidden.Y));
        Strip(piece, new(seen.X, hidden.Y), new(hidden.X, hidden.Top));
        Strip(piece, new(hidden.Right, hidden.Y), new(seen.Right, hidden.Top));
        Strip(piece, new(seen.X, hidden.Top), seen.Max);
    }

    void Strip(in Piece piece, Vector2 min, Vector2 max)
    {
        (min, max) = (Vector2.Max(min, Vector2.Min(piece.From, piece.To)), Vector2.Min(max, Vector2.Max(piece.From, piece.To)));
        if (min.X >= max.X || min.Y >= max.Y) return;
        Join(piece.Sheet, 4, piece.Fit);
        var first = batch.Add(4, rectangle.Length, out var places, out var coords, out var colors, out var corners);
        (places[0], places[1], places[2], places[3]) = (min, new(max.X, min.Y), max, new(min.X, max.Y));
        var step = (piece.SourceTo - piece.SourceFrom) / (piece.To - piece.From);
        for (var i = 0; i < 4; i++) coords[i] = piece.SourceFrom + (places[i] - piece.From) * step;
        for (var i = 0; i < rectangle.Length; i++) corners[i] = (ushort)(first + rectangle[i]);
        colors.Fill(piece.Color);
    }

    static Rect Between(Vector2 corner, Vector2 opposite) => Rect.Between(Vector2.Min(corner, opposite), Vector2.Max(corner, opposite));
}
