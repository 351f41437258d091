/*
 * Turns sprites and loose triangles into corners in a shared batch, which Flush puts on the
 * canvas. A sprite goes through Find, which yields its cut of a sheet and sets look, and then
 * through Quad; Triangles sets look itself. Both call Join before batch.Add, because Join may
 * first have to flush what was gathered under other settings. So look has to be set before Join,
 * and Place has to run before ToPixels or Turn.
 */
using System.Numerics;

namespace Engine;

public sealed partial class Painter
{
    // drawn smaller than this, a picture is taken from a copy of half its size
    const float Reduced = 0.6f;

    readonly Texture clear = new("clear", Vector2.One, static _ => Texture.ClearPixel());

    Cut Find(Sprite sprite)
    {
        // A mixed sprite already carries the material in its pixels, so look stays null for it
        // below; otherwise the material would be applied twice.
        var mixed = Material?.Mix(sprite);
        sprite = mixed ?? sprite;
        if (sprite.Cut is not { } cut || !cut.Patch.LiesIn(sheets))
            sprite.Cut = cut = Cut.Of(sheets.Find(sprite.Texture), sprite.Texture.Size, sprite.Source);
        look = mixed == null ? Material?.Shader(sprite.Texture, cut.Patch, sheets) : null;
        return cut;
    }

    /// <param name="corner">Where the lower left corner lies.</param>
    /// <param name="across">From there to the lower right one.</param>
    /// <param name="along">From there to the upper left one.</param>
    void Quad(Cut cut, Vector2 corner, Vector2 across, Vector2 along, uint color)
    {
        // Measured before the rim widens the quad, as the rim is no part of the size compared
        // there.
        var fit = Fit(cut, corner, across, along);
        // The rim is a fraction of the sides, so the corner moves out before across and along
        // grow.
        var bottomLeft = corner - across * cut.RimMin.X - along * cut.RimMin.Y;
        across *= 1 + cut.RimMin.X + cut.RimMax.X;
        along *= 1 + cut.RimMin.Y + cut.RimMax.Y;
        if (Covers.Any && across.Y == 0 && along.X == 0 && IsHidden(bottomLeft, bottomLeft + across + along, out var seen, out var hidden))
        {
            // Sheets count y downwards, so the lower left corner pairs From.X with To.Y.
            var (from, to) = (new Vector2(cut.From.X, cut.To.Y), new Vector2(cut.To.X, cut.From.Y));
            Around(new(cut.Patch.Sheet, fit, bottomLeft, bottomLeft + across + along, from, to, color), seen, hidden);
            return;
        }

        Join(cut.Patch.Sheet, 4, fit);
        var first = batch.Add(4, 6, out var places, out var coords, out var colors, out var corners);
        places[3] = bottomLeft + across + along;
        places[2] = bottomLeft + along;
        places[1] = bottomLeft + across;
        places[0] = bottomLeft;
        coords[3] = new Vector2(cut.To.X, cut.From.Y);
        coords[2] = cut.From;
        coords[1] = cut.To;
        coords[0] = new Vector2(cut.From.X, cut.To.Y);
        colors.Fill(color);
        corners[5] = corners[2] = (ushort)(first + 2);
        corners[4] = (ushort)(first + 3);
        corners[3] = corners[1] = (ushort)(first + 1);
        corners[0] = (ushort)first;
    }

    /// <summary>How often a sprite's pixels are halved to fit the screen, and whether they are then shown one for one.</summary>
    (int Halved, bool Exact) Fit(Cut cut, Vector2 corner, Vector2 across, Vector2 along)
    {
        if (deep) return default;
        // Squares are compared, which spares a root. A cut 100 pixels wide, shown 25 wide, starts
        // at 60, is halved twice and stops at 15, so the copy is 25 wide too.
        var (halved, width, shown) = (0, cut.Pixels.X * Reduced, across.LengthSquared());
        for (; shown < width * width && halved < Sheet.MostHalved; width /= 2) halved++;
        if (halved > cut.Halves) return (halved, false);
        var size = cut.Pixels / (1 << halved);
        // Up on the screen is negative y, so an unturned, unstretched quad gives zero here; a
        // turned or mirrored one doesn't.
        var stretched = Vector2.Abs(across - new Vector2(size.X, 0)) + Vector2.Abs(along + new Vector2(0, size.Y));
        var off = stretched + Vector2.Abs(corner - Vector2.Round(corner));
        return (halved, off.X + off.Y < 0.01f);
    }

    void Join(Sheet sheet, int more, (int Halved, bool Exact) fit = default)
    {
        var add = Additive || Material is { Look.IsAdditive: true };
        if (batch.Takes(sheet, look, fit.Halved, fit.Exact, add, more)) return;
        Flush();
        batch.Takes(sheet, look, fit.Halved, fit.Exact, add, more);
    }

    uint Tint(Color color)
    {
        // The group's opacity changes only the highest byte: 0.5 under an Alpha of 0.5 gives 64.
        return Byte(color.A * Alpha) << 24 | Byte(color.R) << 16 | Byte(color.G) << 8 | Byte(color.B);
        static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    }

    void Triangles(Patch patch, Texture texture, ReadOnlySpan<Vector2> places, ReadOnlySpan<Vector2> coords,
        ReadOnlySpan<ushort> corners, Color color)
    {
        look = Material?.Shader(texture, patch, sheets);
        Join(patch.Sheet, places.Length);
        var first = batch.Add(places.Length, corners.Length, out var newPlaces, out var newCoords, out var colors, out var newCorners);
        colors.Fill(Tint(color));
        for (var i = 0; i < places.Length; i++)
        {
            newPlaces[i] = ToPixels(places[i]);
            // With a height of 10, a scale of 2 and the patch at 8, a y of 10 lands on 8 and a y
            // of 0 on 28.
            newCoords[i] = patch.Corner + new Vector2(coords[i].X, texture.Size.Y - coords[i].Y) * patch.Scale;
        }
        // Callers count from 0, but the batch may already hold corners.
        for (var i = 0; i < corners.Length; i++) newCorners[i] = (ushort)(first + corners[i]);
    }

    /// <summary>A transparent pixel of it: the graphics card gets the whole sheet, and keeps what is in use.</summary>
    internal void DrawUnseen(Patch patch, Vector2 at)
    {
        // Flush reads deep, so what was gathered has to go out before it changes.
        Flush();
        (look, deep) = (null, false);
        Strip(new(patch.Sheet, default, at, at + Vector2.One, patch.Corner, patch.Corner + Vector2.One, Color: 0), at, at + Vector2.One);
        Flush();
    }

    /// <summary>A transparent pixel as a material shows it: the graphics card makes a program for its look, and keeps it.</summary>
    internal void DrawUnseen(Material material, Vector2 at)
    {
        Place(Matrix4x4.CreateTranslation(at.X, at.Y, 0));
        (Alpha, Additive, Material) = (1, false, material.WithAllPictures(clear));
        Draw(clear, [default, Vector2.UnitX, Vector2.UnitY], [default, Vector2.UnitX, Vector2.UnitY], [0, 1, 2], Color.White);
        Flush();
    }

    /// <summary>
    /// Under a deep matrix this returns local unchanged, and Flush hands the matrix to the canvas
    /// instead.
    /// </summary>
    Vector2 ToPixels(Vector2 local) => origin + Turn(local);

    /// <summary>
    /// Without the origin, for sides and directions rather than places.
    /// </summary>
    Vector2 Turn(Vector2 local) => right * local.X + up * local.Y;
}
