using Engine.Music;

namespace Engine;

/// <summary>
/// One sound of a sheet: a recording, which is read once, or a tune, which is computed as it plays. An effect takes a three
/// hundredth of a core that way; kept ready, the effects and voices of one evening took 120 MB.
/// </summary>
public sealed class Cue
{
    readonly Tune? tune;
    readonly Lazy<SoundClip>? clip;

    internal Cue(string name, Category category, Tune tune)
    {
        Name = name;
        Category = category;
        Length = ToMilliseconds(tune.Length);
        Loops = tune.LoopFrom is not null;
        this.tune = tune;
    }

    internal Cue(string name, Category category, Recording recording)
    {
        Name = name;
        Category = category;
        Length = recording.Milliseconds;
        Loops = recording.Loops;
        clip = new(() => ReadOrStaySilent(recording));
    }

    public string Name { get; }
    public Category Category { get; }
    public bool Loops { get; }

    /// <summary>Milliseconds from the beginning to the end, or to where it leads back.</summary>
    public int Length { get; }

    internal bool IsReady => clip is null or { IsValueCreated: true };

    internal void Prepare() => _ = clip?.Value;

    // whoever waits for the end of a sound that can't be read hears of it at once
    SoundClip ReadOrStaySilent(Recording recording)
    {
        try
        {
            return recording.Read();
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or ArgumentException)
        {
            Log.Error($"The recording of {Name} can't be read: {problem.Message}");
            return SoundClip.Nothing;
        }
    }

    internal Playing Play(int fromMilliseconds, float volume)
    {
        var from = Pcm.ToFrames(fromMilliseconds / 1000.0);
        return tune is not null
            ? new ScorePlayer(tune, from) { Category = Category, Volume = volume }
            : new SoundClipPlayer(clip!.Value, Loops, from) { Category = Category, Volume = volume };
    }

    internal static int ToMilliseconds(long frames) => (int)(frames * 1000 / Pcm.Rate);
}
