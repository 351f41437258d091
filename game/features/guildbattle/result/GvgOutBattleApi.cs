using Duzoru.Data.GvgOutBattle;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.GvgOutBattle;

/// <summary>What there is to know of a battle from outside it.</summary>
public static partial class GvgOutBattleApi
{
    public const string GetResultUrl = "/api/gvg_out_battle/get_result";
    public const string GetBattleHistoryUrl = "/api/gvg_out_battle/get_battle_history";

    public static INubboAPI GetResult(int gvgDataId, Action<GetResultRes>? onSuccess, Errors? onError) =>
        FeatureApi.Post(GetResultUrl, new GetResultReq { gvgDataId = gvgDataId }, onSuccess, onError);

    public static INubboAPI GetBattleHistory(int gvgDataId, int type, int pageNo,
        Action<GetBattleHistoryRes>? onSuccess, Errors? onError) =>
        FeatureApi.Post(GetBattleHistoryUrl,
            new GetBattleHistoryReq { pageNo = pageNo, type = type, gvgDataId = gvgDataId }, onSuccess, onError);

    public sealed class GetResultReq : AppReqBase
    {
        public int gvgDataId { get; set; }
    }

    public sealed class GetBattleHistoryReq : AppReqBase
    {
        public int pageNo { get; set; }
        public int type { get; set; }
        public int gvgDataId { get; set; }
    }
}

public sealed class GetResultRes : AppResBase
{
    public GvgResultRecord? gvgResult { get; set; }
    public GvgMvpRankRecord? gvgMvpRank { get; set; }
    public SelfRankRecord? selfRank { get; set; }

    /// <summary>What the player was paid for the battle: kind, id and number of each thing.</summary>
    public GvgRewardMstRecord[]? rewards { get; set; }

    /// <summary>The rank to which it has lifted the player's guild; 0 for none.</summary>
    public int reachedRank { get; set; }
}

public sealed class GetBattleHistoryRes : AppResBase
{
    public GvgBattleHistoryRecord[]? gvgBattleHistory { get; set; }

    /// <summary>How many pages there are.</summary>
    public int gvgBattleHistoryPage { get; set; }
}
