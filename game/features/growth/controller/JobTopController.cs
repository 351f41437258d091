/*
 * Shows the worn ring, its steps and the totals of all rings. Begin loads player, rings and bonus
 * in that order and stops at the first that is missing. It then lets JobConfig update the stored
 * badge, which SetData reads through ShowBalloonOnce, so the check has to come first. Only after
 * the views are filled does the screen come in and the greeting play.
 */
using System.Collections;
using Duzoru.Config.Job;
using Duzoru.Data.Job;
using Duzoru.EventHandler.Job;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Duzoru.View.Job;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Manager.Tutorial.MiniTutorialManager;

namespace Duzoru.Controller.Job;

/// <summary>The worn ring, all that it teaches, and what all the player's rings add up to.</summary>
public sealed class JobTopController : JobController, IJobTopAboutEventHandler
{
    const int JobBonusDetailScrollableCount = 6, entryVoiceId = 104;

    static readonly Popup<JobRoleTypePopup.InitData> Roles = new(nameof(JobRoleTypePopup));
    static readonly Popup<JobAcquisitionBonusPopup.InitData> Arts = new(nameof(JobAcquisitionBonusPopup));

    [Authored] SettingJob settingJob = null!;
    [Authored] JobStatusUpParts jobStatusUpParts = null!;
    [Authored] JobTopBonusDetailParts jobBonusDetailParts = null!;
    [Authored] JobTopBonusDetailGroupParts jobBonusDetailGroupParts = null!;

    JobBonusModel? jobBonusModel;

    public override bool IsAutoTransition => false;

    public void SetData()
    {
        // Needs both the worn ring and the bonus; without either, the views and the stored badge
        // stay untouched.
        if (Worn is not { } job || jobBonusModel is not { } bonus) return;
        settingJob.SetView(job);
        jobStatusUpParts.SetMaxHpValueText(bonus.HpBonus);
        jobStatusUpParts.SetAttackValueText(bonus.AttackBonus);
        jobStatusUpParts.SetDefenceValueText(bonus.DefenceBonus);
        jobStatusUpParts.SetArtCountValueText(jobModelList.Sum(static each => each.ArtCount));
        // Steps go in by rising level. For a ring at level 4 of 10, a step at 3 is learned, one at
        // 5 is next, and one at 10 is last. If the nearest step is at 7, none is marked as next,
        // because only the very next level counts.
        foreach (var step in job.artMstRecordList.OrderBy(static row => row.learnLevel))
            jobBonusDetailGroupParts.SetBonus(step.artMstId, step.bonusType, step.learnLevel, step.bonusValue,
                job.JobLevel >= step.learnLevel, isNext: step.learnLevel == job.JobLevel + 1, isLast: step.learnLevel == job.JobMaxLevel);
        jobBonusDetailParts.SetAllCompleteImage(job.JobLevel == job.JobMaxLevel);
        // Five steps stay fixed; from six on the list scrolls.
        jobBonusDetailParts.SetScrollable(job.artMstRecordList.Count >= JobBonusDetailScrollableCount);
        ShowBalloonOnce();
    }

    public void OnClickAboutButton() => MiniTutorialManager.Instance?.ShowPopup(MiniTutorialType.Job, null);

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // With no role setting stored yet, the popup starts from a new one.
        if (pagePopupName == Roles.Name) Open(Roles, new(Kvs.Instance.GetDataSync<JobRoleConfigValue>() ?? new()));
        else if (pagePopupName == Arts.Name) Open(Arts, new([.. jobModelList.SelectMany(static job => job.ArtMstList)], jobModelList));
        else base.OnShowPopup(pagePopupName, action);
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // Hidden before the base class starts the change of scene, so every exit through this
        // method takes the effect with it.
        settingJob.HideEffect();
        base.OnTransitionSceneStart(sceneName);
    }

    /// <summary>
    /// Back leads to the card menu whatever came before, and passes through the override above,
    /// which hides the ring's effect.
    /// </summary>
    public override void OnTransitionSceneBackStart() => Leave();

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return LoadUser();
        if (userModel == null) yield break;
        // always fresh from the server, and before the bonus, which a new list outdates
        yield return JobModelRepository.Instance.GetJobModelListFromDownload(jobs => jobModelList = jobs, GiveUp);
        if (jobModelList.Count == 0) yield break;
        yield return JobBonusModelRepository.Instance.GetJobBonusModel(bonus => jobBonusModel = bonus, GiveUp);
        if (jobBonusModel == null) yield break;
        // Its errors only show a popup: unlike the loads above, a failure here doesn't keep the
        // screen from opening.
        yield return JobConfig.CheckJobLevelMaxBalloon(OnShowErrorPopup);

        SetData();
        settingJob.ShowEffect();
        StartTransitionInAnimation();
        Greet(userModel.FavoriteQiraMember1, entryVoiceId);
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialType.Job, static () => { });
    }

    void ShowBalloonOnce()
    {
        if (Kvs.Instance.GetDataSync<JobBadgeConfigValue>() is not { isShowJobLevelMaxBalloon: true } badge) return;
        settingJob.SetJobLevelMaxBalloonParts(true);
        // Cleared and stored as soon as the balloon is shown, so the next visit shows none until
        // NoteLevel raises the flag again.
        badge.isShowJobLevelMaxBalloon = false;
        Kvs.Instance.SetDataRecursive(badge);
        // the footer's badge goes out at once
        footerExtension?.StopFooterPolling();
        footerExtension?.StartFooterPolloing(null);
    }
}
