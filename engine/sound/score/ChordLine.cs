namespace Engine.Music;

/// <summary>Which chord sounds when.</summary>
internal sealed class ChordLine
{
    readonly List<(double Start, Chord Chord)> chords = [];

    public ChordLine(List<Step> steps)
    {
        foreach (var step in steps)
            chords.Add((step.Start, Chord.Parse(step.Word) ?? throw step.Line.Error($"\"{step.Word}\" is no chord")));
    }

    public Chord? At(double time)
    {
        var found = chords.FindLastIndex(entry => entry.Start <= time + 1e-9);
        return found < 0 ? null : chords[found].Chord;
    }
}
