namespace Server;

/// What a moment means in the town: its day, its week and what runs then. All times are Japan's and bear no zone, like those of records.
readonly record struct Calendar(DateTime Now)
{
    /// The end of what never ends.
    public static readonly DateTime Never = new(2099, 12, 31);

    public static readonly TimeSpan MainMatchingStart = TimeSpan.FromHours(4), MainMatchingEnd = TimeSpan.FromHours(5);

    public DateTime Today => Now.Date;
    public DateTime Monday => Today.AddDays(-((int)Now.DayOfWeek + 6) % 7);
    public DateTime FirstOfMonth => new(Now.Year, Now.Month, 1);

    public bool IsMainMatching => Runs(Today + MainMatchingStart, Today + MainMatchingEnd);

    /// From the start up to, but not at, the end. An unset end is none.
    public bool Runs(DateTime start, DateTime end) => start <= Now && (end == default || Now < end);

    /// The last moment, this one included, at which the clock showed this time of day.
    public DateTime Last(TimeSpan timeOfDay) => Now.TimeOfDay >= timeOfDay ? Today + timeOfDay : Today.AddDays(-1) + timeOfDay;

    public DateTime Next(TimeSpan timeOfDay) => Last(timeOfDay).AddDays(1);

    /// The one of a guild's slots that is being fought now.
    public BattleSlot? Fighting(int slotMask) => Running(slotMask, slot => slot.Start);

    /// The one of a guild's slots for which decks, rings and members stand still now: from its matching to its end.
    public BattleSlot? Locking(int slotMask) => Running(slotMask, slot => slot.MatchingStart);

    BattleSlot? Running(int slotMask, Func<BattleSlot, TimeSpan> from)
    {
        var time = Now.TimeOfDay;
        return BattleSlot.In(slotMask).FirstOrDefault(slot => from(slot) <= time && time < slot.End);
    }
}

static class CalendarOfCall
{
    extension(Call call)
    {
        public Calendar Calendar => new(call.Now.DateTime);
    }
}
