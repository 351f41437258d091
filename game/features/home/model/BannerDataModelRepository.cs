/*
 * Picks the banners for one screen and hands them to a callback. The methods named after screens
 * all lead to GetBannerDataModelList, a coroutine that waits for the player, then on some screens
 * for the missions, and only then filters, sorts and cuts the list. IsFor tests the player and the
 * system, Suits the screen, and IsShownAt the dates. GetByQuestAreaMstId stands beside this path:
 * it answers at once and tests neither the player nor the system.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Data.Mst;
using Duzoru.Model.Mission;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;
using static Duzoru.Model.Banner.BannerDataModel;
using Banners = System.Action<System.Collections.Generic.IEnumerable<Duzoru.Model.Banner.BannerDataModel>>;

namespace Duzoru.Model.Banner;

/// <summary>Chooses the banners that a screen shows this player now.</summary>
public sealed class BannerDataModelRepository() : MstModelRepository<BannerDataModelRepository, BannerMstRecord, BannerDataModel>(
    static row => new(row), static row => row.bannerMstId)
{
    /// <summary>The screen that asks.</summary>
    public new enum GetType { Mypage = 0, Quest = 1, Gvg = 2, Campaign = 3, Mission = 4, Gacha = 5, Ranking = 6 }

    /// <summary>
    /// Compared with the osType column, where None stands for every system.
    /// </summary>
    public enum OsType { None = 0, iOS = 1, Android = 2, PC = 3 }

    /// <summary>What the game also tells the server at the login.</summary>
    const OsType Platform = OsType.Android;

    public IEnumerator GetMypageBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Mypage, callback, onError);
    public IEnumerator GetQuestBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Quest, callback, onError);
    [Spare]
    public IEnumerator GetGvgBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Gvg, callback, onError);
    [Spare]
    public IEnumerator GetCampaignBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Campaign, callback, onError);
    [Spare]
    public IEnumerator GetMissionBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Mission, callback, onError);
    [Spare]
    public IEnumerator GetGachaBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Gacha, callback, onError);
    public IEnumerator GetRankingBannerDataModelList(Banners callback, Errors? onError) =>
        GetBannerDataModelList(GetType.Ranking, callback, onError);

    /// <summary>Without the player's data there is no list; without the missions, their banners all stay.</summary>
    public IEnumerator GetBannerDataModelList(GetType getType, Banners callback, Errors? onError)
    {
        // Taken once, before the downloads, so that all banners are judged by the same moment
        // however long the downloads take.
        var now = ServerTime.Now;
        UserModel? user = null;
        HashSet<int> begunMissions = [];
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, onError);
        // The callback isn't called in this case, so a caller must not count on it to end its
        // waiting.
        if (user == null) yield break;
        // Only these two screens can let a Mission banner through Suits, so the others save
        // themselves the request.
        if (getType is GetType.Mypage or GetType.Mission)
            yield return MissionDataModelRepository.Instance.GetMissionData(
                missions => begunMissions.UnionWith(missions.Select(static mission => mission.MissionMstId)), onError);

        // The query runs only when the list is built below. A Quest banner needs an event and a
        // player who may join its area. A Mission banner goes once the player's data holds its
        // mission: with ObjectId 7, it disappears as soon as mission 7 is in the set.
        var due = GetAll().Where(banner => IsFor(banner.BannerMst, user) && Suits(banner, getType) && IsShownAt(banner, now))
            .Where(banner => (BannerType)banner.Type switch
            {
                BannerType.Quest => HasEventAt(banner.ObjectId, now) && IsJoinArea(banner.ObjectId, user),
                BannerType.Mission => !begunMissions.Contains(banner.ObjectId),
                _ => true,
            })
            .OrderByDescending(static banner => banner.Priority);
        // At home, banners of equal priority go newest first. On other screens they keep the order
        // of GetAll, because the sort is stable.
        if (getType == GetType.Mypage) due = due.ThenByDescending(static banner => banner.StartTime);
        // Cut after sorting, so the lowest priorities are the ones that drop out. The callback
        // gets a finished list, which may be empty.
        callback([.. due.Take(MostOn(getType))]);
    }

    /// <summary>
    /// The player must meet every limit of the area. An area without limits is open to everyone,
    /// since TrueForAll is true for an empty list.
    /// </summary>
    public bool IsJoinArea(int questAreaMstId, UserModel userModel) =>
        QuestAreaLimitMstModelRepository.Instance.GetByQuestAreaMstId(questAreaMstId).TrueForAll(limit => limit.IsJoin(userModel));

    [Spare] public BannerDataModel? GetByBannerMstId(int bannerMstId) => Find(bannerMstId);

    /// <summary>Only while the area's event runs.</summary>
    public BannerDataModel? GetByQuestAreaMstId(int questAreaMstId) => RunningEvent(questAreaMstId) == null ? null
        : GetAll().Find(banner => banner.Type == (int)BannerType.Quest && banner.ObjectId == questAreaMstId
            && IsShownAt(banner, ServerTime.Now));

    [Spare] public void DebugDeleteBannerMstRecord() => Rdb.Instance.DeleteAll<BannerMstRecord>();

    /// <summary>
    /// With beginnerDays 0 the banner is for everyone. With 7 it shows while 0 to 6 days have
    /// passed since the end of the tutorial, and not at all before that end.
    /// </summary>
    static bool IsFor(BannerMstRecord banner, UserModel user) => (OsType)banner.osType is OsType.None or Platform
        && (banner.beginnerDays == 0 || user.IsFinishTutorial && user.ElapsedDaysSinceTutorialFinish < banner.beginnerDays);

    /// <summary>
    /// Both ends are exclusive: a banner isn't shown at the exact moment of its start or of its
    /// end.
    /// </summary>
    static bool IsShownAt(BannerDataModel banner, DateTime now) =>
        !banner.IsDeleted && banner.StartTime < now && (banner.EndTime == default || banner.EndTime > now);

    /// <summary>
    /// Home takes any type but Ranking, as long as the row is marked for home. MedalTrade has no
    /// screen of its own and appears with GvG and Campaign. Info and ExternalLink fit no screen but
    /// home, and a new type needs an arm here to show anywhere else.
    /// </summary>
    static bool Suits(BannerDataModel banner, GetType screen) => (screen, (BannerType)banner.Type) switch
    {
        (GetType.Mypage, not BannerType.Ranking) => banner.BannerMst.isDisplayHome,
        (GetType.Gvg or GetType.Campaign, BannerType.MedalTrade) => true,
        (GetType.Quest, BannerType.Quest) or (GetType.Gvg, BannerType.GvG) or (GetType.Campaign, BannerType.Campaign) => true,
        (GetType.Mission, BannerType.Mission) or (GetType.Gacha, BannerType.Gacha) or (GetType.Ranking, BannerType.Ranking) => true,
        _ => false,
    };

    /// <summary>An event's banner outlasts it by two weeks, for those who come for their rewards.</summary>
    static bool HasEventAt(int questAreaMstId, DateTime now) => RunningEvent(questAreaMstId) is { } running
        ? running.StartDate <= now && now <= running.EndDate
        : QuestScheduleModelRepository.Instance.GetTwoWeekAgoEndEventSchedule().Exists(ended => ended.QuestAreaMstId == questAreaMstId);

    /// <summary>
    /// Null when the area has no event now; HasEventAt then turns to the events that have ended.
    /// </summary>
    static QuestScheduleModel? RunningEvent(int questAreaMstId) =>
        QuestScheduleModelRepository.Instance.GetNowEventList().Find(schedule => schedule.QuestAreaMstId == questAreaMstId);

    /// <summary>
    /// The limits come from the configuration. The quest screen has none, and int.MaxValue lets
    /// Take keep the whole list.
    /// </summary>
    static int MostOn(GetType screen)
    {
        var config = DefaultContainer.Resolve<IBannerConfig>();
        return screen switch
        {
            GetType.Mypage => config.MypageBannerMaxNum,
            GetType.Gvg => config.GvgpageBannerMaxNum,
            GetType.Campaign => config.CampaignBannerMaxNum,
            GetType.Mission => config.MissionpageBannerMaxNum,
            GetType.Gacha => config.GachapageBannerMaxNum,
            GetType.Ranking => config.RankingBannerMaxNum,
            _ => int.MaxValue,
        };
    }
}
