/*
 * Builds instruments line by line in a dictionary that it shares with its caller. An `instrument`
 * line begins one, and each line after it swaps the stored record for a new one with that line
 * added. A part that took the record earlier keeps the old one.
 */
namespace Engine.Music;

/// <summary>Collects instruments from lines: `instrument NAME`, or `instrument NAME like OTHER`, then what it is made of.</summary>
internal sealed class InstrumentReader(Dictionary<string, Instrument> instruments)
{
    Instrument? current;

    public void Read(SoundLine line)
    {
        if (line.Word == "instrument")
        {
            Begin(line);
            return;
        }
        if (current is null) throw line.Error($"\"{line.Word}\" stands before any instrument");
        var fields = new Fields(line, line.Words);
        current = current.With(line.Word, fields) ?? throw line.Error($"\"{line.Word}\" is no part of an instrument");
        fields.Done();
        // SynthVoice has just this many slots for tones; checked before the store, so that no
        // larger instrument gets into the dictionary.
        if (current.Layers.Length > SynthVoice.MostLayers) throw line.Error("an instrument has at most eight layers");
        instruments[current.Name] = current;
    }

    void Begin(SoundLine line)
    {
        // `like` brings the model's layers along, and a `sine` line below adds one more. A bare
        // name starts without layers, even if the dictionary knew that name.
        current = line.Words switch
        {
            [var name] => new(name),
            [var name, "like", var other] when instruments.TryGetValue(other, out var model) => model with { Name = name },
            [_, "like", var other] => throw line.Error($"no instrument is called \"{other}\""),
            _ => throw line.Error("should read: instrument NAME, or: instrument NAME like OTHER"),
        };
        instruments[current.Name] = current;
    }
}
