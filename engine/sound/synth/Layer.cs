namespace Engine.Music;

internal enum LayerKind { Sine, Triangle, Saw, Pulse, Noise, Fm, Pluck, Mouth }

/// <summary>One of the tones that an instrument sounds together.</summary>
internal sealed record Layer(LayerKind Kind)
{
    public float Level { get; init; } = 1;
    public float Pan { get; init; }

    /// <summary>Times the note's pitch; with a pitch of its own the layer ignores the note, as a drum does.</summary>
    public float Ratio { get; init; } = 1;
    public float Hertz { get; init; }

    /// <summary>Seconds in which the layer dies away by itself, 0 for never.</summary>
    public float Fade { get; init; }

    /// <summary>Pulse: the share of the turn that is up.</summary>
    public float Width { get; init; } = 0.5f;

    /// <summary>FM: pitch of the second wave that shakes the first, how hard, and how soon it calms down.</summary>
    public float By { get; init; } = 1;
    public float Depth { get; init; } = 1;
    public float Calm { get; init; }

    /// <summary>Pluck: how bright the finger is, and the seconds that a middle note rings.</summary>
    public float Bright { get; init; } = 0.6f;
    public float Ring { get; init; } = 2;

    public static Layer Read(LayerKind kind, Fields fields) => new(kind)
    {
        Level = fields.Number("level", 1),
        Pan = fields.Number("pan", 0),
        Ratio = fields.Number("ratio", 1) * MathF.Pow(2, fields.Number("detune", 0) / 1200),
        Hertz = fields.Number("hz", 0),
        Fade = fields.Number("fade", 0),
        Width = fields.Number("width", 0.5f),
        By = fields.Number("by", 1),
        Depth = fields.Number("depth", 1),
        Calm = fields.Number("calm", 0),
        Bright = fields.Number("bright", 0.6f),
        Ring = fields.Number("ring", 2),
    };
}
