using Duzoru.Data.Mst;
using Duzoru.Net.Http.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.QuestOutBattle;

public sealed class QuestScheduleModelRepository()
    : ModelRepository<QuestScheduleModelRepository, QuestScheduleMstRecord, QuestScheduleModel>(static row => new(row))
{
    /// <summary>Schedules count by whole days: from midnight to a second before the next.</summary>
    public static void SetQuestScheduleMstTime(MstApi.MstListRes<QuestScheduleMstRecord> res)
    {
        foreach (var schedule in res.mstList ?? [])
        {
            schedule.startDate = schedule.startDate.Date;
            schedule.endDate = schedule.endDate.Date.Add(new TimeSpan(23, 59, 59));
        }
    }

    public List<QuestScheduleModel> GetNowEventList()
    {
        var now = ServerTime.Now;
        return GetAll().FindAll(schedule => schedule.IsOpenAt(now));
    }

    /// <summary>Events whose banners stay up for a fortnight, so that their rankings can be looked at.</summary>
    public List<QuestScheduleModel> GetTwoWeekAgoEndEventSchedule()
    {
        var now = ServerTime.Now;
        return GetAll().FindAll(schedule =>
            schedule.Type == (int)QuestScheduleModel.RepeatType.Event && now.AddDays(-14) <= schedule.EndDate && schedule.EndDate < now);
    }
}
