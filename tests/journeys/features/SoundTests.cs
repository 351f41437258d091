/*
 * Records the way from the title to the home into a sound file and judges it by loudness alone.
 * Loudness cuts the recording into quarter seconds, and the quietest of them divides the title's
 * music from that of the home.
 */
using Engine;

namespace Tests;

/// <summary>What the player hears between title and home. No picture would show that the game has fallen silent.</summary>
public class SoundTests
{
    const int PartsPerSecond = 4;

    [Fact]
    public async Task The_title_sings_is_called_and_gives_way_to_the_music_of_home()
    {
        using var starts = new Starts();
        var file = Path.Combine(starts.Data, "heard.wav");
        await starts.Play("""
            wait text タップして始める
            advance 3
            tap Start
            wait scene MyPage
            wait no scene Login
            advance 3
            """, "--skip-tutorial", "--wav", file);

        // the quietest moment parts the two pieces
        var loud = Loudness(file);
        // Two seconds, or 8 parts, are left out at each end, so that silence there isn't taken for
        // the pause.
        var (begin, end) = (2 * PartsPerSecond, loud.Count - 2 * PartsPerSecond);
        var pause = Enumerable.Range(begin, end - begin).MinBy(part => loud[part]);
        // The median keeps the call from raising the title's level: with 0.04 a part above 0.06
        // must be the voice.
        var (title, home) = (loud[..pause].Order().ElementAt(pause / 2), loud[^begin..].Average());
        var heard = string.Join(' ', loud.Select(static part => $"{part:F3}"));
        Assert.True(title > 0.02 && home > 0.02, $"music is missing: {heard}");
        Assert.True(loud[..pause].Max() > 1.5 * title, $"nobody calls the title: {heard}");
        Assert.True(loud[pause] < title / 3, $"the title doesn't fade: {heard}");
    }

    static List<double> Loudness(string file)
    {
        var (sound, rate) = WavFile.Read(file);
        // At a rate of 48000 a part has 24000 values, and its loudness is their root mean square.
        return [.. sound.Chunk(rate * 2 / PartsPerSecond).Select(static part => Math.Sqrt(part.Average(static value => value * value)))];
    }
}
