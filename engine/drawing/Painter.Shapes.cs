using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    static readonly ushort[] rectangle = [0, 1, 2, 0, 2, 3];

    /// <summary>Draws a sprite around its pivot, moved, turned, stretched or mirrored within the object.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 at, Color color)
    {
        var size = sprite.Size;
        Quad(Find(sprite), ToPixels(Vector2.Transform(-sprite.Pivot * size, at)),
            Turn(new Vector2(at.M11, at.M12) * size.X), Turn(new Vector2(at.M21, at.M22) * size.Y), Tint(color));
    }

    /// <summary>Draws a sprite into a rectangle so that its borders keep their size and only what lies between them stretches.</summary>
    /// <param name="shown">The part of the rectangle that is to be seen.</param>
    public void DrawSliced(Sprite sprite, Rect place, Rect shown, Color color)
    {
        var (cut, border) = (Find(sprite), sprite.Border);
        var (from, to, scale) = (cut.From, cut.To, cut.Patch.Scale);
        var columns = Stops.Stretch(place.X, place.Right, border.X, border.Z, from.X, to.X, scale.X, cut.RimMin.X > 0, cut.RimMax.X > 0);
        var rows = Stops.Stretch(place.Y, place.Top, border.Y, border.W, to.Y, from.Y, scale.Y, cut.RimMin.Y > 0, cut.RimMax.Y > 0);
        // its own edges keep their smoothing rim
        if (shown != place)
        {
            columns = columns.Crop(shown.X > place.X ? shown.X : float.MinValue, shown.Right < place.Right ? shown.Right : float.MaxValue);
            rows = rows.Crop(shown.Y > place.Y ? shown.Y : float.MinValue, shown.Top < place.Top ? shown.Top : float.MaxValue);
        }

        if (Covers.Any && IsUpright && DrawAroundCovers(cut.Patch.Sheet, columns, rows, Tint(color))) return;
        Join(cut.Patch.Sheet, 16);
        var first = batch.Add(16, 54, out var places, out var coords, out var colors, out var corners);
        colors.Fill(Tint(color));
        for (var i = 0; i < 16; i++)
        {
            var (column, row) = (columns[i % 4], rows[i / 4]);
            places[i] = ToPixels(new Vector2(column.X, row.X));
            coords[i] = new Vector2(column.Y, row.Y);
        }
        for (var i = 0; i < 9; i++)
        {
            var corner = first + i / 3 * 4 + i % 3;
            ReadOnlySpan<ushort> quad =
                [(ushort)corner, (ushort)(corner + 1), (ushort)(corner + 5), (ushort)corner, (ushort)(corner + 5), (ushort)(corner + 4)];
            quad.CopyTo(corners[(i * 6)..]);
        }
    }

    /// <summary>Draws a sector of a sprite, as a clock's hand sweeps over it from the top.</summary>
    /// <param name="turn">1 for all of it; negative against the clock.</param>
    public void DrawSector(Sprite sprite, Rect place, float turn, Color color)
    {
        if (MathF.Abs(turn) >= 1) { Draw(sprite, place, color); return; }
        var reach = place.Size.Length();
        var (middle, circle) = (place.Center, SKRect.Create(place.Center.X - reach, place.Center.Y - reach, reach * 2, reach * 2));
        using var outline = new SKPathBuilder();
        outline.MoveTo(middle.X, middle.Y);
        outline.ArcTo(circle, 90, -360 * turn, forceMoveTo: false);
        outline.Close();
        using var sector = outline.Detach();

        // cut by the canvas, which smooths the hand's edge
        Canvas.Save();
        canvas.ClipPath(sector, antialias: true);
        Draw(sprite, place, color);
        Flush();
        canvas.Restore();
    }

    /// <summary>Draws triangles out of a texture.</summary>
    /// <param name="places">In the object's own coordinates.</param>
    /// <param name="coords">The same corners in the texture, in its units, from its lower left corner.</param>
    /// <param name="corners">Three for each triangle, counted from 0.</param>
    public void Draw(Texture texture, ReadOnlySpan<Vector2> places, ReadOnlySpan<Vector2> coords,
        ReadOnlySpan<ushort> corners, Color color) =>
        Triangles(sheets.Find(texture), texture, places, coords, corners, color);

    /// <summary>Fills a rectangle with a texture that begins again at its edges.</summary>
    /// <param name="source">In units of the texture, from its lower left corner; it may reach beyond.</param>
    public void DrawTiled(Texture texture, Rect place, Rect source, Color color) =>
        Triangles(sheets.FindTile(texture), texture,
            [place.Min, new(place.Right, place.Y), place.Max, new(place.X, place.Top)],
            [source.Min, new(source.Right, source.Y), source.Max, new(source.X, source.Top)], rectangle, color);
}
