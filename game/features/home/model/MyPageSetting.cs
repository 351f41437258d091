using Duzoru.Data.MyPage;
using Duzoru.Model.Appeal;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MyPage;

/// <summary>What this device remembers of the home. Each change reads it anew, so that none undoes another.</summary>
public static class MyPageSetting
{
    public static CenterContentType Center
    {
        get => Read().centerContentType;
        set
        {
            var setting = Read();
            setting.centerContentType = value;
            Kvs.Instance.SetData(setting);
        }
    }

    /// <summary>Counted in days of the calendar: what was seen just before midnight is a day old just after it. What
    /// was seen while the clock was ahead lies in the future, and counts as that far in the past.</summary>
    public static bool IsDue(AppealModel appeal, DateTime now) =>
        Read().appealWatchLogList?.Find(log => log.appealMstId == appeal.AppealMstId) is not { } seen
        || Math.Abs((now.Date - seen.latestWatchTime.Date).Days) >= appeal.intervalDay;

    public static void NoteWatched(int appealMstId, DateTime now)
    {
        var setting = Read();
        var logs = setting.appealWatchLogList ??= [];
        logs.RemoveAll(log => log.appealMstId == appealMstId);
        logs.Add(new() { appealMstId = appealMstId, latestWatchTime = now });
        Kvs.Instance.SetData(setting);
    }

    static MyPageSettingValue Read() => Kvs.Instance.GetDataSync<MyPageSettingValue>() ?? new();
}
