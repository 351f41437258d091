namespace Engine.Music;

/// <summary>What a sheet says of one tune, before it is cut into notes.</summary>
internal sealed class Score(SoundLine head)
{
    public SoundLine Head => head;
    public double Tempo { get; set; } = 120;
    public double Beats { get; set; } = 4;
    public double Swing { get; set; } = 0.5;
    public double Echo { get; set; } = 0.75;
    public int Up { get; set; }
    public double Level { get; set; } = 1;
    public Dictionary<string, Part> Parts { get; private init; } = [];
    public Dictionary<string, Section> Sections { get; private init; } = [];
    public SoundLine? Form { get; set; }

    /// <summary>The same tune to be varied: a line that is written anew takes the place of the old one.</summary>
    public Score Copy(SoundLine copyHead) => new(copyHead)
    {
        Tempo = Tempo, Beats = Beats, Swing = Swing, Echo = Echo, Up = Up, Level = Level, Form = Form,
        Parts = new(Parts),
        Sections = Sections.ToDictionary(pair => pair.Key, pair => pair.Value.Copy()),
    };

    internal sealed class Section
    {
        readonly HashSet<string> inherited = [];

        public double? Tempo { get; set; }
        public Dictionary<string, Bars> Lines { get; private init; } = [];
        public int Length => Lines.Values.Max(bars => bars.Count);

        public Section Copy()
        {
            var copy = new Section { Tempo = Tempo, Lines = new(Lines) };
            copy.inherited.UnionWith(Lines.Keys);
            return copy;
        }

        public void Add(string part, SoundLine line)
        {
            if (inherited.Remove(part) || !Lines.TryGetValue(part, out var bars)) Lines[part] = bars = new();
            bars.Add(line);
        }
    }
}
