using System.Numerics;

namespace Engine;

/// <summary>
/// The large opaque rectangles of a frame: backgrounds, and the windows of popups. What lies behind them needn't be drawn, and
/// without a graphics card each pixel that is drawn counts.
/// </summary>
sealed class Covers
{
    // in pixels: a smaller rectangle saves less than asking for it costs
    const float LeastCover = 40_000, LeastCutOut = 4000;

    // smoothing blends a picture's rim with what lies beside it
    const float Blurred = 3;

    // the nearest first; those that have been drawn are taken off the end
    readonly List<(int Entry, Rect Pixels)> ahead = [];
    Rect screen;

    public bool Any => ahead.Count > 0;

    public void Collect(ReadOnlySpan<Lineup.Entry> entries, ReadOnlySpan<Matrix4x4> views, in Rect place)
    {
        screen = place;
        ahead.Clear();
        for (var i = entries.Length - 1; i > 0; i--)
        {
            if (entries[i] is not { Alpha: >= 1, Clip: null, Renderer: { Material: null, Solid: { } solid } renderer }) continue;
            var toPixels = renderer.Node.World3D * views[entries[i].Camera];
            if (toPixels is not { M12: 0, M21: 0, M14: 0, M24: 0 } || ClipWindow.InPixels(solid, toPixels) is not { } seen) continue;
            var sure = Sure(seen);
            if (sure.Width * sure.Height >= LeastCover) ahead.Add((i, sure));
        }
    }

    /// <summary>This entry of the lineup is drawn now: only those after it can cover it.</summary>
    public void Reach(int entry)
    {
        while (ahead.Count > 0 && ahead[^1].Entry <= entry) ahead.RemoveAt(ahead.Count - 1);
    }

    /// <summary>Whether it is worth leaving something of these pixels out.</summary>
    /// <param name="pixels">Comes back without what lies beyond the screen.</param>
    /// <param name="hidden">The largest part of them that one cover hides.</param>
    public bool Hide(ref Rect pixels, out Rect hidden)
    {
        (pixels, hidden) = (pixels.Intersect(screen), default);
        foreach (var (_, cover) in ahead)
            if (pixels.Intersect(cover) is var part && part.Width * part.Height > hidden.Width * hidden.Height) hidden = part;
        return hidden == pixels || hidden.Width * hidden.Height >= LeastCutOut;
    }

    /// <summary>The whole pixels that are certainly opaque. At the screen's edge no rim is left for what lies behind.</summary>
    Rect Sure(in Rect seen)
    {
        var (inner, nearly) = (seen.Grow(-Blurred), screen.Grow(-1));
        var left = seen.X <= nearly.X ? screen.X : MathF.Ceiling(inner.X);
        var upper = seen.Y <= nearly.Y ? screen.Y : MathF.Ceiling(inner.Y);
        var right = seen.Right >= nearly.Right ? screen.Right : MathF.Floor(inner.Right);
        var lower = seen.Top >= nearly.Top ? screen.Top : MathF.Floor(inner.Top);
        return new Rect(left, upper, MathF.Max(0, right - left), MathF.Max(0, lower - upper));
    }
}
