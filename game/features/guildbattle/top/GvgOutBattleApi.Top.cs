/*
 * Asks the server for the state of guild battles as seen from outside one: whether a battle is on,
 * the rank, the next time and the schedule. GetTop posts the request and hands the decoded
 * GetTopRes to its callback.
 */
using Duzoru.Data.GvgOutBattle;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.GvgOutBattle;

public static partial class GvgOutBattleApi
{
    public const string GetTopUrl = "/api/gvg_out_battle/get_top";

    /// <summary>Nothing asks for it: the result has the ranks already.</summary>
    public const string GetMvpRankUrl = "/api/gvg_out_battle/get_mvp_rank";

    /// <summary>
    /// Both callbacks may be left out, and the answer is then dropped. The one for success must be
    /// ready for null.
    /// </summary>
    public static INubboAPI GetTop(Action<GetTopRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post<GetTopRes>(GetTopUrl, answer => onSuccess?.Invoke(answer), onError);
}

public sealed class GetTopRes : AppResBase
{
    public bool isInBattle { get; set; }
    public int status { get; set; }
    public int rank { get; set; }
    public string? gvgRankMsg { get; set; }
    public string? gvgRankSubMsg { get; set; }
    public DateTime nextGvgTime { get; set; }
    public int jobMstId { get; set; }
    public int jobExp { get; set; }
    public int lastBattleTerm { get; set; }
    public GvgScheduleRecord[]? gvgSchedule { get; set; }
    public int lastGvgDataId { get; set; }
    public SelfRankRecord? selfRank { get; set; }
    public GvgWarmootInfo? gvgWarmootInfo { get; set; }
}
