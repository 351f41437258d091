using System.Numerics;

namespace Engine;

/// <summary>
/// The root of a tree of rectangles, 750 units wide whatever the screen's size. All below it is drawn in tree order,
/// in the layer and order of the canvas; a canvas within a canvas is drawn by its own if it has any.
/// </summary>
public sealed class Canvas : Component
{
    public const float Width = 750;

    /// <summary>What the cameras of canvases see from top to bottom, in world units.</summary>
    public const float WorldHeight = 10;

    int order;

    [Authored(Optional = true)] string sorting = "";

    [Authored(Optional = true)]
    public int Order
    {
        get => order;
        set { order = value; Node?.Rearrange(); }
    }

    public int SortingLayer
    {
        get => sorting == "" ? 0 : Layers.Index(sorting);
        set { sorting = Layers.Names[value]; Node?.Rearrange(); }
    }

    /// <summary>Stands among all others instead of within the canvas around it.</summary>
    internal bool SortsItself => sorting != "" || order != 0;

    /// <summary>Pixels of the told screen per unit.</summary>
    public float ScaleFactor => World.ScreenSize.X / Width;

    protected internal override void OnCreated() => Fit();

    /// <summary>Takes the whole screen, unless it stands within another canvas.</summary>
    internal void Fit()
    {
        if (Node.Parent?.Area != null) return;
        var size = new Vector2(Width, Width * World.ScreenSize.Y / World.ScreenSize.X);
        var area = Node.MakeArea();
        if (area.SizeDelta == size) return;
        area.SizeDelta = size;
        Node.Scale = new Vector3(WorldHeight / size.Y);
    }
}
