/*
 * Sets up a Sounds with three categories, two instruments and a few cues, for tests to play and
 * measure without a sound card. Play starts a cue, Hear pulls samples from the mixer, and Tone and
 * Loudness judge them. All players of one Studio share its mixer, so each Hear goes on where the
 * last one ended.
 */
using Engine;

namespace Tests;

/// <summary>A few plain tones as cues, and ears that tell which of them sound.</summary>
class Studio
{
    const string Settings = """
        category 0 music release=0.5
        category 1 voice release=0.05
        category 2 effect release=0.05
        instrument tone
          sine
          envelope attack=0.002 decay=1 sustain=1 release=0.01
          mix level=0.2
        instrument ping
          sine
          pluck level=0.3
          envelope attack=0.001 decay=0.2 sustain=0
          mix level=0.3 echo=0.2 room=0.2 chorus=0.2
        """;

    public static string Root { get; } = FindRoot();

    public Sounds Sounds { get; } = new();

    public Studio()
    {
        // The settings come first, as the sheets added below name their categories and
        // instruments.
        Sounds.Use(SoundSettings.Parse("settings", Settings));
        // one bar lasts a second
        Add("music", "bgm", """
            category music
            cue low
              tempo 240
              part song tone hold=1
              form intro | A B
              section intro
                song | a3 |
              section A
                song | a3 | a3 |
              section B
                song | a3 | - |
            cue high like low
              up 12
            cue ends like low
              form A
            cue steady
              tempo 240
              part song tone hold=1
              form | A
              section A
                song | a3 | - |
            """);
        Add("effects", "se", "category effect\ncue ping\n  tempo 240\n  ping | a6 |\ncue beep\n  tempo 240\n  tone | a6 - - . |\n");
        Add("voices", "voice", "category voice\ncue hello\n  tempo 240\n  tone | a5 a5 |\n");
    }

    static string FindRoot()
    {
        // Climbs from the test binaries to the folder with the solution. Where there is none, the
        // parent becomes null at the top and Path.Combine throws.
        var at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "Kodama.slnx"))) at = Path.GetDirectoryName(at)!;
        return at;
    }

    public CueSheet Add(string name, string file, string text) => Sounds.AddSheet(new SheetText(name, file, text));

    public SoundPlayer Play(string sheet, string cue, int from = 0)
    {
        var player = new SoundPlayer(Sounds) { SheetName = sheet, CueName = cue, StartTime = from };
        player.Play();
        return player;
    }

    public float[] Hear(double seconds, int atOnce = 480)
    {
        // Two values a frame, left and right. The last pull is cut to what is left of the array.
        var sound = new float[(int)(seconds * Mixer.Rate) * 2];
        for (var at = 0; at < sound.Length; at += 2 * atOnce)
            Sounds.Mixer.Fill(sound.AsSpan(at, Math.Min(2 * atOnce, sound.Length - at)));
        // Passes no time, but brings the players' status up to date with what was just mixed.
        Sounds.Update(0);
        return sound;
    }

    /// <summary>How loud a single tone is within the sound.</summary>
    public static double Tone(ReadOnlySpan<float> sound, double hertz)
    {
        // Compares the left channel with a cosine and a sine, so the phase doesn't matter. A tone
        // of amplitude 0.2 sums up to 0.2 * Length / 4, and the factor of 4 / Length gives 0.2
        // back.
        double cosine = 0, sine = 0;
        for (var i = 0; i < sound.Length; i += 2)
        {
            var angle = 2 * Math.PI * hertz * i / 2 / Mixer.Rate;
            cosine += sound[i] * Math.Cos(angle);
            sine += sound[i] * Math.Sin(angle);
        }
        return 4 * Math.Sqrt(cosine * cosine + sine * sine) / sound.Length;
    }

    public static double Loudness(ReadOnlySpan<float> sound)
    {
        // The root of the mean square over both channels; an empty sound gives NaN.
        double sum = 0;
        foreach (var value in sound) sum += value * value;
        return Math.Sqrt(sum / sound.Length);
    }
}
