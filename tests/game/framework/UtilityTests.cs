/*
 * Checks small helpers for text, time, files and signals, which mostly need no scene. Two tests
 * touch shared state: the clock test sets the static ServerTime.Now and calls RunningGame.Begin
 * when it ends, and the file test works in a cache folder with a fresh name that it deletes again.
 */
using LumoCommon.Util;
using Zephan;
using Zephan.FileManager;
using Zephan.Http.Util;

namespace Tests;

public class UtilityTests
{
    /// <summary>
    /// An underscore goes before a capital that isn't first, even after an existing one, so x1_Y
    /// gets two.
    /// </summary>
    [Theory]
    [InlineData("AttackPlayer", "attack_player")]
    [InlineData("SharedFromUser", "shared_from_user")]
    [InlineData("AB", "a_b")]
    [InlineData("x1_Y", "x1__y")]
    [InlineData("", "")]
    public void Names_turn_into_snakes(string name, string snake) => Assert.Equal(snake, StringUtil.ToSnake(name));

    [Fact]
    public void Texts_are_cut_and_joined()
    {
        Assert.Equal("rank=3&side=1&", StringUtil.GetUrlParam("rank", 3, "side", 1));
        // The limit of 4 includes the ellipsis, which leaves three characters of the text.
        Assert.Equal("あいう…", StringUtil.GetEliminatedByLength("あいうえおかきくけこ", 4));
        Assert.Equal("前後", StringUtil.GetRangeOut("前[中]後", "[", "]"));
        Assert.Equal("前]後", StringUtil.GetRangeOut("前]後", "[", "]"));
    }

    [Fact]
    public void Remaining_time_follows_the_server_clock()
    {
        ServerTime.Now = new DateTime(2026, 5, 5, 23, 0, 0, DateTimeKind.Local);
        try
        {
            // Calendar dates count, not spans of 24 hours: midnight is one hour away and gives 1,
            // while 23:59 today gives 0.
            Assert.Equal(1, DateUtil.GetRemainingDaysLeft(new DateTime(2026, 5, 6)));
            Assert.Equal(0, DateUtil.GetRemainingDaysLeft(new DateTime(2026, 5, 5, 23, 59, 0)));
            Assert.Equal(-1, DateUtil.GetRemainingDaysLeft(new DateTime(2026, 5, 4, 23, 59, 0)));
            Assert.Equal(-1, DateUtil.GetRemainingHoursLeft(new DateTime(2026, 5, 5, 22, 30, 0)));
            // The true number of seconds doesn't fit an int, so the result stops at the largest
            // int instead of wrapping.
            Assert.Equal(int.MaxValue, DateUtil.GetRemainingSecondsLeft(DateTime.MaxValue));
            Assert.True(DateUtil.IsToday(DateUtil.GetTodayLatestTime()));
            Assert.False(DateUtil.IsToday(DateUtil.GetTodayLatestTime().AddTicks(1)));
        }
        finally { Zephan.RunningGame.Begin(); }
    }

    [Fact]
    public void Files_stay_in_their_folder()
    {
        using var game = new GameWorld();
        Assert.Throws<UnauthorizedAccessException>(() => FileManager.GetCachePath("../outside"));
        // This path climbs out into a sibling whose name merely begins like "cache", which a plain
        // prefix comparison could accept.
        Assert.Throws<UnauthorizedAccessException>(() => FileManager.GetCachePath("a/../../cachet/x"));

        var folder = FileManager.GetCachePath($"files-{Guid.NewGuid():N}");
        var file = Path.Combine(folder, "deep/er/file.bin");
        FileManager.WriteBinary(file, []);
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", FileManager.GetHash(file));
        FileManager.DeleteAllFilesInDirectory(folder);
        Assert.Equal(-1, FileManager.GetTimeStamp(file));
        Assert.True(Directory.Exists(folder));
        // Delete without the recursive flag throws if anything is left, so this also proves that
        // the subfolders are gone.
        Directory.Delete(folder);
    }

    [Fact]
    public void Once_listeners_hear_it_once()
    {
        var signal = new Signal<int>();
        var heard = new List<string>();
        // Changes the listeners while a dispatch is running: the late listener still hears the
        // same value 1, and nobody is left for 2.
        void Lasting(int value)
        {
            heard.Add($"lasting {value}");
            signal.RemoveListener(Lasting);
            signal.AddOnce(late => heard.Add($"late {late}"));
        }
        signal.AddListener(Lasting);
        signal.AddListener(Lasting);
        signal.AddOnce(value => heard.Add($"once {value}"));
        signal.Dispatch(1);
        signal.Dispatch(2);
        Assert.Equal(["lasting 1", "once 1", "late 1"], heard);
    }
}
