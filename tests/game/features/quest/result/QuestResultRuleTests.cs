/*
 * Checks two calculations of the result screen: climbing levels with gained points, and splitting
 * a gain of event points into the stretches a gauge runs through. Both are built from rows given
 * out of order, so the tests also show that row order does not matter to the outcome.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.QuestOutBattle;
using static Duzoru.Model.QuestOutBattle.QuestRankingMstModel;

namespace Tests.Features.Quest;

public class QuestResultRuleTests
{
    /// <summary>Out of order, and with a level twice: its first row counts.</summary>
    static readonly LevelTable Levels = LevelTable.Of([(2, 20), (1, 10), (4, 0), (3, 30), (2, 999)]);

    /// <summary>
    /// From level 1 with 4 points, 33 more make 37: 10 are spent on level 1 and 20 on level 2,
    /// which leaves 7 at level 3. Filling a level exactly moves up with 0 left.
    /// </summary>
    [Theory]
    [InlineData(1, 4, 0, 1, 4)]
    [InlineData(1, 4, 5, 1, 9)]
    [InlineData(1, 4, 6, 2, 0)]
    [InlineData(1, 4, 33, 3, 7)]
    [InlineData(3, 29, 1, 4, 0)]
    [InlineData(1, 0, 5000, 4, 0)]
    [InlineData(4, 0, 50, 4, 0)]
    public void Points_climb_as_many_levels_as_they_fill_and_none_are_left_at_the_top(int level, int exp, int gained, int to, int left)
    {
        var reached = Levels.Walk(new(level, exp), gained);
        Assert.Equal((new LevelPlace(to, left), to == 4), (reached, Levels.IsTop(reached)));
    }

    /// <summary>
    /// Past 350 the gauge goes on in steps of 40, so 340 to 435 ends in 430-470. Landing exactly on
    /// a threshold already opens the next stretch: 50 to 100 also yields 100-200.
    /// </summary>
    [Theory]
    [InlineData(0, 99, "0-100")]
    [InlineData(50, 250, "0-100 100-200 200-350")]
    [InlineData(50, 100, "0-100 100-200")]
    [InlineData(100, 120, "100-200")]
    [InlineData(340, 435, "200-350 350-390 390-430 430-470")]
    [InlineData(400, 410, "390-430")]
    public void The_gauge_goes_from_threshold_to_threshold_and_then_in_steps(int before, int after, string rungs) =>
        Assert.Equal(rungs, string.Join(' ', Ladder(step: 40).Between(before, after).Select(static rung => $"{rung.Base}-{rung.End}")));

    /// <summary>
    /// A missing step row and a step of 0 behave alike: nothing follows 350, however far the points
    /// go.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    public void Without_a_step_the_last_threshold_is_the_end(int? step)
    {
        Assert.Null(Ladder(step).At(350));
        Assert.Equal(350, Assert.Single(Ladder(step).Between(300, 9000)).End);
    }

    /// <summary>The band of ranks among its rows is no threshold.</summary>
    static PointLadder Ladder(int? step) => new(
    [
        Row(QuestRankingType.Point, 200), Row(QuestRankingType.Ranking, 150), Row(QuestRankingType.Point, 100),
        Row(QuestRankingType.Point, 350), .. step is { } points ? [Row(QuestRankingType.PointLoop, points)] : (QuestRankingMstModel[])[],
    ]);

    static QuestRankingMstModel Row(QuestRankingType type, int value) => new(new QuestRankingMstRecord { type = (int)type, value = value });
}
