/*
 * Fetches the data of the guild battle top and wraps it for the controller and the views. The
 * repository sends the request, the factory puts the answer into a model, and the model reads its
 * properties straight from that answer, with fallbacks where parts of it may be null.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Data.GvgOutBattle;
using Duzoru.Net.Http.GvgOutBattle;
using Engine;
using Zephan;

namespace Duzoru.Model.GvgOutBattle;

/// <summary>The day's battles, the guild's rank and the running event, as they were when the screen asked.</summary>
public sealed class GvgOutBattleTopModel(GetTopRes getTopRecord)
{
    public bool IsInBattle => getTopRecord.isInBattle;
    public int Status => getTopRecord.status;
    public int Rank => getTopRecord.rank;
    public string? GvgRankMsg => getTopRecord.gvgRankMsg;
    public string? GvgRankSubMsg => getTopRecord.gvgRankSubMsg;
    public DateTime NextGvgTime => getTopRecord.nextGvgTime;
    public int JobMstId => getTopRecord.jobMstId;
    public int JobExp => getTopRecord.jobExp;
    public int LastBattleTerm => getTopRecord.lastBattleTerm;
    /// <summary>
    /// A missing schedule becomes an empty array, so the controller's list pattern and the view's
    /// Zip need no null check.
    /// </summary>
    public GvgScheduleRecord[] GvgSchedule => getTopRecord.gvgSchedule ?? [];
    public int LastGvgDataId => getTopRecord.lastGvgDataId;

    /// <summary>Nothing unless the player entered the last battle.</summary>
    public SelfRankRecord? SelfRank => getTopRecord.selfRank;

    public GvgWarmootInfo? gvgWarmootInfo => getTopRecord.gvgWarmootInfo;

    /// <summary>
    /// The phase on which the three flags below rest, as do the view's choices of header and
    /// banner. It is 0 when the info or its inner record is missing.
    /// </summary>
    public int CurrentGvgEventScheduleType => gvgWarmootInfo?.warmootInfo?.scheduleType ?? 0;
    public bool IsGvgEventBefore => CurrentGvgEventScheduleType == (int)GvgBattleScheduleType.Before;
    public bool IsGvgEventNow => CurrentGvgEventScheduleType == (int)GvgBattleScheduleType.In;
    public bool IsGvgEventAfter => CurrentGvgEventScheduleType == (int)GvgBattleScheduleType.After;
    public string GvgEventAssetBundleName => gvgWarmootInfo?.warmootInfo?.assetBundleName ?? "";
    /// <summary>
    /// Falls back to 0 just as the phase does. The controller uses this id and the bundle name only
    /// when one of the phase flags is set.
    /// </summary>
    public int GvgEventMstId => gvgWarmootInfo?.warmootInfo?.gvgWarmootMstId ?? 0;
}

public sealed class GvgOutBattleTopModelFactory : ZephanSingleton<GvgOutBattleTopModelFactory>
{
    public GvgOutBattleTopModel Create(GetTopRes getTopRes) => new(getTopRes);
}

public sealed class GvgOutBattleTopModelRepository : ZephanSingleton<GvgOutBattleTopModelRepository>
{
    const string NoTop = "GVGトップ情報が存在しません。";

    /// <summary>
    /// An empty answer counts as a failure: it is logged and handed to onError as a single error
    /// with NoTop as its reason. Errors of the request itself go to the same onError, so the caller
    /// has one path for both, and callback only ever receives a model.
    /// </summary>
    public void GetGvgBattleTopModel(Action<GvgOutBattleTopModel> callback, Errors? onError) =>
        GvgOutBattleApi.GetTop(answer =>
        {
            if (answer != null)
            {
                callback(GvgOutBattleTopModelFactory.Instance.Create(answer));
                return;
            }
            Log.Warning(NoTop);
            onError?.Invoke([new() { reason = NoTop }]);
        }, onError);
}
