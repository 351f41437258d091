/*
 * Gives read access to a ring's master row, which is the same for whoever owns it; a coach's level
 * and experience are in JobModel. The repository creates models through the factory and uses
 * jobMstId as their key.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Job;

/// <summary>A ring that makes its bearer stronger.</summary>
public sealed class JobMstModel(JobMstRecord jobMstRecord)
{
    public int JobMstId => jobMstRecord.jobMstId;
    public string? JobName => jobMstRecord.name;
    public int JobMaxLevel => jobMstRecord.maxLevel;
    public int Category => jobMstRecord.category;
    public string? JobLevelBonus => jobMstRecord.levelBonus;
    [Spare] public int JobBonusType => jobMstRecord.bonusType;
    public int JobBonusValue => jobMstRecord.bonusValue;
    [Spare] public int JobPriority => jobMstRecord.priority;
    public string? JobResourceName => jobMstRecord.resourceName;
    public string? JobAssetBundleName => jobMstRecord.assetBundleName;
}

public sealed class JobMstModelFactory() : ModelFactory<JobMstModelFactory, JobMstRecord, JobMstModel>(static row => new(row));

public sealed class JobMstModelRepository() : MstModelRepository<JobMstModelRepository, JobMstRecord, JobMstModel>(
    static row => JobMstModelFactory.Instance.Create(row), static row => row.jobMstId)
{
    /// <summary>
    /// The result can be null, so callers have to allow for an id without a row.
    /// </summary>
    public JobMstModel? GetByJobMstId(int jobMstId) => Find(jobMstId);
}
