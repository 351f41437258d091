/*
 * Wraps the poster master rows in read-only models and finds the ones that are open now. FindOpend
 * reads the rows from Rdb and tests time and system, while FindByAppealMstId looks up by id alone
 * and also returns a poster that is closed. Whether an open poster is due again for this player is
 * decided in MyPageSetting.IsDue.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.Model.Appeal;

/// <summary>A poster that greets the player every few days.</summary>
public sealed class AppealModel(AppealMstRecord mst)
{
    public int AppealMstId => mst.appealMstId;
    public int Priority => mst.priority;
    public string? Title => mst.title;
    public string? Body => mst.body;
    public DateTime EventEndTime => mst.eventEndTime;
    public string? TransitionSceneName => mst.transitionSceneName;
    public int ObjectId => mst.objectId;
    /// <summary>
    /// Calendar days between two showings. With 0 the poster is due every time.
    /// </summary>
    public int intervalDay => mst.intervalDay;
    public string? AssetBundleName => mst.assetBundleName;
    public string? ResourceName => mst.resourceName;
}

public sealed class AppealModelFactory() : ModelFactory<AppealModelFactory, AppealMstRecord, AppealModel>(static row => new(row));

public sealed class AppealModelRepository()
    : MstModelRepository<AppealModelRepository, AppealMstRecord, AppealModel>(static row => new(row), static row => row.appealMstId)
{
    const int AllSystems = 0, IPhone = 1, Android = 2, OtherSystem = 3;

    public List<AppealModel> FindOpend()
    {
        var now = ServerTime.Now;
        var system = PlatformUtil.IsIPhonePlayer() ? IPhone : PlatformUtil.IsAndroid() ? Android : OtherSystem;
        // The start counts and the end doesn't: of two posters that meet at 12:00, only the later
        // one is open at 12:00. The list isn't sorted by Priority.
        return
        [
            .. from row in Rdb.Instance.GetDataSync<AppealMstRecord>()
               where row.startTime <= now && now < row.endTime && (row.osType == AllSystems || row.osType == system)
               select new AppealModel(row),
        ];
    }

    public AppealModel? FindByAppealMstId(int mstId) => Find(mstId);
}
