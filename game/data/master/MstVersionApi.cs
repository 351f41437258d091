using Duzoru.Data.MstVersionSummary;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Mst;

public sealed class MstVersionReq : AppReqBase
{
    public MstVersionSummaryRecord[]? mstVersionSummaryList { get; set; }
}

public sealed class MstVersionRes : AppResBase
{
    /// <summary>The tables to fetch, in this order, with their new versions.</summary>
    public MstVersionSummaryRecord[]? mstVersionSummaryList { get; set; }
    public DateTime lastMstVersionCreatedTime { get; set; }

    /// <summary>Names the state of all tables together; every later call carries it.</summary>
    public string? lastCreatedTime { get; set; }
}

public static class MstVersionApi
{
    public static INubboAPI CheckMstVersion(Action<MstVersionRes> callback, Errors? onError)
    {
        var request = new MstVersionReq { mstVersionSummaryList = [.. Rdb.Instance.GetDataSync<MstVersionSummaryRecord>().Where(IsHeld)] };
        return AppMsgPackDataApi.Post<MstVersionReq, MstVersionRes>("/api/mst/check_mst_version", request,
            answer => callback(answer!), onError, isWithoutMask: true);
    }

    /// <summary>A table that was lost or damaged has no version any more, or the server would never send it again.</summary>
    static bool IsHeld(MstVersionSummaryRecord summary)
    {
        if (MstApi.RecordOf(summary.mstTableId) is { } record && new RecordFile(record).IsSound()) return true;
        Rdb.Instance.Delete<MstVersionSummaryRecord>(summary.mstTableId);
        return false;
    }
}
