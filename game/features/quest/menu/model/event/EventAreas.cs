using Duzoru.Model.Banner;
using LumoCommon.Util;
using Zephan.Http.Util;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>The banners of quests as the event scene sorts them into tabs, and how long each of their areas is still open.</summary>
public sealed class EventAreas(IEnumerable<BannerDataModel> offered)
{
    /// <param name="SecondsLeft">Nothing for an area that is closed, or has no end.</param>
    public readonly record struct State(bool IsOpen, int? SecondsLeft, bool IsOpenedByKey);

    readonly List<BannerDataModel> banners = [.. offered];
    readonly List<QuestScheduleModel> running = QuestScheduleModelRepository.Instance.GetNowEventList();

    /// <summary>The key quests that the player has opened.</summary>
    public List<OpenItemQuestListModel> Openings { get; set; } = [];

    /// <summary>Its key is the one whose stock the scene shows.</summary>
    public OpenItemQuestAreaMstModel? FirstLock =>
        banners.Select(static banner => LockOf(banner.ObjectId)).FirstOrDefault(keys => keys != null);

    public static OpenItemQuestAreaMstModel? LockOf(int areaId) => OpenItemQuestAreaMstModelRepository.Instance.GetByQuestAreaMstId(areaId);

    /// <summary>The areas whose events ended within the last fortnight, and that hold no other now.</summary>
    public static List<int> Ended() =>
    [
        .. QuestScheduleModelRepository.Instance.GetTwoWeekAgoEndEventSchedule().Select(static schedule => schedule.QuestAreaMstId)
            .Where(static areaId => QuestEventMstModelRepository.Instance.GetByQuestAreaMstId(areaId) == null),
    ];

    /// <summary>What the player has opened comes first, the latest on top; the rest goes by priority.</summary>
    public IEnumerable<BannerDataModel> Of(QuestEventTabType tab)
    {
        var scheduled = QuestScheduleModelRepository.Instance.GetAll()
            .Where(schedule => (schedule.Type == (int)QuestScheduleModel.RepeatType.Event) == (tab == QuestEventTabType.EventQuest))
            .Select(static schedule => schedule.QuestAreaMstId).ToHashSet();
        return banners
            .Where(banner => LockOf(banner.ObjectId) != null
                ? tab == QuestEventTabType.KeyQuest
                : tab != QuestEventTabType.KeyQuest && scheduled.Contains(banner.ObjectId))
            .OrderByDescending(banner => (OpeningOf(banner.ObjectId, ServerTime.Now)?.StartDate ?? default, banner.Priority));
    }

    public State StateOf(int areaId, DateTime now)
    {
        var opening = OpeningOf(areaId, now);
        var schedule = running.Find(row => row.QuestAreaMstId == areaId);
        var banner = banners.First(row => row.ObjectId == areaId);
        var (start, end) = opening != null ? (now, opening.EndDate)
            : schedule != null ? (schedule.StartDate, schedule.EndDate)
            : (banner.StartTime, banner.EndTime);
        if (end == default || DateUtil.IsInfinite(end)) return new(IsOpen: true, null, opening != null);
        return start <= now && now <= end ? new(IsOpen: true, (int)(end - now).TotalSeconds, opening != null) : default;
    }

    OpenItemQuestListModel? OpeningOf(int areaId, DateTime now) =>
        Openings.Find(open => open.QuestAreaMstId == areaId && now <= open.EndDate);
}
