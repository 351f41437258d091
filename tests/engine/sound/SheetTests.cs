/*
 * Checks the way from written score to notes, and the line numbers that mistakes are reported
 * with. Compose sends text line by line through a ScoreReader into a Score and lets a Composer
 * turn that into a Tune. The mistakes go through SheetReader instead, which reads whole sheets
 * against sound settings.
 */
using Engine;
using Engine.Music;

namespace Tests;

public class SheetTests
{
    static Tune Compose(string text, int singer = 0)
    {
        var instruments = new Dictionary<string, Instrument> { ["flute"] = new("flute"), ["bass"] = new("bass"), ["kick"] = new("kick") };
        var reader = new ScoreReader(instruments);
        var score = new Score(new("test", 0, "cue", "test"));
        // The reader has to be given its score before the first line, as the lines are read into
        // it.
        reader.Begin(score);
        foreach (var line in SoundLine.Split("test", text)) reader.Read(line);
        return new Composer(score, singer == 0 ? Singer.Plain : Singer.Number(singer)).Compose();
    }

    /// <summary>Every row: what a composer writes, and the notes as `beat:pitch(length in beats)`. One bar has four beats.</summary>
    [Theory]
    [InlineData("flute | c4 e g c5 |", "0:60(1) 1:64(1) 2:67(1) 3:72(1)")]
    [InlineData("flute | c4 - . f#4 | - bb3 |", "0:60(2) 3:66(3) 6:58(2)")]
    [InlineData("flute | c4+e4 [d4 e] - . |", "0:60(1) 0:64(1) 1:62(0.5) 1.5:64(1.5)")]
    [InlineData("chords | Am/G F | \n bass | 0 1 3 8 |", "0:55(1) 1:57(1) 2:69(1) 3:77(1)")]
    [InlineData("chords | C F |\n flute | * * |", "0:55(2) 0:60(2) 0:64(2) 2:57(2) 2:60(2) 2:65(2)")]
    [InlineData("up 2\n flute | c4 | % |\n kick | x . |", "0:62(4) 0:60(2) 4:62(4) 4:60(2)")]
    [InlineData("form A A+3\n section A\n flute | c4 |", "0:60(4) 4:63(4)")]
    [InlineData("swing 0.75\n flute | c4 d e f . . . . |", "0:60(0.75) 0.75:62(0.25) 1:64(0.75) 1.75:65(0.25)")]
    public void Bars_become_notes(string text, string expected)
    {
        // At tempo 60 a beat lasts one second, and hold=1 lets notes sound for their full written
        // length, so the expected lengths are plain beats.
        var tune = Compose("tempo 60\npart flute flute hold=1\npart bass bass hold=1\npart kick kick hold=1\n" + text);
        // Notes of a chord start together; part and pitch settle their order so that the text is
        // the same each time.
        var ordered = tune.Notes.OrderBy(note => note.Start).ThenBy(note => note.Part).ThenBy(note => note.Pitch);
        // Starts and lengths are in samples, 48,000 to a beat here: a start of 72,000 is written
        // as 1.5.
        var notes = ordered.Select(note =>
            FormattableString.Invariant($"{Math.Round(note.Start / 48000.0, 2)}:{note.Pitch}({Math.Round(note.Length / 48000.0, 2)})"));
        Assert.Equal(expected, string.Join(" ", notes));
    }

    [Theory]
    [InlineData(2, "category music\nflute | c4 |")]
    [InlineData(3, "category music\ncue a\n  horn | c4 |")]
    [InlineData(3, "category music\ncue a\n  flute | h4 |")]
    [InlineData(3, "category music\ncue a\n  flute | c4 [d4 |")]
    [InlineData(3, "category music\ncue a\n  flute | 5 |")]
    [InlineData(3, "category music\ncue a\n  tempo fast\n  flute | c4 |")]
    [InlineData(3, "category music\ncue a\n  part f flute volume=2\n  f | c4 |")]
    [InlineData(3, "category music\ncue a\n  form A X\n  section A\n  flute | c4 |")]
    [InlineData(2, "category music\ncue a like b")]
    [InlineData(2, "category music\ncue a")]
    [InlineData(4, "category music\ncue a\n  flute | c4 |\ncue a")]
    [InlineData(1, "category noise")]
    [InlineData(2, "category music\nrecording a missing.ogg")]
    public void Mistakes_are_told_with_their_line(int line, string text)
    {
        // Only the category music and the instrument flute are known, which is what makes "noise"
        // and "horn" mistakes.
        var settings = SoundSettings.Parse("settings", "category 0 music\ninstrument flute\nsine\n");
        var error = Assert.Throws<SoundTextException>(() => new SheetReader(settings, "sheet").Read(new("sheet", "sheet", text)));
        // Lines count from 1, over the whole sheet and not from the start of a cue.
        Assert.Equal(line, error.Line);
    }
}
