/*
 * Follows a guild through its day: matching, locked decks, battle, and the warnings and reminders
 * that depend on them. At loads one timetable into the static configuration and stops the clock at
 * a given time, so each test calls it before asking GuildConfig, a guild model or
 * NotificationHelper. Matching runs from 4:00 to 5:00, and battles start at 8:00 and 21:00. Tests
 * that use the key-value store open a GameWorld first.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.Data.Gvg;
using Duzoru.Model.Guild;
using Duzoru.Util;
using LumoCommon.Core.Local;

namespace Tests.Features.Guild;

public sealed class GuildHoursTests
{
    /// <summary>
    /// The numbers follow the order of the slots in the timetable: 1 is the battle at 8:00, 2 the
    /// one at 21:00.
    /// </summary>
    const int Morning = 1, Night = 2;

    /// <summary>
    /// The timetable carries the date of the login, three days back. The code under test must
    /// therefore use its time of day and not its date.
    /// </summary>
    static readonly DateTime Today = new(2030, 1, 16), LoggedIn = Today.AddDays(-3);

    /// The guild was matched for the night and has chosen the morning since. The game has been open for three days.
    [Theory]
    [InlineData("00:00:00", "", "8:00")]
    [InlineData("00:00:01", "unmatched", "8:00")]
    [InlineData("04:00:00", "unmatched matching", "8:00")]
    [InlineData("05:00:00", "", "8:00")]
    [InlineData("05:00:01", "matched", "21:00")]
    [InlineData("08:00:00", "matched", "21:00")]
    [InlineData("20:29:59", "matched", "21:00")]
    [InlineData("20:30:00", "matched locked", "21:00")]
    [InlineData("20:59:00", "matched locked soon", "21:00")]
    [InlineData("21:00:00", "matched locked fighting", "tomorrow 8:00")]
    [InlineData("21:10:00", "matched", "tomorrow 8:00")]
    [InlineData("21:10:01", "matched over", "tomorrow 8:00")]
    [InlineData("23:59:59", "matched over", "tomorrow 8:00")]
    public void A_day_goes_by(string time, string holds, string next)
    {
        using var clock = At(time);
        var guild = new GuildDataModel(new() { gvgTimeType = Morning, beforeGvgTimeType = Night, createdTime = LoggedIn }, null);
        // Up to 5:00:00 the new choice at 8:00 is shown as next. From 5:00:01 the night slot that
        // was matched counts for today, and when its battle has begun the next one is tomorrow's
        // morning.
        var slots = guild.GvgTimeTypeToday;
        (string Word, bool Holds)[] states =
        [
            ("unmatched", GuildConfig.IsGuildTimeUpdated()), ("matching", GuildConfig.IsMatchingStart()),
            ("matched", GuildConfig.IsMatchingAfter(guild.GuildCreatedTime)), ("locked", GuildConfig.IsBattleStartToDeck(slots)),
            ("soon", GuildConfig.IsPreBattleStart(slots)), ("fighting", GuildConfig.IsBattleStart(slots)),
            ("over", GuildConfig.IsAllBattleEnd(slots)),
        ];
        // The edges differ. At 5:00:00 the matching has ended but the guild isn't matched until a
        // second later. At 21:10:00 the battle is neither fought nor over, and "over" holds from
        // 21:10:01.
        Assert.Equal(holds, string.Join(' ', states.Where(state => state.Holds).Select(state => state.Word)));

        var start = GuildConfig.GetTimetableNextStart(slots, guild.GvgTimeTypeTommorow)!.battleStartTime;
        Assert.Equal(next, (start.Date == Today ? "" : "tomorrow ") + GuildConfig.TimeText(start));
    }

    /// <summary>
    /// Half past three is before the matching, so the guild fights today. Half past four falls into
    /// it: no battle, but no notice either. Half past five is after it and sets the notice.
    /// </summary>
    [Theory]
    [InlineData(3.5, true, false)]
    [InlineData(4.5, false, false)]
    [InlineData(5.5, false, true)]
    public void A_guild_founded_today_fights_only_if_the_matching_hadnt_begun(double hour, bool isMatched, bool isToldSo)
    {
        using var clock = At("15:00:00");
        var guild = new GuildDataModel(new() { createdTime = Today.AddHours(hour) }, null);
        Assert.Equal((isMatched, isToldSo), (GuildConfig.IsMatchingAfter(guild.GuildCreatedTime), guild.IsTodayCreatedGuild));
    }

    /// <summary>At five the day is matched: who joins later waits until tomorrow, unless it is her first guild.</summary>
    [Theory]
    [InlineData(3.5, true, true, GuildConfig.GuildJoinAfterMatchingMessage)]
    [InlineData(3.5, false, false, "\n5:01" + GuildConfig.GuildJoinRequestAttensionMessage)]
    [InlineData(3.5, false, true, "\n初めてギルドに加入するコーチは、当日からギルドバトルに参加できます")]
    [InlineData(5.5, true, true, GuildConfig.NewGuildJoinAfterMatchingMessage)]
    public void Who_joins_late_is_warned(double founded, bool isAtOnce, bool isFirst, string warning)
    {
        using var world = new GameWorld();
        using var clock = At("15:00:00");
        // The player's own data comes from the store, so it has to be written before the message
        // is asked for.
        Kvs.Instance.SetData(new OwnGuildDataValue { guildOwnData = new() { isTodayFirstJoined = isFirst } });
        // Whether the guild accepts at once picks the message for late joining. If it doesn't, the
        // player has to send a request, and the text then depends on whether this is her first
        // guild.
        var guild = new GuildDataModel(new() { createdTime = Today.AddHours(founded), isAutoAccept = isAtOnce }, null);
        Assert.Equal(warning, GuildConfig.GetGuildJoinAttensionMessage(guild));
    }

    /// <summary>The guild was matched for the night; the morning counts from tomorrow on.</summary>
    [Theory]
    [InlineData(-2, "20:57")]
    [InlineData(0, "")]
    public void The_reminder_comes_before_the_battle_that_the_player_has_today(int joined, string reminded)
    {
        // The store is filled below, so the world has to exist first. Both are disposed in reverse
        // order: the clock, then the world.
        using var world = new GameWorld();
        using var clock = At("15:00:00");
        // Notifications in general and those for guild battles are both switched on, so that an
        // empty result comes from the day she joined and not from the settings.
        NotificationHelper.GetPushNotificationConfigRes = new() { isNotification = true, isGvgNotification = true };
        Kvs.Instance.SetData(new OwnGuildDataValue
        {
            guildData = new() { guildDataId = 1, gvgTimeType = Morning, beforeGvgTimeType = Night },
            guildOwnData = new() { isOwnGuild = true, isTodayFirstJoined = joined == 0, joinTime = Today.AddDays(joined).AddHours(14) },
            cachedTime = Today,
        });
        // A member since two days ago fights at 21:00 and is reminded three minutes before, at
        // 20:57. One who joined today at 14:00 gets DateTime.MinValue, which stands for no
        // reminder.
        var reminder = NotificationHelper.GetGvgBattleStartTime(0);
        Assert.Equal(reminded, reminder == DateTime.MinValue ? "" : GuildConfig.TimeText(reminder));
    }

    /// <summary>
    /// The configuration is static and is replaced on each call. The caller owns the returned clock
    /// and must dispose it, or the time would stay stopped for later tests.
    /// </summary>
    static StoppedClock At(string time)
    {
        LoadedConfig.SetLoadedConfig(new()
        {
            gvgConfig = new()
            {
                mainMatchingTimeTable = new() { startTime = LoggedIn.AddHours(4), endTime = LoggedIn.AddHours(5) },
                timetable = [Slot(LoggedIn.AddHours(8)), Slot(LoggedIn.AddHours(21))],
                battleWaitTime = 60,
            },
        });
        return new(Today + TimeSpan.Parse(time, CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Decks are locked half an hour before the battle, which lasts ten minutes. For 21:00 that
    /// gives 20:30 and 21:10, the edges used in the table of the day.
    /// </summary>
    static GvgTimetable Slot(DateTime start) =>
        new() { matchingStartTime = start.AddMinutes(-30), battleStartTime = start, battleEndTime = start.AddMinutes(10) };
}
