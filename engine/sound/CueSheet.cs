namespace Engine;

/// <summary>A loaded sheet: cues by name, in the order in which they are written.</summary>
public sealed class CueSheet(string name, IReadOnlyList<Cue> cues)
{
    readonly Dictionary<string, Cue> byName = cues.ToDictionary(cue => cue.Name, StringComparer.Ordinal);

    public string Name => name;
    public IReadOnlyList<Cue> Cues => cues;

    public Cue? Find(string cue) => byName.GetValueOrDefault(cue);

    /// <summary>Reads the sheet's recordings, so that none has to be waited for when it is played.</summary>
    internal void Prepare()
    {
        foreach (var cue in cues) cue.Prepare();
    }
}
