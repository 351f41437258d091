using System.Numerics;

namespace Engine;

/// <summary>How an image that isn't full is cut off.</summary>
public enum ImageFill
{
    /// <summary>Not at all: the fill amount doesn't matter.</summary>
    None,
    /// <summary>It grows from the left.</summary>
    Horizontal,
    /// <summary>It grows from the bottom.</summary>
    Vertical,
    /// <summary>It grows with the clock, from the top.</summary>
    Radial,
}

/// <summary>Shows a picture in the object's rectangle; one with borders stretches only between them.</summary>
public sealed class Image : Graphic
{
    Sprite? sprite;
    ImageFill fill;
    float fillAmount = 1;
    bool fillReversed, tiled;

    /// <summary>Without one, the rectangle is filled with the colour.</summary>
    [Authored(Optional = true)] public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    [Authored(Optional = true)] public ImageFill Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>How much of it is seen, from 0 to 1.</summary>
    [Authored(Optional = true)] public float FillAmount { get => fillAmount; set => Change(ref fillAmount, Math.Clamp(value, 0, 1)); }

    /// <summary>It grows from the other end, or against the clock.</summary>
    [Authored(Optional = true)] public bool FillReversed { get => fillReversed; set => Change(ref fillReversed, value); }

    /// <summary>The picture keeps its size and is laid side by side instead of stretched.</summary>
    [Authored(Optional = true)] public bool Tiled { get => tiled; set => Change(ref tiled, value); }

    /// <summary>Gives the rectangle the picture's own size.</summary>
    public void SetNativeSize()
    {
        if (sprite != null && Node.Area is { } area) area.Size = sprite.Size;
    }

    protected internal override Texture? Picture => tiled ? null : Sharp?.Texture;

    /// <summary>A material works on the pixels of the picture that it was made for.</summary>
    Sprite? Sharp => Material == null && Node.Area is { } area ? sprite?.SharpAt(area.Size) : sprite;

    internal override Rect? Solid => Tint.A < 1 || fill != ImageFill.None || tiled ? null
        : sprite == null ? Node.Area!.Rect
        : Sharp!.SolidIn(Node.Area!.Rect);

    protected internal override void Draw(Painter painter)
    {
        var place = Node.Area!.Rect;
        var shown = Shown(place);
        if (sprite == null) painter.Fill(shown, Tint);
        else if (fill == ImageFill.Radial) painter.DrawSector(sprite, place, fillReversed ? -fillAmount : fillAmount, Tint);
        else if (tiled)
            painter.DrawTiled(sprite.Texture, shown, new Rect(shown.X - place.X, shown.Y - place.Y, shown.Width, shown.Height), Tint);
        else if (sprite.Border == default && shown == place) painter.Draw(Sharp!, place, Tint);
        else painter.DrawSliced(sprite, place, shown, Tint);
    }

    Rect Shown(Rect place)
    {
        var part = place.Size * (fill switch
        {
            ImageFill.Horizontal => new Vector2(fillAmount, 1),
            ImageFill.Vertical => new Vector2(1, fillAmount),
            _ => Vector2.One,
        });
        var min = fillReversed ? place.Max - part : place.Min;
        return Rect.Between(min, min + part);
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Node?.Touch();
    }
}
