/*
 * Tests what happens to battles when the server restarts at an earlier time than it had already
 * reached. The tests play up to a late second, restart at an earlier one and play on. They then
 * check that the battle continues, that earlier acts are kept, and that reports and rewards aren't
 * given twice.
 */
using Server;
using Server.GuildBattle;

namespace Tests;

/// The machine's clock was some minutes ahead, and is put right while the game is closed.
public class ClockSetBackTests : InArena
{
    [Theory]
    [InlineData(300)]
    [InlineData(700)]
    public async Task Her_guilds_battle_goes_on_from_now_and_pays_once(int secondBefore)
    {
        // with this luck she stands in the field whenever she sings
        await Enter(AccountKind.Leader, seed: 4);
        MoveTo(Evening.AddSeconds(60));
        EnterAndSing();
        MoveTo(Evening.AddSeconds(300));
        EnterAndSing();
        MoveTo(Evening.AddSeconds(secondBefore));

        // Back to second 120. From 300 the battle was still running; from 700 it was already past
        // its limit of 600 and has to open again.
        await Restart(Evening.AddSeconds(120));
        Assert.True((bool)(await Ask("/api/gvg/get_info"))["gvgTransitionValue"]!["isGvgActive"]!);
        foreach (var second in (int[])[120, 125])
        {
            MoveTo(Evening.AddSeconds(second));
            EnterAndSing();
            Assert.Equal(second, Latest.Referee!.Second);
        }
        // Her attack at second 60 lies before the new present and must be kept.
        Assert.Contains(Latest.Inputs, input => input is { Second: 60, Move: Move.Attack });

        MoveTo(Evening.AddMinutes(11));
        // Even if the battle had ended once before the restart, there is one report for it.
        Assert.Single(Reports, report => report.Fixture.Start == Evening);
        Assert.NotNull(Do(call => Books.Of(call).Fixtures.Find(fixture => fixture.HomeId == 2 && fixture.Start == Evening)!.Home));
        var paid = Do(call => new Presents(call).Waiting.Where(present =>
            present.comment == "ギルドバトルの参加報酬" && present.createdTime > Evening).ToList());
        Assert.NotEmpty(paid);
        // A second payment would repeat a pair of type and id among the presents created since the
        // evening's start.
        Assert.Distinct(paid.Select(present => (present.objectType, present.objectId)));
    }

    [Fact]
    public async Task The_battle_before_the_latest_is_on_again()
    {
        var noon = Wednesday.Date.AddHours(12.5);
        await EnterAt(noon.AddHours(-1), AccountKind.Leader);
        MoveTo(Evening.AddMinutes(1));
        // The evening's battle had already begun, so the noon's is no longer the latest when it is
        // entered again. Both must be reported in the end, the noon's first.
        await Restart(noon.AddMinutes(5));
        Do(call => Arena.Of(call).Enter());
        MoveTo(Evening.AddMinutes(11));
        Assert.Equal([noon, Evening], Reports.TakeLast(2).Select(report => report.Fixture.Start));
    }
}
