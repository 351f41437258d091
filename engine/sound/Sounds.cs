using Engine.Music;

namespace Engine;

/// <summary>The way into all that is heard: cue sheets, volumes, and the players' mixer. Belongs to the main thread.</summary>
public sealed class Sounds
{
    readonly Dictionary<string, CueSheet> sheets = new(StringComparer.Ordinal);
    readonly List<(Playing Playing, int Marks)> started = [];
    readonly Dictionary<(Cue Cue, int From, float Volume), Playing> startedInFrame = [];
    readonly List<SoundPlayer> waiting = [];
    SoundSettings settings = new();

    public Sounds() => Output = new SoundTape(Mixer);

    public Mixer Mixer { get; } = new();

    /// <summary>Who pulls the mixer; until somebody else does, sounds pass unheard by the game's clock.</summary>
    public ISoundOutput Output { get; set; }

    /// <summary>Raised within `Update` when a tune passes from one section to the next, with the section's name.</summary>
    public event Action<string>? SectionStarted;

    /// <summary>A player has been told to play a cue that is there.</summary>
    public event Action<SoundPlayer>? Played;

    public IEnumerable<CueSheet> Sheets => sheets.Values;

    public void Use(SoundSettings shared) => settings = shared;

    /// <summary>
    /// Loads a sheet from its file and, where it is there, the file with its longer pieces.
    /// A sheet that is missing or can't be played is logged, and nothing comes back.
    /// </summary>
    public CueSheet? AddSheet(string name, string file, string? musicFile = null)
    {
        try
        {
            return FindSheet(name) ?? AddSheet(SheetText.Read(name, file, File.Exists(musicFile) ? musicFile : null));
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or SoundTextException)
        {
            Log.Error($"The sounds of {name} can't be loaded: {problem.Message}");
            return null;
        }
    }

    /// <summary>Throws a <see cref="SoundTextException"/> for a text that can't be played.</summary>
    public CueSheet AddSheet(SheetText text)
    {
        if (FindSheet(text.Name) is { } loaded) return loaded;
        var sheet = sheets[text.Name] = new(text.Name, new SheetReader(settings, text.File).Read(text));
        if (Output.IsLive) _ = Task.Run(sheet.Prepare);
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

    /// <summary>Once a frame: lets time pass, starts what has become ready and tells of sections that began.</summary>
    public void Update(double seconds)
    {
        Output.Advance(seconds);
        startedInFrame.Clear();
        waiting.RemoveAll(player => player.TryStart());
        for (var i = started.Count - 1; i >= 0; i--)
        {
            var (playing, marks) = started[i];
            if (playing.Over || playing.IsReleased) started.RemoveAt(i);
            else if (playing.MarksPassed != marks)
            {
                started[i] = (playing, playing.MarksPassed);
                SectionStarted?.Invoke(playing.LastMark);
            }
        }
    }

    internal void TellOf(SoundPlayer player) => Played?.Invoke(player);

    internal void WaitFor(SoundPlayer player, Cue cue)
    {
        // its turn within the sheet may be far off
        _ = Task.Run(cue.Prepare);
        if (!waiting.Contains(player)) waiting.Add(player);
    }

    /// <summary>
    /// An effect that is asked for again within one frame sounds once, for all who asked. Five figures that are healed together
    /// would be five times as loud, and a hundred ticks that catch up with the clock would leave the music no room in the mixer.
    /// </summary>
    internal Playing Start(Cue cue, int fromMilliseconds, float volume, bool paused)
    {
        var wish = (cue, fromMilliseconds, volume);
        if (!paused && !cue.Loops && startedInFrame.GetValueOrDefault(wish) is { IsReleased: false, Paused: false } twin) return twin;
        var playing = startedInFrame[wish] = cue.Play(fromMilliseconds, volume);
        playing.Paused = paused;
        started.Add((playing, 0));
        Mixer.Start(playing);
        return playing;
    }
}
