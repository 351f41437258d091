/*
 * Hands out the player's rings, as models or raw records, from the local database or after a
 * download. The requests go through CacheOrDownload.Need, which gets a way to read the store, a
 * way to download and the handlers. Download drops the server's answer and only signals done, so
 * results are read from the stored rows.
 */
using System.Collections;
using Duzoru.Data.Job;
using Duzoru.Net.Http.Job;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Job;

/// <summary>The player's rings. Every request ends in its callback or in its error handler, also when the server lacks the ring.</summary>
public sealed class JobModelRepository : ZephanSingleton<JobModelRepository>
{
    /// <summary>
    /// Also the message of JobBonusModelRepository.
    /// </summary>
    internal const string NoJobs = "ジョブデータが存在しません。";

    static List<JobDataRecord> Stored => Rdb.Instance.GetDataSync<JobDataRecord>();

    public IEnumerator GetByJobMstIdFromCacheOrDownload(int jobMstId, Action<JobModel> callback, Errors? onError) =>
        CacheOrDownload.Need(() => Find(jobMstId), Download(onError), callback, onError, NoJobs);

    /// <summary>
    /// Differs from the method above only in isAlwaysDownloaded, for callers that can't use stored
    /// levels.
    /// </summary>
    public IEnumerator GetByJobMstId(int jobMstId, Action<JobModel> callback, Errors? onError) =>
        CacheOrDownload.Need(() => Find(jobMstId), Download(onError), callback, onError, NoJobs, isAlwaysDownloaded: true);

    /// <summary>
    /// An empty table counts as missing and gives null, not an empty list.
    /// </summary>
    public IEnumerator GetJobModelListFromCacheOrDownload(Action<List<JobModel>> callback, Errors? onError) =>
        CacheOrDownload.Need(() => Stored is [_, ..] rows ? Models(rows) : null, Download(onError), callback, onError, NoJobs);

    public IEnumerator GetJobModelListFromDownload(Action<List<JobModel>> callback, Errors? onError) =>
        GetJobDataRecordFromDownload(rows => callback(Models(rows)), onError);

    public IEnumerator GetJobDataRecordFromDownload(Action<List<JobDataRecord>> callback, Errors? onError) =>
        CacheOrDownload.Need(static () => Stored is [_, ..] rows ? rows : null, Download(onError), callback, onError, NoJobs,
            isAlwaysDownloaded: true);

    public void DeleteJobDataRecord() => Rdb.Instance.DeleteAll<JobDataRecord>();

    /// <summary>
    /// A ring that isn't stored gives a null record, which the factory turns into a null model.
    /// </summary>
    static JobModel? Find(int jobMstId) => JobModelFactory.Instance.GetByJobDataRecord(Stored.Find(row => row.jobMstId == jobMstId));
    static List<JobModel> Models(List<JobDataRecord> rows) => JobModelFactory.Instance.GetJobModelList(rows);
    static Func<Action, IEnumerator> Download(Errors? onError) => done => JobApi.GetJobDataList(_ => done(), onError);
}
