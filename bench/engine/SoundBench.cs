/*
 * Times the reading of sound settings and sheets, then mixes each cue of one music sheet without
 * playing it aloud, to see what share of a core it takes. Tune instead writes a single cue to a
 * file and reports the same share. Both need the current directory to hold content/sounds.
 */
using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>How long sheets take to load and how much of a core the music needs; and a way to hear a tune while writing it.</summary>
internal static class SoundBench
{
    /// <summary>
    /// The settings go in before any sheet does. Each caller gets Sounds of its own, so nothing
    /// still playing in one measurement weighs on the next.
    /// </summary>
    static Sounds Open(SoundFolder folder)
    {
        var sounds = new Sounds();
        sounds.Use(SoundSettings.Read(folder.SettingsFile));
        return sounds;
    }

    public static void Run()
    {
        var folder = new SoundFolder("content/sounds");
        var settings = Stopwatch.StartNew();
        var sounds = Open(folder);
        Console.WriteLine($"settings                   {settings.Elapsed.TotalMilliseconds,7:0.0} ms");
        foreach (var name in new[] { "login/se_gacha", "login/se_common", "login/voice_common_001", "login/bgm_quest" })
        {
            var text = folder.Find(name)!;
            var watch = Stopwatch.StartNew();
            var sheet = sounds.AddSheet(text);
            Console.WriteLine($"{name,-24} {watch.Elapsed.TotalMilliseconds,7:0.0} ms read, {sheet.Cues.Count} cues");
        }
        // The sheet is there because the loop above has just added it.
        foreach (var cue in sounds.FindSheet("login/bgm_quest")!.Cues) Mix(folder, "login/bgm_quest", cue.Name);
    }

    /// <summary>A minute of music, with an effect ten times a second.</summary>
    static void Mix(SoundFolder folder, string sheet, string cue)
    {
        var sounds = Open(folder);
        foreach (var name in new[] { sheet, "login/se_common" }) sounds.AddSheet(folder.Find(name)!);
        new SoundPlayer(sounds) { SheetName = sheet, CueName = cue }.Play();
        // A tenth of a second in two channels, so the 600 rounds below make one minute of sound.
        var buffer = new float[Mixer.Rate / 10 * 2];
        var (watch, allocated) = (Stopwatch.StartNew(), 0L);
        for (var tenth = 0; tenth < 600; tenth++)
        {
            new SoundPlayer(sounds) { SheetName = "login/se_common", CueName = "se_common_010" }.Play();
            // Allocation is counted for Fill alone; the new player for each effect stays out of
            // it, though its time is within the watch.
            var before = GC.GetAllocatedBytesForCurrentThread();
            sounds.Mixer.Fill(buffer);
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The minute of sound is the measure: 0.6 s of work for 60 s gives 1 %.
        Console.WriteLine($"{cue}  {watch.Elapsed.TotalSeconds / 60:P2} of a core, {allocated} bytes allocated");
    }

    public static void Tune(string sheet, string cue, double seconds, string output)
    {
        var folder = new SoundFolder("content/sounds");
        var sounds = Open(folder);
        sounds.AddSheet(folder.Find(sheet) ?? throw new ArgumentException($"no sheet is called {sheet}"));
        var player = new SoundPlayer(sounds) { SheetName = sheet, CueName = cue };
        var watch = Stopwatch.StartNew();
        player.Play();
        // Play shows at once whether the cue exists, so a wrong name ends here, before the tape is
        // opened.
        if (player.Status == SoundStatus.Failed) throw new ArgumentException($"{sheet} has no cue {cue}");
        // The tape is disposed within this statement, so the time printed next includes its
        // closing.
        using (var tape = new SoundTape(sounds.Mixer, output)) tape.Advance(seconds);
        Console.WriteLine($"{cue}: {seconds:0} s in {watch.ElapsedMilliseconds} ms, " +
            $"{watch.Elapsed.TotalSeconds / seconds:P1} of a core, length {sounds.FindSheet(sheet)!.Find(cue)!.Length} ms");
    }
}
