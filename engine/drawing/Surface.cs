using System.Numerics;

namespace Engine;

/// <summary>A rectangle in the world that shows the main picture of its material, as often as that says: a floor, a sky.</summary>
public sealed class Surface : Renderer, IColored
{
    static readonly ushort[] corners = [0, 1, 2, 0, 2, 3];

    Vector2 size = Vector2.One;
    Color color = Color.White;

    /// <summary>In world units, around its object's place.</summary>
    [Authored(Optional = true)]
    public Vector2 Size
    {
        get => size;
        set { size = value; Node?.Touch(); }
    }

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { color = value; Node?.Touch(); }
    }

    protected internal override Rect? Bounds => new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);

    protected internal override void Draw(Painter painter)
    {
        if (Material?.GetTexture(Material.MainPicture) is not { } texture) return;
        var (half, whole) = (size / 2, texture.Size);
        painter.Draw(texture, [-half, new(half.X, -half.Y), half, new(-half.X, half.Y)],
            [default, new(whole.X, 0), whole, new(0, whole.Y)], corners, color);
    }
}
