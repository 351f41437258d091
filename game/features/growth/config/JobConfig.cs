using System.Collections;
using Duzoru.Data.Job;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using LumoCommon.Core.Local;

namespace Duzoru.Config.Job;

/// <summary>The words for jobs, which players know as rings.</summary>
public static class JobConfig
{
    public enum JobCategory { None = 0, Intercept = 1, Assist = 2 }

    /// <summary>What a job is good at.</summary>
    public enum JobRoleType { None = 0, Attack = 1, Recovery = 2, Support = 3 }

    /// <summary>What a step of a job adds to; <see cref="Null"/> marks an art proper.</summary>
    public enum ArtBonusType { Null = 0, Hp = 1, Attack = 2, Defence = 3 }

    public const string SetJobConfirmMessage = "{0} Lv.{1}\nを装着しますか？";
    public const string JobDescription = "「{0}」が習得できるリング";

    // a colour, a value and its maximum
    public const string ValueTextFormat28 = "<size=28><color={0}>{1:#,0}</color></size>/{2:#,0}";
    public const string ValueTextFormat32 = "<size=32><color={0}>{1:#,0}</color></size>/{2:#,0}";

    /// <summary>The server goes by it too: the table has no column for it. None for a ring that nobody has given a role yet.</summary>
    public static JobRoleType RoleOf(int jobMstId) => jobMstId switch
    {
        1 or 2 or 7 => JobRoleType.Attack,
        3 or 8 => JobRoleType.Recovery,
        4 or 5 or 6 => JobRoleType.Support,
        _ => JobRoleType.None,
    };

    /// <summary>
    /// Raises the badge that invites the player to wear another ring: once, when the worn one is first seen fully grown, and only
    /// while another can still grow. Ends quietly when the player or the rings can't be had.
    /// </summary>
    public static IEnumerator CheckJobLevelMaxBalloon(Errors? onError)
    {
        UserModel? user = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, onError);
        if (user == null) yield break;
        yield return JobModelRepository.Instance.GetJobModelListFromCacheOrDownload(jobs => NoteLevel(jobs, user.CurrentJobMstId), onError);
    }

    internal static void NoteLevel(List<JobModel> jobs, int currentJobMstId)
    {
        if (jobs.Find(job => job.JobMstId == currentJobMstId) is not { } worn) return;
        var badge = Kvs.Instance.GetDataSync<JobBadgeConfigValue>() ?? new() { currentJobLastLevel = worn.JobLevel };
        var hasJustFinished = worn.JobLevel != badge.currentJobLastLevel && worn.JobLevel == worn.JobMaxLevel;
        if (hasJustFinished && jobs.Exists(static job => job.JobLevel < job.JobMaxLevel)) badge.isShowJobLevelMaxBalloon = true;
        badge.currentJobLastLevel = worn.JobLevel;
        Kvs.Instance.SetDataRecursive(badge);
    }
}
