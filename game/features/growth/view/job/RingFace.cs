/*
 * Fills the parts that every view of a ring shares. SetView passes each value of the JobModel to
 * its own setter and starts loading the picture, which reaches SetJobImage through a callback.
 * Subclasses extend SetView or the level text, and must say through LevelColor how a begun ring
 * differs from one at level 0.
 */
using Duzoru.AssetBundle.Job;
using Duzoru.Config.Job;
using Duzoru.Model.Job;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Job;

/// <summary>A ring with its badge, name, level and gauge. Scenes show it as a part of theirs; it can also open as a popup.</summary>
public abstract class RingFace : PopupView
{
    /// <summary>
    /// The least width of a gauge that is not empty, in the same unit as the node's size.
    /// </summary>
    const float MinExperienceGaugeBarX = 21;

    [Authored] Image JobImage = null!;

    /// <summary>A view for each category.</summary>
    [Authored, ForEach(typeof(JobConfig.JobCategory))] ViewChanger categoryBadge = null!;

    [Authored] Text settingJobNameValueText = null!, jobLevelValueText = null!, jobExperienceValueText = null!;
    [Authored] Slider experienceGauge = null!;
    [Authored] Node jobLevelMaxImage = null!;

    public virtual void SetView(JobModel job)
    {
        SetCategoryBadge(job.Category);
        SetSettingJobNameValueText(job.JobName);
        SetJobLevelValueText(job.JobLevel, job.JobMaxLevel);
        SetExperienceGaugeBar001(job.JobExp, job.JobLevelUpExp);
        Run(JobAssetLoader.Instance.LoadJobSprite(job, SetJobImage));
    }

    public void SetJobImage(Sprite? sprite) => Labels.Show(JobImage, sprite);
    public void SetCategoryBadge(int category) => categoryBadge.Current = category;
    public void SetSettingJobNameValueText(string? name) => Labels.Write(settingJobNameValueText, name, Labels.NoName);

    public virtual void SetJobLevelValueText(int level, int maxLevel)
    {
        var color = GetHtmlColor(LevelColor(hasBegun: level > 0));
        // Keeps the level between 0 and the maximum, so 12 of 10 is shown as 10. The colour above
        // goes by the level as it came.
        var shown = Math.Max(Math.Min(level, maxLevel), 0);
        jobLevelValueText.Content = JobConfig.ValueTextFormat32.Filled(color, shown, maxLevel);
    }

    public void SetExperienceGaugeBar001(float exp, float levelUpExp)
    {
        // On a negative value the gauge, its text and the max image all stay as they were.
        if (exp < 0 || levelUpExp < 0)
        {
            Log.Error("値が存在いない");
            return;
        }
        // A levelUpExp of 0 counts as full, which also keeps the division below from meeting a
        // zero.
        var isFull = jobLevelMaxImage.Active = exp >= levelUpExp;
        // On a gauge 420 wide the least share is 21 / 420 = 0.05, so 1 of 100 fills 0.05 instead
        // of 0.01. No experience at all still gives 0.
        var least = exp > 0 ? MinExperienceGaugeBarX / experienceGauge.Node.Area!.Size.X : 0;
        experienceGauge.Value = isFull ? 1 : Math.Max(exp / levelUpExp, least);
        // Tells what is missing, not what is there: 30 of 100 shows 70, and a fraction is cut off.
        jobExperienceValueText.Content = isFull ? "-" : ((int)(levelUpExp - exp)).Grouped();
    }

    protected abstract TextColor LevelColor(bool hasBegun);
}
