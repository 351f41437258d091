/*
 * Hands out the closeness to one member or to all of them, from storage if it is there and by a
 * download if not. CacheOrDownload is given the test for stored data, the way to read it and the
 * download to fall back on. After a download the rows are read from Rdb again, so the code relies
 * on the request having stored them.
 */
using System.Collections;
using Duzoru.Config.LovePoint;
using Duzoru.Data.LovePoint;
using Duzoru.Net.Http.LovePoint;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Model.LovePoint;

public sealed class LovePointDataModelRepository()
    : ModelRepository<LovePointDataModelRepository, LovePointDataRecord, LovePointDataModel>(static row => new(row))
{
    /// <param name="callback">Gets the first level for a member whom the server says nothing about.</param>
    public IEnumerator GetByQiraMemberMstIdMstIdFromCacheOrDownload(
        int qiraMemberMstId, Action<LovePointDataModel> callback, Errors? onError) =>
        CacheOrDownload.Get(Stored(qiraMemberMstId) != null, () => Stored(qiraMemberMstId) ?? Untouched(qiraMemberMstId),
            done => GetLovePointDataRecordFromDownload(_ => done(), onError), callback);

    /// <summary>
    /// One stored row is enough to count as cached; the download is for an empty storage.
    /// </summary>
    public IEnumerator GetDataFromCacheOrDownload(Action<List<LovePointDataModel>> callback, Errors? onError) =>
        CacheOrDownload.Get(GetAll().Count > 0, GetAll, done => GetLovePointDataRecordFromDownload(_ => done(), onError), callback);

    public IEnumerator GetLovePointDataRecordFromDownload(
        Action<List<LovePointDataRecord>> callback, Errors? onError) =>
        LovePointApi.GetLovePointDataList(_ =>
        {
            var rows = Rdb.Instance.GetDataSync<LovePointDataRecord>();
            // Having no rows is only logged. The callback still runs with the empty list, so that
            // whoever waits for it can go on.
            if (rows.Count == 0) Log.Debug("親密度データが存在しません。");
            callback(rows);
        }, onError);

    [Spare] public void DebugDeleteLovePointDataRecord() => Rdb.Instance.DeleteAll<LovePointDataRecord>();

    /// <summary>
    /// Null as long as the member has no row, which both calls for the download and, after it,
    /// leads to Untouched.
    /// </summary>
    LovePointDataModel? Stored(int qiraMemberMstId) => Read(row => row.qiraMemberMstId == qiraMemberMstId).FirstOrDefault();

    /// <summary>
    /// Lives in memory only. Nothing here stores it, so the next request for such a member
    /// downloads again.
    /// </summary>
    static LovePointDataModel Untouched(int qiraMemberMstId) => LovePointDataModelFactory.Instance.Create(new()
    {
        qiraMemberMstId = qiraMemberMstId,
        level = LovePointConfig.initialLevel,
        exp = LovePointConfig.initialExp,
        hpBonus = LovePointConfig.initialHp,
    });
}
