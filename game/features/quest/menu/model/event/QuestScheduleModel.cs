using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>When an area is open. The dates of a daily or weekly schedule move with the clock.</summary>
public sealed class QuestScheduleModel(QuestScheduleMstRecord record)
{
    public enum RepeatType { Daily = 1, Event = 2, Weekly = 3 }

    [Spare] public int QuestScheduleMstId => record.questScheduleMstId;
    public int QuestAreaMstId => record.questAreaMstId;
    public int Priority => record.priority;
    public int Type => record.type;

    /// <summary>From 0 for Sunday.</summary>
    public int DayOfWeek => record.dayOfWeek;

    public DateTime StartDate => WindowAt(ServerTime.Now).Start;
    public DateTime EndDate => WindowAt(ServerTime.Now).End;

    /// <summary>Both ends count.</summary>
    public bool IsOpenAt(DateTime now)
    {
        var (start, end) = WindowAt(now);
        var isInSeason = record.startDate.Date <= now && now.Date <= record.endDate.Date;
        return Enum.IsDefined((RepeatType)Type) && isInSeason && start <= now && now <= end;
    }

    /// <summary>The event's whole time, today's hours, or those of the weekday: today if it is that day, else the next one.</summary>
    (DateTime Start, DateTime End) WindowAt(DateTime now) => (RepeatType)Type switch
    {
        RepeatType.Daily => HoursOf(now),
        RepeatType.Weekly => HoursOf(now.AddDays((DayOfWeek - (int)now.DayOfWeek + 7) % 7)),
        RepeatType.Event => (At(record.startDate, record.startTime), At(record.endDate, record.endTime)),
        _ => (record.startDate, record.endDate),
    };

    (DateTime, DateTime) HoursOf(DateTime day) => (At(day, record.everydayStartTime), At(day, record.everydayEndTime));

    static DateTime At(DateTime day, DateTime time) => day.Date + new TimeSpan(time.Hour, time.Minute, time.Second);
}

public sealed class QuestScheduleModelFactory()
    : ModelFactory<QuestScheduleModelFactory, QuestScheduleMstRecord, QuestScheduleModel>(static row => new(row));
