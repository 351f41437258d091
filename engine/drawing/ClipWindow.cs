using System.Numerics;

namespace Engine;

/// <summary>The pixels that a clip and those around it leave open. The rows of a long list that lie beyond needn't be drawn.</summary>
readonly struct ClipWindow
{
    /// <summary>How far a text or a figure may reach beyond its rectangle and still be seen, in canvas units.</summary>
    const float Overhang = 100;

    readonly Rect near;
    readonly bool isShut;

    /// <param name="scale">How many pixels a unit of the canvases has.</param>
    public ClipWindow(Clip? innermost, in Matrix4x4 view, float scale)
    {
        Clip = innermost;
        var (min, max) = (new Vector2(-1e6f), new Vector2(1e6f));
        for (var clip = innermost; clip != null; clip = clip.Outer)
        {
            if (InPixels(clip.Node.Area!.Rect, clip.Node.World3D * view) is { } open)
                (min, max) = (Vector2.Max(min, open.Min), Vector2.Min(max, open.Max));
        }
        isShut = min.X > max.X || min.Y > max.Y;
        near = Rect.Between(min - new Vector2(Overhang * scale), max + new Vector2(Overhang * scale));
    }

    public Clip? Clip { get; }

    public bool Hides(Renderer renderer, in Matrix4x4 toPixels) => Clip != null
        && (isShut || renderer is Graphic { Bounds: { } bounds } && InPixels(bounds, toPixels) is { } covered && !covered.Overlaps(near));

    /// <summary>The upright rectangle around it; nothing when a corner lies behind the eye.</summary>
    public static Rect? InPixels(in Rect bounds, in Matrix4x4 toPixels)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        ReadOnlySpan<Vector2> corners = [bounds.Min, bounds.Max, new(bounds.X, bounds.Top), new(bounds.Right, bounds.Y)];
        foreach (var corner in corners)
        {
            var seen = Vector4.Transform(new Vector4(corner, 0, 1), toPixels);
            if (seen.W <= 0) return null;
            var at = new Vector2(seen.X, seen.Y) / seen.W;
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        return Rect.Between(min, max);
    }
}
