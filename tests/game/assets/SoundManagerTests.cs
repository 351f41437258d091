/*
 * Plays music through SoundManager in a GameWorld and reads back what is playing and how far it
 * has come. The constructor has to finish Init before it loads the music sheet, and each test then
 * advances time by frames. A frame lasts a tenth of a second, so the number in Playing grows by
 * one per frame.
 */
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Tests.Assets;

public sealed class SoundManagerTests : IDisposable
{
    const string Music = "login/bgm_buildin", Title = "bgm_buildin_002", Other = "bgm_buildin_001";

    readonly GameWorld game = new();
    readonly SoundManager sounds;

    public SoundManagerTests()
    {
        EngineApplicationVariables.streamingAssetsPath = Content(AppContext.BaseDirectory);
        sounds = game.Scene.Add("Sounds").Add<SoundManager>();
        Init();
        sounds.LoadCueSheet(Music, isStreamingFiles: true);
    }

    public void Dispose() => game.Dispose();

    void Init()
    {
        var ready = false;
        // Init runs as a coroutine, so frames must go on while the test waits, or ready would
        // never be set.
        sounds.Run(sounds.Init(() => ready = true));
        // the files are written on other threads, which a busy machine lets wait
        Assert.True(SpinWait.SpinUntil(() =>
        {
            game.Frames(1);
            return ready;
        }, TimeSpan.FromMinutes(2)));
    }

    /// <summary>What plays, and since when, in tenths of a second.</summary>
    string Playing => string.Join(' ', sounds.GetPlayingBgm().Select(music => $"{music.cueName} {sounds.PlayingBgmTime / 100}"));

    [Fact]
    public void Music_goes_on_when_asked_for_again_and_later_where_it_stopped()
    {
        sounds.Play(Music, Title);
        game.Frames(10);
        // Asking for the music that already plays returns null and doesn't start it over, so the
        // count stays at 10.
        Assert.Null(sounds.Play(Music, Title));
        Assert.Equal($"{Title} 10", Playing);

        sounds.Play(Music, Other);
        game.Frames(5);
        Assert.Equal($"{Other} 5", Playing);
        // Title had stopped at 10 tenths; continuing it and running one frame gives 11.
        sounds.Play(Music, Title, isContinuous: true);
        game.Frames(1);
        Assert.Equal($"{Title} 11", Playing);
        sounds.StopBgmAll();
        game.Frames(1);
        Assert.Equal("", Playing);
        // The start time is in milliseconds: 2000 is 20 tenths, and one frame makes it 21.
        sounds.Play(Music, Title, startTime: 2000);
        game.Frames(1);
        Assert.Equal($"{Title} 21", Playing);
    }

    [Fact]
    public void Nothing_starts_while_the_game_is_put_aside_and_music_waits()
    {
        sounds.Play(Music, Title);
        game.Frames(5);
        // The five frames while suspended don't count for the music: 5 before and 1 after give 6.
        game.World.Suspend(true);
        Assert.Null(sounds.Play(Music, Other));
        game.Frames(5);
        game.World.Suspend(false);
        game.Frames(1);
        Assert.Equal($"{Title} 6", Playing);
    }

    [Fact]
    public void The_next_music_comes_at_the_end_of_a_round_unless_something_else_was_played()
    {
        sounds.Play(Music, Title);
        // A round of 1000 ms is ten frames, so Title still plays after 9 and Other has taken over
        // by 12.
        sounds.Run(sounds.SetNextBgmByTime(Music, Other, loopTime: 1000, isContinuous: false));
        game.Frames(9);
        Assert.StartsWith(Title, Playing, StringComparison.Ordinal);
        game.Frames(3);
        Assert.StartsWith(Other, Playing, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("login/../../../secret")]
    [InlineData("login/nowhere")]
    public void A_sheet_that_is_missing_or_lies_elsewhere_is_refused_without_harm(string sheet)
    {
        // Puts a file outside the local folder, so that a name climbing out of it has something to
        // aim at.
        File.WriteAllText($"{ResourceFileManager.Instance.LocalPathBase}/../secret.acb", "category music");
        sounds.LoadCueSheet(sheet, isStreamingFiles: false);
        Assert.Equal([Music], sounds.GetCueSheetNames());
        Assert.Null(sounds.Play(sheet, "x"));
    }

    /// <summary>
    /// Climbs from the test's own folder to the first one that holds content/sounds. If there is
    /// none, the climb ends in an exception at the root.
    /// </summary>
    static string Content(string folder) =>
        Directory.Exists(Path.Combine(folder, "content", "sounds"))
            ? Path.Combine(folder, "content")
            : Content(Path.GetDirectoryName(folder)!);
}
