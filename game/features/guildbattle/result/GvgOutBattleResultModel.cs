/*
 * Wraps the server's answer on a finished battle and decides who won it. The repository sends the
 * request, and on a usable answer has the factory build the model and passes it to the callback.
 * The model holds the response itself and reads from it at each access.
 */
using Duzoru.Data.GvgOutBattle;
using Duzoru.Model.Common;
using Duzoru.Net.Http.GvgOutBattle;
using Engine;
using Zephan;

namespace Duzoru.Model.GvgOutBattle;

/// <summary>How a battle has ended.</summary>
public sealed class GvgOutBattleResultModel(GetResultRes getResultRes)
{
    public GvgResultRecord? gvgResult => getResultRes.gvgResult;
    public GvgMvpRankRecord? gvgMvpRank => getResultRes.gvgMvpRank;
    public SelfRankRecord? selfRank => getResultRes.selfRank;
    /// <summary>
    /// Built anew at each enumeration; a missing reward list gives an empty sequence, not null.
    /// </summary>
    public IEnumerable<Reward> Rewards =>
        getResultRes.rewards?.Select(static reward => new Reward(reward.objectType, reward.objectId, reward.num)) ?? [];
    public int ReachedRank => getResultRes.reachedRank;

    /// <summary>
    /// Comparing with null gives false, so without a gvgResult both this and IsLose are false and
    /// IsDraw is true, just as at 300 to 300.
    /// </summary>
    public bool IsWin() => gvgResult?.selfTotalGuildPoint > gvgResult?.enemyTotalGuildPoint;
    public bool IsLose() => gvgResult?.selfTotalGuildPoint < gvgResult?.enemyTotalGuildPoint;
    public bool IsDraw() => !IsWin() && !IsLose();
}

public sealed class GvgOutBattleResultModelFactory : ZephanSingleton<GvgOutBattleResultModelFactory>
{
    public GvgOutBattleResultModel Create(GetResultRes getResultRes) => new(getResultRes);
}

public sealed class GvgOutBattleResultModelRepository : ZephanSingleton<GvgOutBattleResultModelRepository>
{
    public void GetGvgBattleResultModel(int gvgDataId, Action<GvgOutBattleResultModel> callback,
        Errors? onError) =>
        GvgOutBattleApi.GetResult(gvgDataId, answer =>
        {
            // Whoever gets the callback may rely on a gvgResult being present.
            if (answer.gvgResult == null) Log.Warning("GVGリザルト情報が存在しません。");
            else callback(GvgOutBattleResultModelFactory.Instance.Create(answer));
        }, onError);
}
