/*
 * Builds ring models by joining a coach's ring data with the ring's own row and its arts. The
 * single-record overload goes through GetJobModelList, which reads both tables and joins each ring
 * by jobMstId.
 */
using System.Diagnostics.CodeAnalysis;
using Duzoru.Data.Job;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Job;

/// <summary>Joins anybody's rings with their rows. Without a ring there is no model.</summary>
public sealed class JobModelFactory : ZephanSingleton<JobModelFactory>
{
    [return: NotNullIfNotNull(nameof(data))]
    public JobModel? Create(JobMstRecord? job, JobDataRecord? data, List<ArtMstRecord> arts) => data == null ? null : new(job, data, arts);

    /// <summary>
    /// One record in gives one model out, so index 0 exists.
    /// </summary>
    [return: NotNullIfNotNull(nameof(data))]
    public JobModel? GetByJobDataRecord(JobDataRecord? data) => data == null ? null : GetJobModelList([data])[0];

    /// <summary>
    /// An unknown id passes a null row on, and JobModel then makes do with the id.
    /// </summary>
    [return: NotNullIfNotNull(nameof(data))]
    public JobModel? GetByJobDataRecord(int jobMstId, List<JobMstRecord> allJobs, JobDataRecord? data, List<ArtMstRecord> allArts) =>
        Create(allJobs.Find(row => row.jobMstId == jobMstId), data, allArts.FindAll(row => row.jobMstId == jobMstId));

    public List<JobModel> GetJobModelList(IEnumerable<JobDataRecord> jobDataRecordList)
    {
        // Both tables are read once for the whole list and not once per ring.
        var jobs = Rdb.Instance.GetDataSync<JobMstRecord>();
        var arts = Rdb.Instance.GetDataSync<ArtMstRecord>();
        return [.. jobDataRecordList.Select(data => GetByJobDataRecord(data.jobMstId, jobs, data, arts))];
    }
}
