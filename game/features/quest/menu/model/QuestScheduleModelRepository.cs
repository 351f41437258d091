using Duzoru.Data.Mst;
using Duzoru.Net.Http.Mst;
using Zephan;

namespace Duzoru.Model.QuestMenu;

public sealed class QuestScheduleModelRepository : ZephanSingleton<QuestScheduleModelRepository>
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
}
