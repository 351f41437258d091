using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Takes what the renderers draw, object by object, and puts it on the picture in as few goes as possible.</summary>
public sealed partial class Painter
{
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

    internal bool Lacks(Texture texture) => texture.Patch?.LiesIn(sheets) != true;

    internal Sheets Sheets => sheets;

    internal void Take(Texture texture) => sheets.Find(texture);

    internal void Begin(SKCanvas target, float scale)
    {
        canvas = target;
        if (sheets.Scale != scale)
        {
            sheets.ReleaseAll();
            sheets = new Sheets(scale);
        }
        sheets.Frame++;
    }

    /// <summary>Leaves the canvas as it was found.</summary>
    internal void End() => canvas.ResetMatrix();

    /// <summary>From here on everything is placed by this matrix, which leads to pixels.</summary>
    internal void Place(in Matrix4x4 m)
    {
        var isDeep = m.M14 != 0 || m.M24 != 0;
        if (deep || isDeep) Flush();
        (matrix, deep) = (ToSkia(m), isDeep);
        if (deep)
        {
            // only the graphics card can divide each pixel by its distance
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
        // most lists lie on a clear one that only catches the finger
        if (color.A <= 0 || IsCovered(place)) return;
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

    static SKMatrix ToSkia(in Matrix4x4 m) => new(m.M11, m.M21, m.M41, m.M12, m.M22, m.M42, m.M14, m.M24, m.M44);

    internal void Flush()
    {
        if (batch.IsEmpty) return;
        canvas.SetMatrix(deep ? matrix : SKMatrix.Identity);
        batch.Draw(canvas, sheets.Frame);
    }
}
