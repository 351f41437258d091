namespace Engine;

/// <summary>How the text at one place of a page looks, and where a tap on it leads.</summary>
sealed record PageStyle
{
    public static readonly Color Ink = Color.Parse("#3b2a4a");
    public static readonly Color Quiet = Color.Parse("#8a7796");
    public static readonly Color Pink = Color.Parse("#ff4f8b");
    public static readonly Color Line = Color.Parse("#ecdff0");
    public static readonly Color Head = Color.Parse("#f6edfb");

    public float Size { get; init; } = 24;
    public bool Bold { get; init; }
    public bool Italic { get; init; }
    public Color Color { get; init; } = Ink;
    public string? Link { get; init; }

    /// <summary>Line breaks and spaces count as written.</summary>
    public bool AsWritten { get; init; }

    /// <summary>0 left, 0.5 centred, 1 right.</summary>
    public float Align { get; init; }

    public TextStyle ForText() => new(Size, Bold, Italic, Color);
}
