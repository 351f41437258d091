namespace Engine;

/// <summary>A loaded sheet: cues by name, in the order in which they are written.</summary>
public sealed class CueSheet(string name, IReadOnlyList<Cue> cues)
{
    readonly Dictionary<string, Cue> byName = cues.ToDictionary(cue => cue.Name, StringComparer.Ordinal);

    public string Name => name;
    public IReadOnlyList<Cue> Cues => cues;

    public Cue? Find(string cue) => byName.GetValueOrDefault(cue);

    /// <summary>Computes all effects of the sheet, so that none has to be waited for when it is played.</summary>
    public void Prepare()
    {
        foreach (var cue in cues) cue.Prepare();
    }
}
