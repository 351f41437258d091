/*
 * Lists the player's rings and lets her change the worn one. Begin loads the player and the rings,
 * SetData puts the worn ring in front, and SetButtons builds the list. While isCreatingList is
 * set, presses on the list are ignored. A confirmed choice goes to the server through SetJob,
 * which then leads to the top screen.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Job;
using Duzoru.Data.Job;
using Duzoru.EventHandler.Job;
using Duzoru.Model.Job;
using Duzoru.Net.Http.Job;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Duzoru.View.Job;
using Engine;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Job;

/// <summary>All the player's rings, the worn one first. Here she puts on another.</summary>
public sealed class JobRoleTypeListController : JobController, IJobRoleTypeEventHandler
{
    static readonly Popup<SettingJobDetailPopup.InitData> Details = new(nameof(SettingJobDetailPopup));

    [Authored] JobDetailGroupParts jobDetailGroupParts = null!;
    [Authored] ScrollView jobDetailGroupScrollView = null!;

    bool isCreatingList = true;

    public void SetData()
    {
        var worn = Worn;
        // False sorts before true and OrderBy is stable: with C worn, A, B, C becomes C, A, B. If
        // no ring is worn the order stays as it was.
        jobModelList = [.. jobModelList.OrderBy(job => job != worn)];
        Run(SetButtons());
    }

    public IEnumerator SetButtons()
    {
        // Set before the old entries are cleared and released only by the entrance's callback, so
        // no press meets a half-built list.
        isCreatingList = true;
        var entrance = jobDetailGroupScrollView.ElementsConceal();
        jobDetailGroupParts.ClearDetail();
        foreach (var job in jobModelList) jobDetailGroupParts.SetJobDetail(job, job == Worn);
        jobDetailGroupParts.SetModalParts();
        jobDetailGroupScrollView.ElementsEnter(entrance, () => isCreatingList = false);
        yield return Wait.Until(() => !isCreatingList);
    }

    public void OnJobStatus()
    {
        if (!isCreatingList) jobDetailGroupParts.OnChangeJobDetailParts();
    }

    public void OnSetJobButton(int jobDataId)
    {
        if (isCreatingList) return;
        var job = Find(jobDataId);
        var question = JobConfig.SetJobConfirmMessage.Filled(job.JobName, job.JobLevel);
        OnShowConfirmPopup(question, () => SetJob(jobDataId), null, null);
    }

    /// <summary>
    /// The list works with the player's own ring id, while the server is sent the JobMstId.
    /// </summary>
    public void SetJob(int jobDataId) => JobApi.SetJob(Find(jobDataId).JobMstId, answer =>
    {
        if (answer is not { success: true })
        {
            OnShowOkPopup(answer?.message ?? "", null, null);
            return;
        }
        jobDetailGroupParts.SetJobSetting(jobDataId, true);
        // putting on a fully grown ring is no news
        if (Kvs.Instance.GetDataSync<JobBadgeConfigValue>() is { } badge)
        {
            // NoteLevel compares the worn ring's level with this one. Going from a ring at 12 to
            // one full at 50 would otherwise look like a ring just finished and raise the badge.
            badge.currentJobLastLevel = Find(jobDataId).JobLevel;
            Kvs.Instance.SetDataRecursive(badge);
        }
        OnShowOkPopup(answer.message ?? "", () => OnTransitionSceneStart(SceneType.JobTop), null);
    }, OnShowErrorPopup);

    public override void OnShowPopup<T>(string pagePopupName, T data, Action? action)
    {
        // Only an int is taken as a ring's id; the same name with other data goes to the base
        // class.
        if (pagePopupName == Details.Name && data is int jobDataId) Open(Details, new(Find(jobDataId)), action);
        else base.OnShowPopup(pagePopupName, data, action);
    }

    protected override void OnStarted() => Run(Begin());

    /// <summary>
    /// Throws if the id isn't in the list, so callers must pass one taken from a shown ring.
    /// </summary>
    JobModel Find(int jobDataId) => jobModelList.First(job => job.JobDataId == jobDataId);

    IEnumerator Begin()
    {
        yield return LoadUser();
        if (userModel == null) yield break;
        yield return JobModelRepository.Instance.GetJobModelListFromCacheOrDownload(jobs => jobModelList = jobs, GiveUp);
        if (jobModelList.Count == 0) yield break;
        SetData();
        PlayBgm(DefaultContainer.Resolve<ICommonBgmConfig>().BgmCommon);
    }
}
