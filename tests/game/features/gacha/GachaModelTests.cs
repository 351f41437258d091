/*
 * Checks the lottery's rules that need no screen: open periods, draws left, the order in which
 * cards are shown and the fill of the birthday meter. Each test builds its records in place and
 * calls one model property or static method. The clock is stopped where the result depends on the
 * present time.
 */
using Duzoru.Controller.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.View.Gacha;

namespace Tests.Lottery;

public class GachaModelTests
{
    static readonly DateTime Noon = new(2030, 1, 16, 12, 0, 0);

    [Theory]
    [InlineData(null, null, true)]
    [InlineData(0, 0, true)]
    [InlineData(null, -1, false)]
    [InlineData(1, null, false)]
    public void A_period_includes_both_ends_and_one_that_is_unset_is_open(int? start, int? end, bool holds)
    {
        using var clock = new StoppedClock(Noon);
        // An offset of null becomes the default DateTime, which the models take as an end that is
        // not set.
        DateTime At(int? seconds) => seconds is { } later ? Noon.AddSeconds(later) : default;
        Assert.Equal(holds, new GachaMedalModel(new() { startTime = At(start), endTime = At(end) }).IsGetMedal());
        // A comparison with null is false, so a lottery without an end is expected not to be over.
        Assert.Equal(end < 0, new GachaModel(new(), new() { endTime = At(end) }).IsEndGacha());
    }

    /// <summary>
    /// Two draws were made in total and one today: a daily limit of 3 leaves 2, a total limit of 5
    /// leaves 3 even if the daily 1 is used up, and no limit gives null.
    /// </summary>
    [Theory]
    [InlineData(0, 0, null)]
    [InlineData(0, 3, 2)]
    [InlineData(5, 1, 3)]
    public void The_total_limit_wins_over_the_daily_one(int total, int daily, int? left) => Assert.Equal(left,
        new GachaModel(new() { limitedCount = total, dailyLimitedCount = daily },
            new() { drawTotalCount = 2, drawDailyCount = 1 }).DrawsLeft);

    /// <summary>
    /// Cards 3 and 1 share the best rarity. Card 3 was drawn first, so it waits for the end, while
    /// 1 goes back among the rest by id.
    /// </summary>
    [Fact]
    public void The_first_of_the_best_cards_is_shown_last_and_the_others_by_their_numbers()
    {
        (int Id, int Rarity)[] drawn = [(3, 5), (4, 3), (1, 5), (2, 4)];
        var rows = drawn.Select(card => new GachaDetailLogRecord { gachaDetailLogId = card.Id, objectRarity = card.Rarity });
        var shown = GachaAnimationController.InShowOrder([.. rows.Select(row => new GachaDetailLogModel(row))]);
        Assert.Equal([1, 2, 4, 3], shown.Select(card => card.GachaDetailLogId));
    }

    /// <summary>
    /// The share is (count - min) / (max - min): 2 of 10 gives 0.2. A share of 1 in 100 is raised
    /// to 0.07 to be visible, but none stays 0. At level 4 of 4 the meter is full even without a
    /// range.
    /// </summary>
    [Theory]
    [InlineData(12, 20, 1, 0.2f)]
    [InlineData(10, 110, 1, 0)]
    [InlineData(11, 110, 1, 0.07f)]
    [InlineData(11, 10, 1, 0)] // no range
    [InlineData(10, 10, 4, 1)]
    public void The_birthdays_meter_shows_a_little_and_is_full_at_the_last_level(int count, int most, int level, float shown) =>
        Assert.Equal(shown,
            GachaAnimationBirthdayView.MeterOf(new() { count = count, minCount = 10, maxCount = most, level = level, maxLevel = 4 }));
}
