/*
 * Fills one row of the ring list from a JobModel. RingFace writes the badge, name, level and
 * gauge, and this class adds the role icon, the balloon for the next art and the three bonus
 * shares. SetView leaves two things open, which face is shown and whether the ring is the current
 * one, and JobDetailGroupParts sets both right after it.
 */
using Duzoru.Config.Job;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Job;

/// <summary>A ring in the list. One face tells its level, the other what it has added so far.</summary>
public sealed class JobDetailParts : RingFace
{
    [Authored] Node currentJobFrame = null!, jobSettingButton = null!, jobChangeButton = null!;
    [Authored] Node jobLevelParts = null!, jobAcquiredParts = null!, jobNextArtBalloonParts = null!;
    [Authored] Text jobNextArtLevelValueText = null!, hpValueText = null!, attackValueText = null!, defenceValueText = null!;
    [Authored] ShowPagePopupWithIdButton settingJobDetailButton = null!;
    [Authored, ForEach(typeof(JobConfig.JobRoleType))] ViewChanger roleIcon = null!;

    /// <summary>
    /// The button is the one place that holds the id, so this is right only once SetId or SetView
    /// has run.
    /// </summary>
    public int JobDataId => settingJobDetailButton.Id;

    public override void SetView(JobModel job)
    {
        base.SetView(job);
        SetId(job.JobDataId);
        roleIcon.Current = (int)JobConfig.RoleOf(job.JobMstId);
        // A NextArtLevel of 0 means there is no level to announce, so the balloon is hidden,
        // though its text is still written.
        SetJobNextArtBalloon(job.NextArtLevel != 0, job.NextArtLevel);
        SetHpValueText(job.HpBonusValue, job.HpBonusMaxValue);
        SetAttackValueText(job.AttackBonusValue, job.AttackBonusMaxValue);
        SetDefenceValueText(job.DefenceBonusValue, job.DefenceBonusMaxValue);
    }

    public void SetId(int jobDataId) => settingJobDetailButton.SetId(jobDataId);

    /// <summary>
    /// The frame and the setting button go together and the change button is their opposite, so one
    /// of the two buttons is shown at a time.
    /// </summary>
    public void SetJobSettingButton(bool isJobSetting)
    {
        currentJobFrame.Active = isJobSetting;
        jobSettingButton.Active = isJobSetting;
        jobChangeButton.Active = !isJobSetting;
    }

    [Spare] public void OnSetJobSettingButton() => SetJobSettingButton(!jobSettingButton.Active);

    public void SetJobNextArtBalloon(bool isVisible, int nextLevel)
    {
        jobNextArtBalloonParts.Active = isVisible;
        jobNextArtLevelValueText.Content = $"リングLv.{nextLevel}で\n奥義修得";
    }

    public void SetHpValueText(int value, int maxValue) => hpValueText.Content = Share(value, maxValue);
    public void SetAttackValueText(int value, int maxValue) => attackValueText.Content = Share(value, maxValue);
    public void SetDefenceValueText(int value, int maxValue) => defenceValueText.Content = Share(value, maxValue);

    public void SetJobLevelParts(bool isLevel)
    {
        jobLevelParts.Active = isLevel;
        jobAcquiredParts.Active = !isLevel;
    }

    protected override TextColor LevelColor(bool hasBegun) => hasBegun ? TextColor.Yellow : TextColor.White;

    /// <summary>
    /// A maximum below 1 means the ring has nothing of this kind to give. Otherwise 0 of 50 is
    /// written in white and 20 of 50 in yellow, as LevelColor decides for levels too.
    /// </summary>
    string Share(int value, int maxValue) => maxValue < 1
        ? "-/-"
        : JobConfig.ValueTextFormat28.Filled(GetHtmlColor(LevelColor(value > 0)), value, maxValue);
}
