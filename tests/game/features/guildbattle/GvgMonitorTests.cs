/*
 * Drives the battle's notice monitor in an ArenaWorld and checks in which order notices appear,
 * what replaces them and when they are gone. A test calls the monitor's own methods and lets time
 * run through the Play helper, which watches the screen meanwhile and writes new names to seen.
 * The order in seen is then compared with the expected one, while Shown reads the screen at a
 * single moment. xUnit builds a new instance for each case, so seen and the monitor start fresh.
 */
using Duzoru.Manager.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Manager.GvgBattle.GvgBattleMonitorContentsManager;

namespace Tests.Features.GuildBattle;

public sealed class GvgMonitorTests : IDisposable
{
    readonly ArenaWorld arena = new();
    readonly Node screen;
    readonly GvgBattleMonitorContentsManager monitor;

    /// <summary>Whom the notices have named, in the order in which they came up.</summary>
    readonly List<string> seen = [];

    public GvgMonitorTests()
    {
        screen = arena.Make("GvgMonitor");
        monitor = screen.FindDown<GvgBattleMonitorContentsManager>()!;
    }

    /// <summary>
    /// Names of the active notices in child order, cut at the first parenthesis so that a suffix on
    /// a copied node does not matter.
    /// </summary>
    string[] Shown =>
        [.. monitor.Node.Children.Where(static child => child.Active).Select(static child => child.Name.Split('(')[0])];

    public void Dispose() => arena.Dispose();

    [Fact]
    public void The_urgent_overtake_those_that_wait_and_the_end_replaces_what_is_shown_once()
    {
        monitor.PlayOwnPositionChange("", "first");
        Play(1);
        monitor.PlayOwnAddPlayer("joins", 1);
        monitor.PlayEnemyArtPrepare("theirs", "");
        monitor.PlayOwnArtPrepare("ours", "");
        monitor.PlayOwnArt("A", "");
        // The four were queued in the order joins, theirs, ours, A, and come up the other way
        // round. "first" keeps its place because it was already showing. The 18 seconds have to
        // cover the turns of all four.
        Play(18);
        Assert.Equal(["first", "A発動", "ours", "theirs", "joins"], seen);

        monitor.PlayEnemyArt("cut", "");
        Play(1);
        monitor.PlayBattleEndSoon();
        monitor.PlayBattleEndSoon();
        arena.Play(0.1f);
        Assert.Equal(["GvgMonitorEndSoon"], Shown);
        Play(4);
        Assert.Empty(monitor.Node.Children);
    }

    [Fact]
    public void Group_combos_share_the_screen_and_outlast_a_visit_to_the_room()
    {
        monitor.PlayOwnQiracombo();
        monitor.PlayEnemyQiracombo();
        Play(1);
        Assert.Equal(["GvgMonitorBothCombos"], Shown);

        // While the screen is inactive a notice is dropped, but the end of a combo still counts:
        // "unheard" does not come up afterwards, and of the two combos just the player's own
        // remains.
        screen.Active = false;
        monitor.PlayOwnArt("unheard", "");
        monitor.OnPlayEndQiraCombo(ContentsType.EnemyQiracombo);
        screen.Active = true;
        Play(1);
        Assert.Equal(["GvgMonitorOwnCombo"], Shown);

        monitor.PlayOwnQiracombo(duration: 2);
        Play(3);
        Assert.Empty(monitor.Node.Children);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whenever_combos_begin_and_end_every_notice_has_its_turn(int seed)
    {
        // The seed makes a failing sequence repeatable. Each notice is named after its round, so
        // no two neighbours share a name; Play would take such a pair for one.
        var (dice, told, isOn) = (new Random(seed), new List<string>(), false);
        for (var i = 0; i < 200; i++)
        {
            if (dice.Next(3) == 0)
            {
                told.Add($"{i}");
                monitor.PlayOwnArtPrepare($"{i}", "");
            }
            else if (isOn = !isOn) monitor.PlayOwnQiracombo();
            else monitor.OnPlayEndQiraCombo(ContentsType.OwnQiracombo);
            // The product of two fractions favours short waits, so that notices and combos pile
            // up, with a longer pause of up to 5 seconds now and then.
            Play(dice.NextSingle() * dice.NextSingle() * 5);
        }
        // A combo left on would stay on the screen and fail the last assertion; the 60 seconds
        // then empty the queue.
        if (isOn) monitor.OnPlayEndQiraCombo(ContentsType.OwnQiracombo);
        Play(60);
        Assert.Equal(told, seen);
        Assert.Empty(monitor.Node.Children);
    }

    /// <summary>
    /// Fractions are cut off and the time is split into minutes and seconds: 65 is 1:05. Of the
    /// minutes the last digit is shown, so 754, which is 12:34, gives 2 3 4. From 10 down a single
    /// picture stands for the whole number, and a negative time counts as 0.
    /// </summary>
    [Theory]
    [InlineData(65, "1 0 5")]
    [InlineData(754, "2 3 4")]
    [InlineData(10.9, "0 1 0")]
    [InlineData(10, "10")]
    [InlineData(3.7, "3")]
    [InlineData(-4, "0")]
    public void The_countdown_ends_in_one_large_number(double seconds, string digits)
    {
        monitor.PlayBeforeBattle();
        monitor.UpdateBeforeBattleStartTimer(TimeSpan.FromSeconds(seconds));
        var pictures = monitor.Node.FindAllDown<SpriteRenderer>().Select(static digit => digit.Sprite!.Name.Split('/')[^1]);
        Assert.Equal(digits, string.Join(' ', pictures));
    }

    /// <summary>
    /// Checks that there is at most one notice at a time and notes its text when it differs from
    /// the last one noted, so a notice that stays up is listed once.
    /// </summary>
    void Play(float seconds) => arena.Play(seconds, () =>
    {
        var notices = monitor.Node.FindAllDown<MonitorContentsView>();
        Assert.InRange(notices.Count, 0, 1);
        if (notices is [var notice] && notice.Node.Find("Second")!.Get<Text>()!.PlainContent is var name && seen.LastOrDefault() != name)
            seen.Add(name);
    });
}
