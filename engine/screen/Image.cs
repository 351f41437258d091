namespace Engine;

/// <summary>Shows a picture in the object's rectangle.</summary>
public sealed class Image : Graphic
{
    Sprite? sprite;

    /// <summary>Without one, the rectangle is filled with the colour.</summary>
    [Authored(Optional = true)]
    public Sprite? Sprite
    {
        get => sprite;
        set { if (sprite != value) { sprite = value; Node?.Touch(); } }
    }

    /// <summary>Gives the rectangle the picture's own size.</summary>
    public void SetNativeSize()
    {
        if (sprite != null && Node.Area is { } area) area.Size = sprite.Size;
    }

    protected internal override void Draw(Painter painter)
    {
        var place = Node.Area!.Rect;
        if (sprite != null) painter.Draw(sprite, place, Tint);
        else painter.Fill(place, Tint);
    }
}
