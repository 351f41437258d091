namespace Engine;

/// <summary>A renderer that fills the rectangle of its object on a canvas.</summary>
public abstract class Graphic : Renderer, IColored
{
    Color color = Color.White;
    float renderAlpha = 1;

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { if (color != value) { color = value; Node?.Touch(); } }
    }

    /// <summary>A second opacity beside the colour's, which fades use so that the colour stays what it is.</summary>
    public float RenderAlpha
    {
        get => renderAlpha;
        set { if (renderAlpha != value) { renderAlpha = value; Node?.Touch(); } }
    }

    /// <summary>Stops taps from reaching what lies behind, also when it's transparent.</summary>
    [Authored(Optional = true)] public bool CatchesTaps { get; set; } = true;

    protected Color Tint => color.WithAlpha(color.A * renderAlpha);
}
