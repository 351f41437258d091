using System.Numerics;

namespace Engine;

/// <summary>A rim around the letters of the text on the same object.</summary>
public sealed class Outline : Component
{
    Color color = Color.Black;

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { color = value; Node?.Touch(); }
    }

    /// <summary>How far the rim reaches, in canvas units.</summary>
    [Authored(Optional = true)] public float Width { get; set; } = 2;
}

/// <summary>A second print of the text on the same object, behind it and a little aside.</summary>
public sealed class Shadow : Component
{
    Color color = Color.Black.WithAlpha(0.4f);

    [Authored(Optional = true)]
    public Color Color
    {
        get => color;
        set { color = value; Node?.Touch(); }
    }

    [Authored(Optional = true)] public Vector2 Offset { get; set; } = new(0, -2);
}
