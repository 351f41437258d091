namespace Engine.Music;

/// <summary>How loud a note is over its life: up in `Attack`, towards `Sustain` in `Decay`, away in `Release` seconds.</summary>
internal readonly record struct Envelope(float Attack, float Decay, float Sustain, float Release);

internal enum FilterKind { None, Low, High, Band }

/// <summary>`Open` raises the edge by octaves at the start of a note, which sinks back within `Over` seconds.</summary>
internal readonly record struct FilterShape(FilterKind Kind, float Hertz, float Peak, float Follow, float Open, float Over);

/// <summary>`Depth` in semitones; begins softly after `After` seconds, as singers and players do.</summary>
internal readonly record struct Vibrato(float Rate, float Depth, float After);

/// <summary>The pitch begins `From` semitones away and arrives within `Over` seconds.</summary>
internal readonly record struct Bend(float From, float Over);

/// <summary>A sound that scores call by name.</summary>
internal sealed record Instrument(string Name)
{
    public Layer[] Layers { get; init; } = [];
    public Envelope Envelope { get; init; } = new(0.005f, 0.1f, 0.8f, 0.1f);
    public FilterShape Filter { get; init; }
    public Vibrato Vibrato { get; init; }
    public Bend Bend { get; init; }
    public float Level { get; init; } = 1;
    public float Pan { get; init; }
    public float Chorus { get; init; }
    public float Echo { get; init; }
    public float Room { get; init; }

    /// <summary>The same instrument after one more line of its description, or nothing where the word is unknown.</summary>
    public Instrument? With(string word, Fields fields) => word switch
    {
        "envelope" => this with
        {
            Envelope = new(fields.Number("attack", 0.005f), fields.Number("decay", 0.1f),
                fields.Number("sustain", 0.8f), fields.Number("release", 0.1f)),
        },
        "low" or "high" or "band" => this with
        {
            Filter = new(Enum.Parse<FilterKind>(word, ignoreCase: true), fields.Number("hz", 1000),
                fields.Number("peak", 0), fields.Number("follow", 0), fields.Number("open", 0), fields.Number("over", 0.2f)),
        },
        "vibrato" => this with
        {
            Vibrato = new(fields.Number("rate", 5.5f), fields.Number("depth", 0.2f), fields.Number("after", 0.2f)),
        },
        "bend" => this with { Bend = new(fields.Number("from", 12), fields.Number("over", 0.05f)) },
        "mix" => this with
        {
            Level = fields.Number("level", Level),
            Pan = fields.Number("pan", Pan),
            Chorus = fields.Number("chorus", Chorus),
            Echo = fields.Number("echo", Echo),
            Room = fields.Number("room", Room),
        },
        _ when Enum.TryParse<LayerKind>(word, ignoreCase: true, out var kind) && !char.IsDigit(word[0]) =>
            this with { Layers = [.. Layers, Layer.Read(kind, fields)] },
        _ => null,
    };
}
