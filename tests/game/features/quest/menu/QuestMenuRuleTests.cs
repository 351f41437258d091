/*
 * Covers the rules behind the quest menu: how times are worded, which stage term is reported,
 * which event band fits a player and when a weekly schedule is open. The rules that depend on the
 * current time run under a StoppedClock set to one fixed Wednesday, which is disposed with the
 * test.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.QuestMenu;

namespace Tests.Features.Quest;

public class QuestMenuRuleTests
{
    /// <summary>
    /// Three in the afternoon is also the daily closing time used below, which puts the schedule
    /// test right on its limit.
    /// </summary>
    static readonly DateTime Wednesday = new(2030, 1, 16, 15, 0, 0);

    /// <summary>
    /// Any remainder lifts the figure by one: 3601 seconds are an hour and a second and read as two
    /// hours, while exactly 3600 stay one.
    /// </summary>
    [Theory]
    [InlineData(59, "59秒")]
    [InlineData(60, "1分")]
    [InlineData(61, "2分")]
    [InlineData(3600, "1時間")]
    [InlineData(3601, "2時間")]
    [InlineData(86_401, "2日")]
    public void The_time_of_an_area_is_rounded_up(int seconds, string told) =>
        Assert.Equal(told, QuestMenuMiscUtil.SecondToString(seconds));

    /// <summary>
    /// 86,703 is one day, no hours, 5 minutes and 3 seconds, and the empty hours are left out. A
    /// time already past gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(86_703, "1日 5分 3秒")]
    [InlineData(7200, "2時間")]
    [InlineData(-5, "")]
    public void A_remaining_time_names_only_the_units_that_are_left(int seconds, string told)
    {
        using var clock = new StoppedClock(Wednesday);
        Assert.Equal(told, QuestMenuMiscUtil.CalcTimeRemain(Wednesday.AddSeconds(seconds), QuestMenuMiscUtil.TimeFormat.Type1));
    }

    /// <summary>
    /// The level is judged before the power, so level 19 is reported even with 99,999 power. A null
    /// power fails like one too low, and when both terms are met the text is that of the power.
    /// </summary>
    [Theory]
    [InlineData(19, 99_999, "コーチLv.20以上", false)]
    [InlineData(20, 17_999, "戦闘力18,000以上", false)]
    [InlineData(20, null, "戦闘力18,000以上", false)]
    [InlineData(20, 18_000, "戦闘力18,000以上", true)]
    public void A_stage_names_the_first_term_that_is_failed(int level, int? power, string told, bool isMet) =>
        Assert.Equal((told, isMet), StageTerms.Judge(new() { termsType1 = 20, termsType2 = 18_000 }, level, power));

    /// <summary>
    /// With no choice (0) the level decides, and 49 is still inside. A choice of this band holds
    /// even above its maximum, and a choice of another excludes a level that would fit.
    /// </summary>
    [Theory]
    [InlineData(0, 9, EventBand.Fit.TooLow)]
    [InlineData(0, 49, EventBand.Fit.Hers)]
    [InlineData(0, 50, EventBand.Fit.TooHigh)]
    [InlineData(3, 50, EventBand.Fit.Hers)]
    [InlineData(4, 30, EventBand.Fit.OtherChosen)]
    public void A_chosen_band_counts_before_the_level(int chosen, int level, EventBand.Fit fit)
    {
        var band = new QuestEventMstModel(new() { questEventMstId = 3, minLevel = 10, maxLevel = 49 });
        Assert.Equal(fit, EventBand.Of(band, new() { choiceQuestEventMstId = chosen }, level));
    }

    /// <summary>
    /// Tuesday is already past on this Wednesday, so its next date is the 22nd.
    /// </summary>
    [Theory]
    [InlineData(3, 16, true)]
    [InlineData(4, 17, false)]
    [InlineData(2, 22, false)]
    public void A_weekly_schedule_means_today_or_its_next_day(int weekday, int day, bool isOpen)
    {
        using var clock = new StoppedClock(Wednesday);
        var schedule = new QuestScheduleModel(new QuestScheduleMstRecord
        {
            type = (int)QuestScheduleModel.RepeatType.Weekly,
            dayOfWeek = weekday,
            startDate = new(2024, 1, 1),
            endDate = new(2099, 1, 1),
            everydayStartTime = new(2024, 1, 1, 12, 0, 0),
            everydayEndTime = new(2024, 1, 1, 15, 0, 0),
        });
        Assert.Equal((new DateTime(2030, 1, day, 12, 0, 0), isOpen), (schedule.StartDate, schedule.IsOpenAt(Wednesday)));
        // The closing time itself is still open; a second later is not.
        Assert.False(schedule.IsOpenAt(Wednesday.AddSeconds(1)));
    }
}
