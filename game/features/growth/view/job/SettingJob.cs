/*
 * Shows the worn ring through RingFace, with its own level colours, a balloon for the highest
 * level and an effect that callers switch on and off.
 */
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Job;

/// <summary>The worn ring.</summary>
public sealed class SettingJob : RingFace
{
    [Authored] Node jobLevelMaxBalloonParts = null!, effect = null!;

    [Spare] public void SetSettingJobImage(Sprite? sprite) => SetJobImage(sprite);
    public void SetJobLevelMaxBalloonParts(bool visible) => jobLevelMaxBalloonParts.Active = visible;
    public void ShowEffect() => effect.Active = true;
    public void HideEffect() => effect.Active = false;

    /// <summary>
    /// RingFace.SetView comes through here too. A negative level keeps the old text, where the base
    /// would show 0.
    /// </summary>
    public override void SetJobLevelValueText(int level, int maxLevel)
    {
        if (level < 0) Log.Error(Labels.NoValue);
        else base.SetJobLevelValueText(level, maxLevel);
    }

    protected override TextColor LevelColor(bool hasBegun) => hasBegun ? TextColor.Orange : TextColor.Navy;
}
