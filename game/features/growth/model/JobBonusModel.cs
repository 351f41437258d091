/*
 * Provides the player's total ring bonus from the local database, or by a request when it isn't
 * there. The model only reads through to its record.
 */
using System.Collections;
using Duzoru.Data.Job;
using Duzoru.Net.Http.Job;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Job;

/// <summary>What all rings of a coach together add to her, worn or not.</summary>
public sealed class JobBonusModel(JobBonusRecord jobBonusRecord)
{
    public int HpBonus => jobBonusRecord.hpBonus;
    public int AttackBonus => jobBonusRecord.attackBonus;
    public int DefenceBonus => jobBonusRecord.defenceBonus;
}

public sealed class JobBonusModelFactory() : ModelFactory<JobBonusModelFactory, JobBonusRecord, JobBonusModel>(static row => new(row));

public sealed class JobBonusModelRepository : ZephanSingleton<JobBonusModelRepository>
{
    /// <summary>The player's, or nothing while it isn't stored.</summary>
    public JobBonusModel? Get() => GetByRecord(Rdb.Instance.GetDataSync<JobBonusRecord>().FirstOrDefault());

    public JobBonusModel? GetByRecord(JobBonusRecord? record) => JobBonusModelFactory.Instance.Create(record);

    /// <summary>
    /// The answer itself is ignored: done carries no data, and the model comes from Get, so the
    /// request must have stored the record by then.
    /// </summary>
    public IEnumerator GetJobBonusModel(Action<JobBonusModel> callback, Errors? onError) =>
        CacheOrDownload.Need(Get, done => JobApi.GetJobBonus(_ => done(), onError), callback, onError, JobModelRepository.NoJobs);

    /// <summary>
    /// Afterwards Get finds no record, so the next GetJobBonusModel has to download.
    /// </summary>
    public void DeleteJobBonusRecord() => Rdb.Instance.DeleteAll<JobBonusRecord>();
}
