/*
 * Fetches rings and their bonuses from the server, switches the worn ring, and mirrors the answers
 * in the local store. Bonus records depend on the rings, so calls that change or reload rings drop
 * them, and GetJobBonus stores them anew. Each storing call updates the store before invoking the
 * callback.
 */
using Duzoru.Data.Job;
using Duzoru.Data.LovePoint;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Job;

/// <summary>What the server does with rings. A caller that hears of a success finds the store up to date.</summary>
public static class JobApi
{
    public sealed class GetJobDataReq : AppReqBase
    {
        public int jobMstId { get; set; }
    }

    public sealed class GetJobDataRes : AppResBase
    {
        public JobDataRecord? jobData { get; set; }
    }

    public sealed class GetJobDataListRes : AppResBase
    {
        public JobDataRecord[]? jobDataList { get; set; }
    }

    public sealed class GetJobBonusRes : AppResBase
    {
        public JobBonusRecord? jobBonus { get; set; }
        public LovePointBonusRecord? lovePointBonus { get; set; }
    }

    public sealed class SetJobReq : AppReqBase
    {
        public int jobMstId { get; set; }
    }

    public sealed class SetJobRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
    }

    static Rdb Store => Rdb.Instance;

    [Spare]
    public static INubboAPI GetJobData(int jobMstId, Action<GetJobDataRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/job/get_job_data", new GetJobDataReq { jobMstId = jobMstId }, callback, onError);

    public static INubboAPI GetJobDataList(Action<GetJobDataListRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetJobDataListRes>("/api/job/get_job_data_list", answer =>
        {
            // The bonuses go even when the answer is null, in which case the list is replaced with
            // an empty one.
            DeleteBonuses();
            Store.Replace(answer?.jobDataList ?? []);
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI GetJobBonus(Action<GetJobBonusRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetJobBonusRes>("/api/job/get_job_bonus", answer =>
        {
            // Old bonuses are cleared first, so one that the new answer lacks does not linger.
            DeleteBonuses();
            // Passes the whole answer, which carries both kinds of bonus, instead of a single
            // record.
            Store.RegistrationDataAtLocalDB(answer);
            callback?.Invoke(answer);
        }, onError);

    /// <summary>Wears another ring. An answer without <c>success</c> changes nothing.</summary>
    public static INubboAPI SetJob(int jobMstId, Action<SetJobRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<SetJobReq, SetJobRes>("/api/job/set_job", new() { jobMstId = jobMstId }, answer =>
        {
            // Success without user data also counts as no change, since there would be no user to
            // store.
            if (answer is { success: true, userData: { } user })
            {
                // Only the ring's bonus is dropped here; love point bonuses are kept, unlike in
                // DeleteBonuses.
                Store.DeleteAll<JobBonusRecord>();
                Store.Replace([user]);
            }
            // Reached whether or not the ring was changed, with an answer that may be null.
            callback?.Invoke(answer);
        }, onError);

    static void DeleteBonuses()
    {
        Store.DeleteAll<JobBonusRecord>();
        Store.DeleteAll<LovePointBonusRecord>();
    }
}
