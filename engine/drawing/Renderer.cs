namespace Engine;

/// <summary>A component that shows something. What stands below a canvas is drawn with that canvas.</summary>
public abstract class Renderer : Component
{
    int sortingLayer;
    int order;
    Material? material;

    /// <summary>An index into <see cref="Layers"/>; within one, the higher <see cref="Order"/> lies on top.</summary>
    public int SortingLayer
    {
        get => sortingLayer;
        set { if (sortingLayer != value) { sortingLayer = value; Node?.Rearrange(); } }
    }

    [Authored(Optional = true)]
    public int Order
    {
        get => order;
        set { if (order != value) { order = value; Node?.Rearrange(); } }
    }

    [Authored(Optional = true)]
    string Sorting
    {
        get => Layers.Names[sortingLayer];
        set => SortingLayer = Layers.Index(value);
    }

    /// <summary>How its pictures are shown; without one, as they are. Several renderers may share one and change with it.</summary>
    [Authored(Optional = true)]
    public Material? Material
    {
        get => material;
        set { if (material != value) { material = value; Node?.Touch(); } }
    }

    /// <summary>What it covers in the object's own coordinates, as far as that's known.</summary>
    protected internal virtual Rect? Bounds => Node.Area?.Rect;

    /// <summary>A rectangle of it through which nothing is seen, in the object's own coordinates.</summary>
    internal virtual Rect? Solid => null;

    /// <summary>The picture that it is about to show, so that those of a new scene can be drawn side by side.</summary>
    protected internal virtual Texture? Picture => null;

    /// <summary>That picture as its material makes it.</summary>
    internal Texture? MixedPicture => Picture is { } picture ? material?.Mix(picture) ?? picture : null;

    /// <summary>Draws in the object's own coordinates, y upwards.</summary>
    protected internal abstract void Draw(Painter painter);
}
