/*
 * Checks the texts and the rank arrow of the guild battle event. Each test passes plain values to
 * one formatting method and compares the Japanese text or the arrow, so no world or clock is
 * needed.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.GvgBattleEvent;

namespace Tests.Features.GuildBattle;

public class GuildEventTextTests
{
    /// <summary>
    /// Points arrive as text and may be too long for a 64-bit signed number, as the last row is. An
    /// empty text stays empty, and the minus sign isn't counted as a digit.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("999", "999")]
    [InlineData("-1234", "-1,234")]
    [InlineData("12345678901234567890", "12,345,678,901,234,567,890")]
    public void Points_of_any_length_are_grouped(string digits, string shown) =>
        Assert.Equal(shown, GvgBattleEventConfig.StringFormatComma(digits));

    /// <summary>
    /// The number is read as year, month and day. There is no 30th of February, so 20180230 comes
    /// back as its digits instead of failing.
    /// </summary>
    [Theory]
    [InlineData(20181001, "2018年10月1日(月)")]
    [InlineData(20180230, "20180230")]
    public void A_day_of_the_war_record_is_written_out_if_it_exists(int date, string shown) =>
        Assert.Equal(shown, new GvgWarmootDailyBattleHistory { date = date }.GetDateString());

    /// <summary>
    /// Hours have no leading zero but minutes do, as in 9:05. The ranking notice drops the minutes,
    /// so 21:30 becomes 21.
    /// </summary>
    [Fact]
    public void The_notices_name_day_and_hour()
    {
        Assert.Equal("5月20日(日)9:05以降に配布いたします", GvgBattleEventConfig.GetEventTimeDistributionText(new(2018, 5, 20, 9, 5, 0)));
        Assert.EndsWith("集計は21時のギルドバトル終了後に行われます", GvgBattleEventRankingParts.GetWaitRankingText("21:30"), StringComparison.Ordinal);
    }

    /// <summary>
    /// A smaller rank is better, so 7 to 5 points up. A rank of 0 is compared like any number and
    /// beats 7. With null before there is nothing to compare and no arrow.
    /// </summary>
    [Theory]
    [InlineData(5, 7, DayBeforeRatio.Up)]
    [InlineData(7, 7, DayBeforeRatio.Flat)]
    [InlineData(8, 7, DayBeforeRatio.Down)]
    [InlineData(0, 7, DayBeforeRatio.Up)]
    [InlineData(7, 0, DayBeforeRatio.Down)]
    [InlineData(7, null, DayBeforeRatio.None)]
    public void A_day_without_a_rank_counts_as_0(int rank, int? before, DayBeforeRatio arrow) =>
        Assert.Equal(arrow, GvgBattleEventWarRecordPopup.Trend(rank, before));
}
