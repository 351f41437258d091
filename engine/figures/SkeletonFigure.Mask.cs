using SkiaSharp;

namespace Engine;

public sealed partial class SkeletonFigure
{
    Texture? mask;
    SKImage? maskImage;

    /// <summary>The figure is only seen where this picture covers it. The mask stands still while the figure moves.</summary>
    [Authored(Optional = true)]
    public Texture? Mask
    {
        get => mask;
        set { (mask, maskImage) = (value, null); Node?.Touch(); }
    }

    /// <summary>Where the mask lies, in the rig's units.</summary>
    [Authored(Optional = true)] public Rect MaskFrame { get; set; }

    void DrawMasked(Painter painter, Texture window)
    {
        var corner = MaskFrame.Min / Sprite.UnitsPerWorldUnit;
        var size = MaskFrame.Size / Sprite.UnitsPerWorldUnit;
        var area = SKRect.Create(corner.X, corner.Y, size.X, size.Y);
        painter.Canvas.Save();
        painter.Canvas.ClipRect(area);
        painter.Canvas.SaveLayer();
        Posed()?.Draw(painter, toWorld, color);

        var canvas = painter.Canvas;
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // pictures count downwards
        canvas.Scale(1, -1, area.MidX, area.MidY);
        canvas.DrawImage(maskImage ??= window.Draw(2), area, new SKSamplingOptions(SKFilterMode.Linear), within);
        canvas.Restore();
        canvas.Restore();
    }
}
