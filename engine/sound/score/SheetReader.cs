/*
 * Walks through the sheet, then through its music text if there is one, and hands each line to the
 * reader it belongs to. A `cue` line opens a score, which the next lines fill until Finish
 * composes it and adds it to the list. An `instrument` line turns the lines below it over to the
 * InstrumentReader until the next `cue`. Category, singer, tempo, names and instruments live in
 * fields, so what the first text sets still holds in the second.
 */
namespace Engine.Music;

/// <summary>Reads a cue sheet: its category and singer, instruments of its own, then its cues.</summary>
internal sealed class SheetReader(SoundSettings settings, string sheetFile)
{
    /// <summary>
    /// A copy, so that the sheet can add or replace instruments without touching the dictionary of
    /// the settings.
    /// </summary>
    readonly Dictionary<string, Instrument> instruments = new(settings.Instruments);
    readonly Dictionary<string, Score> scores = [];
    /// <summary>
    /// Cues and recordings share these names, while `scores` holds cues alone, so `like` can't
    /// point at a recording.
    /// </summary>
    readonly HashSet<string> names = [];
    readonly List<Cue> cues = [];
    Category? category;
    Singer singer = Singer.Plain;
    Score? score;
    double tempo = 120;

    public IReadOnlyList<Cue> Read(SheetText sheet)
    {
        Read(sheet.File, sheet.Text);
        if (sheet.Music is not null) Read(sheet.MusicFile!, sheet.Music);
        return cues;
    }

    void Read(string file, string text)
    {
        var instrumentReader = new InstrumentReader(instruments);
        var scoreReader = new ScoreReader(instruments);
        var inInstrument = false;
        foreach (var line in SoundLine.Split(file, text))
        {
            switch (line.Word)
            {
                case "category":
                    // The open cue must be finished first, because Finish looks up the category
                    // and would file it under the new one.
                    Finish();
                    category = settings.CategoryOf(line, line.Rest);
                    break;
                // Used when a cue is composed, so it also counts for the cue that is still open.
                case "singer": singer = Singer.Number((int)Fields.Parse(line, line.Rest)); break;
                // Outside a cue this sets the starting tempo of later cues without `like`; with a
                // cue open the line falls through to the default branch.
                case "tempo" when score is null: tempo = Fields.Parse(line, line.Rest); break;
                case "recording": AddRecording(line); break;
                case "cue":
                    Finish();
                    inInstrument = false;
                    scoreReader.Begin(score = Begin(line));
                    break;
                case "instrument":
                    inInstrument = true;
                    instrumentReader.Read(line);
                    break;
                default:
                    if (inInstrument) instrumentReader.Read(line);
                    else if (score is not null) scoreReader.Read(line);
                    else throw line.Error($"\"{line.Word}\" stands before any cue");
                    break;
            }
        }
        // The last cue has no line after it that would close it.
        Finish();
    }

    Score Begin(SoundLine line)
    {
        var next = line.Words switch
        {
            [_] => new Score(line) { Tempo = tempo },
            [_, "like", var other] when scores.TryGetValue(other, out var model) => model.Copy(line),
            [_, "like", var other] => throw line.Error($"no cue before this one is called \"{other}\""),
            _ => throw line.Error("should read: cue NAME, or: cue NAME like OTHER"),
        };
        // Must come after the switch, which has already thrown for a line without a name, where
        // Words[0] would fail.
        if (!names.Add(line.Words[0])) throw line.Error($"there are two cues called \"{line.Words[0]}\"");
        return scores[line.Words[0]] = next;
    }

    void Finish()
    {
        if (score is null) return;
        cues.Add(new(score.Head.Words[0], CategoryAt(score.Head), new Composer(score, singer).Compose()));
        // With the score gone a second call does nothing, so callers need not know whether a cue
        // is open.
        score = null;
    }

    /// <summary>`recording NAME FILE`, with `loop` behind it for one that goes round.</summary>
    void AddRecording(SoundLine line)
    {
        // Closes the open cue first, so that the list keeps the order of the sheet.
        Finish();
        if (line.Words is not [var name, var file, .. var rest] || rest is not ([] or ["loop"]))
            throw line.Error("should read: recording NAME FILE, or: recording NAME FILE loop");
        if (!names.Add(name)) throw line.Error($"there are two cues called \"{name}\"");
        // Just the last piece of the name counts: `sounds/bell.wav` in the sheet `cues/town.txt`
        // leads to `cues/bell.wav`. A line of the music text is looked up beside the sheet too.
        var path = Path.Combine(Path.GetDirectoryName(sheetFile) ?? "", Path.GetFileName(file));
        if (!File.Exists(path)) throw line.Error($"there is no file \"{file}\" beside the sheet");
        try
        {
            cues.Add(new(name, CategoryAt(line), new Recording(path, rest.Length > 0)));
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or ArgumentException)
        {
            throw line.Error($"\"{file}\" can't be read: {problem.Message}");
        }
    }

    Category CategoryAt(SoundLine line) => category ?? throw line.Error("the sheet names no category");
}
