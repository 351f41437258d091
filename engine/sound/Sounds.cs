using Engine.Music;

namespace Engine;

/// <summary>The way into all that is heard: cue sheets, volumes, and the players' mixer. Belongs to the main thread.</summary>
public sealed class Sounds
{
    private readonly Dictionary<string, CueSheet> sheets = new(StringComparer.Ordinal);
    private readonly List<(Playing Playing, int Marks)> started = [];
    private readonly List<SoundPlayer> waiting = [];
    private SoundSettings settings = new();

    public Mixer Mixer { get; } = new();

    /// <summary>Raised within `Update` when a tune passes from one section to the next, with the section's name.</summary>
    public event Action<string>? SectionStarted;

    /// <summary>Whether effects are computed beside the game. Without it a play waits for its cue, and every run is the same.</summary>
    public bool PreparesAside { get; set; }

    public IEnumerable<CueSheet> Sheets => sheets.Values;

    public void Use(SoundSettings shared) => settings = shared;

    /// <summary>Loads a sheet from its file and, where it has one, the file with its longer pieces.
    /// Throws `SoundTextException` for a text that can't be played, and the file's own exception for a missing one.</summary>
    public CueSheet AddSheet(string name, string file, string? streamFile = null) =>
        FindSheet(name) ?? AddSheet(SheetText.Read(name, file, streamFile));

    public CueSheet AddSheet(SheetText text)
    {
        if (FindSheet(text.Name) is { } loaded) return loaded;
        var sheet = sheets[text.Name] = new(text.Name, new SheetReader(settings, text.File).Read(text));
        if (PreparesAside) _ = Task.Run(sheet.Prepare);
        return sheet;
    }

    public CueSheet? FindSheet(string name) => sheets.GetValueOrDefault(name);

    /// <summary>What already plays goes on to its end.</summary>
    public void RemoveSheet(string name) => sheets.Remove(name);

    /// <summary>Nothing happens for a number that the settings don't know.</summary>
    public void SetVolume(int category, float volume)
    {
        if (settings.Categories.TryGetValue(category, out var found)) found.Volume = volume;
    }

    /// <summary>Once a frame: starts what has become ready and tells of sections that began.</summary>
    public void Update()
    {
        waiting.RemoveAll(player => player.TryStart());
        for (var i = started.Count - 1; i >= 0; i--)
        {
            var (playing, marks) = started[i];
            if (playing.Over) started.RemoveAt(i);
            else if (playing.MarksPassed != marks)
            {
                started[i] = (playing, playing.MarksPassed);
                SectionStarted?.Invoke(playing.LastMark);
            }
        }
    }

    internal void WaitFor(SoundPlayer player, Cue cue)
    {
        // its turn within the sheet may be far off
        _ = Task.Run(cue.Prepare);
        if (!waiting.Contains(player)) waiting.Add(player);
    }

    internal void Start(Playing playing)
    {
        started.Add((playing, 0));
        Mixer.Start(playing);
    }
}
