/*
 * Draws a sprite, tinted and transformed, for its node; Bounds and Draw both scale texture units
 * to world units before applying the form, so they must change together.
 */
using System.Numerics;

namespace Engine;

/// <summary>Shows a picture in the world, around its pivot.</summary>
public sealed class SpriteRenderer : Renderer, IColored
{
    Sprite? sprite;
    Color color = Color.White;
    Matrix3x2 form = Matrix3x2.Identity;

    [Authored(Optional = true)]
    public Sprite? Sprite
    {
        get => sprite;
        set { if (sprite != value) { sprite = value; Node?.Touch(); } }
    }

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { if (color != value) { color = value; Node?.Touch(); } }
    }

    /// <summary>How the picture is moved, turned or stretched around the object's place.</summary>
    public Matrix3x2 Form
    {
        get => form;
        set { form = value; Node?.Touch(); }
    }

    protected internal override Rect? Bounds
    {
        get
        {
            // An empty rectangle, not null, which a bare default would give here.
            if (sprite == null) return default(Rect);
            var size = sprite.Size / Sprite.UnitsPerWorldUnit;
            // A sprite of 200 by 100 units with its pivot at 0.5, 0.5 has size 2 by 1 and its
            // corner at -1, -0.5.
            var corner = -sprite.Pivot * size;
            return new Rect(corner.X, corner.Y, size.X, size.Y).Turned(form);
        }
    }

    protected internal override Texture? Picture => sprite?.Texture;

    protected internal override void Draw(Painter painter)
    {
        // The scale is applied first, so a shift in the form counts in world units.
        if (sprite != null) painter.Draw(sprite, Matrix3x2.CreateScale(1 / Sprite.UnitsPerWorldUnit) * form, color);
    }
}
