namespace Engine;

/// <summary>A loaded sheet: cues by name, in the order in which they are written.</summary>
public sealed class CueSheet(string name, IReadOnlyList<Cue> cues)
{
    readonly Dictionary<string, Cue> byName = cues.ToDictionary(cue => cue.Name, StringComparer.Ordinal);

    // the game goes on meanwhile, and the music
    static readonly ParallelOptions sharing = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    public string Name => name;
    public IReadOnlyList<Cue> Cues => cues;

    public Cue? Find(string cue) => byName.GetValueOrDefault(cue);

    /// <summary>Computes all effects of the sheet, so that none has to be waited for when it is played.</summary>
    public void Prepare() => Parallel.ForEach(cues, sharing, static cue => cue.Prepare());
}
