/*
 * Turns the settings text into two tables, line by line. Categories are read here; every other
 * line goes to an InstrumentReader made over the Instruments dictionary. Afterwards
 * Sounds.SetVolume looks a category up by its number, and CategoryOf by its name.
 */
using Engine.Music;

namespace Engine;

/// <summary>What all sheets share: the categories by number, and the instruments.</summary>
public sealed class SoundSettings
{
    internal Dictionary<int, Category> Categories { get; } = [];
    internal Dictionary<string, Instrument> Instruments { get; } = [];

    public static SoundSettings Read(string file) => Parse(file, File.ReadAllText(file));

    public static SoundSettings Parse(string file, string text)
    {
        var settings = new SoundSettings();
        var instruments = new InstrumentReader(settings.Instruments);
        foreach (var line in SoundLine.Split(file, text))
        {
            if (line.Word == "category") settings.AddCategory(line);
            else instruments.Read(line);
        }
        return settings;
    }

    void AddCategory(SoundLine line)
    {
        if (line.Words is not [var number, var name, .. var rest]) throw line.Error("should read: category NUMBER NAME");
        var fields = new Fields(line, rest);
        // A number that comes up again replaces the earlier category.
        Categories[(int)Fields.Parse(line, number)] = new(name, fields.Number("level", 1), fields.Number("release", 0.05f));
        fields.Done();
    }

    /// <summary>
    /// The table is keyed by number, so a name is searched for among the values, and its case
    /// counts.
    /// </summary>
    internal Category CategoryOf(SoundLine line, string name) =>
        Categories.Values.FirstOrDefault(category => category.Name == name) ?? throw line.Error($"no category is called \"{name}\"");
}
