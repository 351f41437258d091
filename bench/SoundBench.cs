using System.Diagnostics;
using Engine;

namespace Bench;

/// How long sheets take to load and how much of a core the music needs; and a way to hear a tune while writing it.
internal static class SoundBench
{
    private static Sounds Open(SoundFolder folder)
    {
        var sounds = new Sounds();
        sounds.Use(SoundSettings.Read(folder.SettingsFile));
        return sounds;
    }

    public static void Tune(string sheet, string cue, double seconds, string output)
    {
        var folder = new SoundFolder("content/sounds");
        var sounds = Open(folder);
        sounds.AddSheet(folder.Find(sheet) ?? throw new ArgumentException($"no sheet is called {sheet}"));
        var player = new SoundPlayer(sounds) { SheetName = sheet, CueName = cue };
        var watch = Stopwatch.StartNew();
        player.Play();
        if (player.Status == SoundStatus.Failed) throw new ArgumentException($"{sheet} has no cue {cue}");
        using (var tape = new SoundTape(sounds.Mixer, output)) tape.Advance(seconds);
        Console.WriteLine($"{cue}: {seconds:0} s in {watch.ElapsedMilliseconds} ms, " +
            $"{watch.Elapsed.TotalSeconds / seconds:P1} of a core, length {sounds.FindSheet(sheet)!.Find(cue)!.Length} ms");
    }
}
