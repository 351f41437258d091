using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.CardDetail;

/// <summary>A skill in short: its name, its level and how far the next one is.</summary>
public sealed class CardDetailSkillParts : Component
{
    [Authored] Text nameValueText = null!;
    [Authored] Text levelValueText = null!;
    [Authored] Slider expGaugeParts = null!;
    [Authored] Node levelMaxImage = null!;

    /// <param name="hasGauge">Off where the card isn't the player's own.</param>
    /// <param name="expRate">From 0 to 1.</param>
    public void SetView(bool hasSkill, bool hasGauge, string name, float expRate, bool isMaxLevel, string levelString)
    {
        nameValueText.Content = name;
        levelValueText.Content = levelString;
        levelValueText.Align = hasSkill ? TextAlign.Right : TextAlign.Center;
        nameValueText.Color = levelValueText.Color = GetRgbColor(hasSkill ? TextColor.White : TextColor.LightBlue);
        expGaugeParts.Node.Active = hasGauge;
        expGaugeParts.Node.Get<Image>()!.Color = hasSkill ? Color.White : GetRgbColor(TextColor.GaugeNone);
        expGaugeParts.SetShare(isMaxLevel ? 1 : expRate);
        levelMaxImage.Active = hasGauge && isMaxLevel;
    }
}
