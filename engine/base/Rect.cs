/*
 * Keeps an axis-aligned rectangle as an immutable value: corners and size are worked out from the
 * four stored numbers, and each operation returns a new rectangle.
 */
using System.Numerics;

namespace Engine;

/// <summary>A rectangle whose y runs upwards: (X, Y) is its lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(Right, Top);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    /// <summary>
    /// Left and bottom edges count, right and top don't, so of two neighbours just one holds a
    /// point on their shared edge.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    public bool Overlaps(in Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    public Rect Intersect(in Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        // The outer Max stops the upper corner from falling below min: 0 to 2 against 5 to 7 gives
        // Max(5, 2) = 5, so width 0, not -3.
        return Between(min, Vector2.Max(min, Vector2.Min(Max, other.Max)));
    }

    /// <summary>The smallest rectangle around this one after it was moved, turned or stretched.</summary>
    public Rect Turned(in Matrix3x2 by)
    {
        // After a turn any corner may be the outermost, so all four are moved.
        var (a, b) = (Vector2.Transform(Min, by), Vector2.Transform(Max, by));
        var (c, d) = (Vector2.Transform(new Vector2(X, Top), by), Vector2.Transform(new Vector2(Right, Y), by));
        return Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    public Rect Grow(float by) => new(X - by, Y - by, Width + by * 2, Height + by * 2);
}
