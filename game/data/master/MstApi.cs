using System.Collections;
using Duzoru.Data.MstVersionSummary;
using Duzoru.Net.Common;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Mst;

/// <summary>
/// One login's download of master tables. A table's new version is noted only once its rows lie in the store, so a game
/// that is killed in between fetches the table again.
/// </summary>
public sealed partial class MstApi
{
    readonly List<INubboAPI> calls = [];
    int apiSuccessCount;

    public sealed class MstReq : AppReqBase
    {
        /// <summary>What the client holds; nothing when it lacks the table.</summary>
        public MstVersionSummaryRecord? mstVersionSummary { get; set; }
    }

    /// <summary>Every download has ended, well or not.</summary>
    public Action? onFinishGetAllMst { get; set; }

    public bool IsConnection => calls.Exists(call => call.MoveNext());

    /// <summary>Every table that was asked for lies in the store.</summary>
    public bool IsComplete => apiSuccessCount == calls.Count;

    /// <summary>What has failed since the start, a line for each table that is still the old one.</summary>
    public List<NubboResError> Errors { get; } = [];

    public static MstVersionSummaryRecord? GetClientVersion(int mstTableId) =>
        Rdb.Instance.GetDataSync<MstVersionSummaryRecord>(row => row.mstTableId == mstTableId).FirstOrDefault();

    public void GetMstList(int mstTableId)
    {
        if (tables.TryGetValue((MstTable)mstTableId, out var table)) table.Download(this, mstTableId);
        else Log.Warning($"No such mstTable. mstTableId:{mstTableId}");
    }

    public IEnumerator WaitForAll()
    {
        yield return Wait.Until(() => !IsConnection);
        onFinishGetAllMst?.Invoke();
    }

    void GetMstListInternal<T, TRes>(int mstTableId) where T : RecordBase where TRes : MstListRes<T>
    {
        var request = new MstReq { mstVersionSummary = GetClientVersion(mstTableId) };
        calls.Add(AppMsgPackDataApi.Post<MstReq, TRes>(PathOf(mstTableId)!, request, Succeed, Errors.AddRange));

        void Succeed(TRes? answer)
        {
            try
            {
                Store(answer!);
                apiSuccessCount++;
            }
            catch (Exception exception)
            {
                Log.Error($"{typeof(T).Name} not stored", exception);
                Errors.Add(new NubboResError { reason = exception.Message });
            }
        }
    }

    static void Store<T>(MstListRes<T> answer) where T : RecordBase
    {
        if (answer.isForceUpdate) Log.Debug($"Master Data Force Update:{typeof(T).Name}");
        Ties.Prepare(answer);
        // no list, no news: only the version has moved on
        Rdb.Instance.Store(typeof(T), answer.mstList ?? [], instead: answer.isForceUpdate);
        // the next start fetches again what is in memory only
        if (new RecordFile(typeof(T)).IsOnDisk) Rdb.Instance.LocalInsertData(answer.mstVersionSummary!);
    }
}
