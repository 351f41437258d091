using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Takes what the renderers draw, object by object, and puts it on the picture in as few goes as possible.</summary>
public sealed partial class Painter
{
    // drawn smaller than this, a picture is taken from a copy of half its size
    const float Reduced = 0.6f;

    readonly Batch batch = new();
    readonly SKPaint paint = new() { IsAntialias = true };
    SKCanvas canvas = null!;
    Sheets sheets = new(1);
    SKMatrix matrix;
    Vector2 right, up, origin;
    bool deep, clipped;
    SKShader? look;

    /// <summary>The opacity of the groups above the object.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>How many pixels a unit of the object's own coordinates takes up.</summary>
    public float PixelsPerUnit => new Vector2(matrix.ScaleX, matrix.SkewY).Length() / matrix.Persp2;

    /// <summary>Sprites add their light to what lies behind, until it's switched off again.</summary>
    public bool Additive { get; set; }

    /// <summary>The renderer's.</summary>
    internal Material? Material { get; set; }

    /// <summary>For free drawing in the object's own coordinates, y upwards. Leave its state as you found it.</summary>
    public SKCanvas Canvas
    {
        get
        {
            Flush();
            canvas.SetMatrix(matrix);
            return canvas;
        }
    }

    /// <summary>How many pixels a unit of the canvases has.</summary>
    internal float Scale => sheets.Scale;

    internal bool Lacks(Texture texture) => texture.Patch?.Owner != sheets;

    internal void Begin(SKCanvas target, float scale)
    {
        canvas = target;
        if (sheets.Scale != scale) sheets = new Sheets(scale);
    }

    /// <summary>Leaves the canvas as it was found.</summary>
    internal void End() => canvas.ResetMatrix();

    /// <summary>From here on everything is placed by this matrix, which leads to pixels.</summary>
    internal void Place(in Matrix4x4 m)
    {
        if (deep) Flush();
        matrix = ToSkia(m);
        deep = m.M14 != 0 || m.M24 != 0;
        if (deep)
        {
            // only the graphics card can divide each pixel by its distance
            Flush();
            (right, up, origin) = (Vector2.UnitX, Vector2.UnitY, Vector2.Zero);
            return;
        }
        var near = 1 / m.M44;
        right = new Vector2(m.M11, m.M12) * near;
        up = new Vector2(m.M21, m.M22) * near;
        origin = new Vector2(m.M41, m.M42) * near;
    }

    /// <summary>Draws a sprite into a rectangle, tinted.</summary>
    public void Draw(Sprite sprite, Rect place, Color color)
    {
        var cut = Find(sprite);
        Quad(cut, origin + right * place.X + up * place.Y, right * place.Width, up * place.Height, Tint(color));
    }

    public void Fill(Rect place, Color color)
    {
        paint.ColorF = color.WithAlpha(color.A * Alpha).ToSkia();
        Canvas.DrawRect(place.X, place.Y, place.Width, place.Height, paint);
    }

    /// <summary>Lets be seen only what lies within the clip and those around it; without one, everything.</summary>
    internal void ClipTo(Clip? clip, in Matrix4x4 view)
    {
        Flush();
        if (clipped) canvas.Restore();
        clipped = clip != null;
        if (!clipped) return;
        canvas.Save();
        for (; clip != null; clip = clip.Outer)
        {
            var area = clip.Node.Area!.Rect;
            canvas.SetMatrix(ToSkia(clip.Node.World3D * view));
            var rect = SKRect.Create(area.X, area.Y, area.Width, area.Height);
            if (clip.Corner > 0) canvas.ClipRoundRect(new SKRoundRect(rect, clip.Corner), antialias: true);
            else canvas.ClipRect(rect, antialias: true);
        }
    }

    internal void Flush()
    {
        if (batch.IsEmpty) return;
        canvas.SetMatrix(deep ? matrix : SKMatrix.Identity);
        batch.Draw(canvas);
    }

    Cut Find(Sprite sprite)
    {
        var mixed = Material?.Mix(sprite);
        sprite = mixed ?? sprite;
        if (sprite.Cut is not { } cut || cut.Patch.Owner != sheets)
            sprite.Cut = cut = Cut.Of(sheets.Find(sprite.Texture), sprite.Texture.Size, sprite.Source);
        look = mixed == null ? Material?.Shader(sprite.Texture, cut.Patch, sheets) : null;
        return cut;
    }

    /// <param name="corner">Where the lower left corner lies.</param>
    /// <param name="across">From there to the lower right one.</param>
    /// <param name="along">From there to the upper left one.</param>
    void Quad(Cut cut, Vector2 corner, Vector2 across, Vector2 along, uint color)
    {
        Join(cut.Patch.Sheet, 4, Fit(cut, corner, across, along));
        var first = batch.Add(4, 6, out var places, out var coords, out var colors, out var corners);

        var bottomLeft = corner - across * cut.RimMin.X - along * cut.RimMin.Y;
        across *= 1 + cut.RimMin.X + cut.RimMax.X;
        along *= 1 + cut.RimMin.Y + cut.RimMax.Y;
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
        var (halved, width, shown) = (0, cut.Pixels.X * Reduced, across.LengthSquared());
        for (; shown < width * width && halved < Sheet.MostHalved; width /= 2) halved++;
        if (halved > cut.Halves) return (halved, false);
        var size = cut.Pixels / (1 << halved);
        var off = Vector2.Abs(across - new Vector2(size.X, 0)) + Vector2.Abs(along + new Vector2(0, size.Y)) + Vector2.Abs(corner - Vector2.Round(corner));
        return (halved, off.X + off.Y < 0.01f);
    }

    void Join(Sheet sheet, int more, (int Halved, bool Exact) fit = default)
    {
        var add = Additive || Material is { Look.IsAdditive: true };
        if (batch.Takes(sheet, look, fit.Halved, fit.Exact, add, more)) return;
        Flush();
        batch.Takes(sheet, look, fit.Halved, fit.Exact, add, more);
    }

    static SKMatrix ToSkia(in Matrix4x4 m) => new(m.M11, m.M21, m.M41, m.M12, m.M22, m.M42, m.M14, m.M24, m.M44);

    uint Tint(Color color)
    {
        return Byte(color.A * Alpha) << 24 | Byte(color.R) << 16 | Byte(color.G) << 8 | Byte(color.B);
        static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    }
}
