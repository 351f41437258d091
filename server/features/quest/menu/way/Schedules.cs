using Duzoru.Data.Mst;
using static Duzoru.Model.QuestOutBattle.QuestScheduleModel;

namespace Server.Quest;

/// The hours of the areas outside the story. Both ends count, as they do on the client's screens.
static class Schedules
{
    public static bool IsOpen(Master master, int areaId, DateTime time) =>
        master.Rows<QuestScheduleMstRecord>().Any(row => row.questAreaMstId == areaId && IsOpen(row, time));

    /// Whether the day has hours of this schedule at all.
    public static bool IsOn(QuestScheduleMstRecord row, DateTime day) => row.startDate.Date <= day.Date && day.Date <= row.endDate.Date
        && ((RepeatType)row.type != RepeatType.Weekly || row.dayOfWeek == (int)day.DayOfWeek);

    static bool IsOpen(QuestScheduleMstRecord row, DateTime time)
    {
        var (start, end) = (RepeatType)row.type == RepeatType.Event
            ? (row.startDate.Date + row.startTime.TimeOfDay, row.endDate.Date + row.endTime.TimeOfDay)
            : (time.Date + row.everydayStartTime.TimeOfDay, time.Date + row.everydayEndTime.TimeOfDay);
        return IsOn(row, time) && start <= time && time <= end;
    }
}
