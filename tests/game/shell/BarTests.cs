/*
 * Checks the bars around the screen: stamina and the guild battle countdown in the header, the lit
 * tabs in the footer, and the test for new chat messages. A ShellWorld provides the canvases that
 * are reached through their static Instance, and the constructor loads a fixed timetable for each
 * test. Time-dependent tests stop the clock before they set up the header. Guild builds the guild
 * to show, and Countdown reads back what the header displays.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.ControllerExtension.Footer;
using Duzoru.Data.Chat;
using Duzoru.Data.Guild;
using Duzoru.Data.Gvg;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Common.Footer;
using Duzoru.View.Common.Header;
using Engine;
using LumoCommon.Core.Local;

namespace Tests;

public sealed class BarTests : IDisposable
{
    static readonly DateTime Day = new(2030, 5, 1);

    readonly ShellWorld shell = new();

    /// <summary>
    /// Battles run from 12:00 to 12:20 and from 22:00 to 22:20, and matching from 4:00 to 5:00. The
    /// countdown cases below depend on these hours.
    /// </summary>
    public BarTests()
    {
        GvgTimetable Battle(double hour) =>
            new() { battleStartTime = Day.AddHours(hour), battleEndTime = Day.AddHours(hour).AddMinutes(20) };
        LoadedConfig.SetLoadedConfig(new()
        {
            gvgConfig = new()
            {
                timetable = [Battle(12), Battle(22)],
                mainMatchingTimeTable = new() { startTime = Day.AddHours(4), endTime = Day.AddHours(5) },
                battleWaitTime = 60,
            },
        });
    }

    public void Dispose() => shell.Dispose();

    /// <summary>
    /// A full gauge is 200 wide and excess stamina doesn't widen it. One of 100 would give 2, but
    /// the gauge keeps a least width of 20; with nothing left it is hidden, and a maximum of 0 must
    /// not break the division.
    /// </summary>
    [Theory]
    [InlineData(120, 100, 200, "<color=#f32570>120</color>/100")]
    [InlineData(50, 100, 100, "50/100")]
    [InlineData(1, 100, 20, "1/100")]
    [InlineData(0, 100, 0, "0/100")]
    [InlineData(0, 0, 0, "0/0")]
    public void Stamina_fills_its_gauge(int now, int most, float width, string text)
    {
        HeaderCanvas.Instance!.SetStamina(now, most);
        // A hidden gauge counts as width 0, whatever size its area still has.
        var gauge = HeaderCanvas.Instance.Node.Find("Header/Stamina/Track/Fill")!;
        Assert.Equal((width, text),
            (gauge.Active ? gauge.Area!.Size.X : 0, HeaderCanvas.Instance.Node.Find("Header/Stamina/Value")!.Get<Text>()!.Content));
    }

    /// <summary>
    /// At 12:20:00 the first battle is already over. With slots 3 the next one is at 22:00, 9:40
    /// away; with slots 1 it is noon tomorrow, 23:40 away; with 0 there is none. Festival type 2
    /// changes the button, not the time.
    /// </summary>
    [Theory]
    [InlineData("12:10:00", 1, 0, "OnTime 終了まで 00:10:00")]
    [InlineData("11:59:30", 1, 0, "OnTime 開戦まで 00:00:30")]
    [InlineData("11:59:30", 1, 2, "Festival 開戦まで 00:00:30")]
    [InlineData("12:20:00", 3, 0, "OutTime ギルドバトル 09:40:00")]
    [InlineData("12:20:00", 1, 0, "OutTime ギルドバトル 23:40:00")]
    [InlineData("01:00:00", 0, 0, "Closed ギルドバトル")]
    public void The_header_counts_down_to_what_the_guild_does_next(string time, int slots, int festival, string shown)
    {
        using var clock = new StoppedClock(Day + TimeSpan.Parse(time, CultureInfo.InvariantCulture));
        HeaderCanvas.Instance!.GvgWarmootScheduleType = festival;
        // Nine days put both dates well before today's matching, so it doesn't affect these cases.
        HeaderCanvas.Instance.SetupViews(null, Guild(slots, created: Day.AddDays(-9), joined: Day.AddDays(-9)));
        Assert.Equal(shown, Countdown);
    }

    [Fact]
    public void Who_came_after_the_matching_waits_for_tomorrow_unless_it_is_their_first_guild()
    {
        using var clock = new StoppedClock(Day.AddHours(11));
        // One time lies before the matching at 4:00 and one after it. A guild or a member from
        // after it sees Closed, unless the member has joined a first guild today and the guild
        // itself is old enough.
        var (before, after) = (Day.AddHours(3), Day.AddHours(6));
        string Shown(GuildDataModel? guild)
        {
            HeaderCanvas.Instance!.SetupViews(null, guild);
            return Countdown.Split(' ')[0];
        }
        Assert.Equal("Closed", Shown(null));
        Assert.Equal("Closed", Shown(Guild(1, after, after)));
        Assert.Equal("Closed", Shown(Guild(1, before, after)));
        Assert.Equal("OutTime", Shown(Guild(1, before, after, isFirst: true)));
        // A day is folded into the hours: 24 + 2 gives 26.
        Assert.Equal("26:05:00", HeaderCanvas.Instance!.Node.FindDown<HeaderGvgParts>()!.FormatTime(new(1, 2, 5, 0)));
    }

    [Fact]
    public void Tabs_are_lit_where_one_is_and_lead_back_from_below()
    {
        var footer = FooterCanvas.Instance!;
        // Names the tabs that are lit, with an exclamation mark where the tab can still be
        // pressed. CardMenu is lit but dead on its own screen; from DeckEdit below it, the same
        // tab leads back.
        string Lit() => string.Join(' ', footer.Node.FindAllDown<FooterTransitionSceneButton>()
            .Where(static tab => tab.Node.Find("On")!.Active)
                .Select(static tab => tab.Node.Name + (tab.Get<Button>()!.Interactable ? "!" : "")));

        footer.OnSceneTransition("CardMenu");
        Assert.Equal("CardMenu", Lit());
        footer.OnSceneTransition("DeckEdit");
        Assert.Equal("CardMenu!", Lit());
        footer.OnSceneTransition("Album");
        Assert.Equal("", Lit());
        footer.SetFooter(Duzoru.Controller.Common.BaseController.FooterButtonType.Member);
        Assert.Equal("LibraryMemberDetail", Lit());
    }

    [Fact]
    public void Only_rooms_that_can_be_opened_count_as_new()
    {
        var poller = shell.Stage.Node.Get<FooterControllerExtension>()!;
        NewMessageList Room(int type, int last) => new() { roomId = type, roomType = type, lastMessageId = last };
        Assert.False(poller.IsExistNewMessage([]));
        // With no list stored yet, a room of type 4 counts as new.
        Assert.True(poller.IsExistNewMessage([Room(4, 1)]));
        Kvs.Instance.SetData(new ChatNewMessageValue([Room(2, 7)]));
        // Room 2 has the message already stored. Rooms 3 and 4 are missing from the stored list
        // and still don't count, whereas room 0 does in the next line.
        Assert.False(poller.IsExistNewMessage([Room(2, 7), Room(3, 8), Room(4, 9)]));
        Assert.True(poller.IsExistNewMessage([Room(2, 7), Room(0, 8)]));
    }

    static GuildDataModel? Guild(int slots, DateTime created, DateTime joined, bool isFirst = false) =>
        GuildDataModelFactory.Instance.Create(new() { gvgTimeType = slots, createdTime = created },
            new GuildOwnDataValue { joinTime = joined, isTodayFirstJoined = isFirst });

    /// <summary>The button that is shown, and what it says.</summary>
    static string Countdown
    {
        get
        {
            // Single also fails when two buttons are shown at once or none is, so each countdown
            // test checks that too.
            var shown = Assert.Single(HeaderCanvas.Instance!.Node.Find("Header/GuildBattle")!.Children, static button => button.Active);
            return $"{shown.Name} {string.Join(' ', shown.FindAllDown<Text>().Select(static text => text.Content))}";
        }
    }
}
