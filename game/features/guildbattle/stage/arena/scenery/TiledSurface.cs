using System.Numerics;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>Sky, floor or stand: a rectangle of one plain colour, until it is covered with a picture that repeats.</summary>
public sealed class TiledSurface : Renderer
{
    [Authored] Vector2 size;
    [Authored] Color plain;
    [Authored(Optional = true)] Color tint = Color.White;

    Texture? texture;
    Vector2 tiling;

    protected override Rect? Bounds => Place;
    protected override Texture? Picture => texture;

    Rect Place => new(-size.X / 2, -size.Y / 2, size.X, size.Y);

    /// <param name="picture">Nothing leaves it as it is.</param>
    /// <param name="times">How often the picture fits in, across and upwards.</param>
    public void Cover(Texture? picture, Vector2 times)
    {
        if (picture == null) return;
        (texture, tiling) = (picture, times);
        World.Touch();
    }

    protected override void OnDestroyed() => texture = null;

    protected override void Draw(Painter painter)
    {
        if (texture == null) painter.Fill(Place, plain);
        else painter.DrawTiled(texture, Place, new(0, 0, texture.Size.X * tiling.X, texture.Size.Y * tiling.Y), tint);
    }
}
