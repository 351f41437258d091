using System.Numerics;

namespace Engine;

/// <summary>
/// How a picture is stretched along one axis: four places (X) with the pixels that come there (Y), and even steps in between.
/// </summary>
[System.Runtime.CompilerServices.InlineArray(4)]
struct Stops
{
    Vector2 first;

    /// <summary>The borders keep their size, and what lies between them fills the rest.</summary>
    /// <param name="from">The first pixel in the sheet, a rim included; <paramref name="to"/> is the last, perhaps a lower one.</param>
    /// <param name="scale">Pixels for a unit.</param>
    public static Stops Stretch(float start, float end, float low, float high, float from, float to, float scale,
        bool rimBefore, bool rimAfter)
    {
        // too short for both borders, it shrinks them
        var shrink = MathF.Min(1, MathF.Abs(end - start) / MathF.Max(low + high, 0.001f));
        var step = MathF.Sign(to - from);
        var (before, after) = (rimBefore ? Cut.Rim : 0, rimAfter ? Cut.Rim : 0);
        var stops = new Stops();
        stops[0] = new(start - before / scale, from);
        stops[1] = new(start + low * shrink, from + step * (before + low * scale));
        stops[2] = new(end - high * shrink, to - step * (after + high * scale));
        stops[3] = new(end + after / scale, to);
        return stops;
    }

    /// <summary>Leaves out what lies before and after.</summary>
    public readonly Stops Crop(float start, float end)
    {
        var cropped = new Stops();
        for (var i = 0; i < 4; i++) cropped[i] = At(Math.Clamp(this[i].X, start, MathF.Max(start, end)));
        return cropped;
    }

    readonly Vector2 At(float place)
    {
        for (var i = 1; i < 4; i++)
        {
            if (place > this[i].X && i < 3) continue;
            var (a, b) = (this[i - 1], this[i]);
            return new Vector2(place, b.X > a.X ? a.Y + (b.Y - a.Y) * (place - a.X) / (b.X - a.X) : a.Y);
        }
        return this[3];
    }
}
