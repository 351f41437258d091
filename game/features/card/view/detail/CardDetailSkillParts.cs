using Duzoru.Model.Card;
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
    public void SetView(CardSkill skill, bool hasGauge, string levelString)
    {
        var isMaxLevel = skill.Exists && skill.IsMaxLevel;
        nameValueText.Content = skill.Name;
        levelValueText.Content = levelString;
        nameValueText.Color = levelValueText.Color = GetRgbColor(skill.Exists ? TextColor.White : TextColor.LightBlue);
        expGaugeParts.Node.Active = hasGauge;
        expGaugeParts.Node.Get<Image>()!.Color = skill.Exists ? Color.White : GetRgbColor(TextColor.GaugeNone);
        expGaugeParts.SetShare(isMaxLevel ? 1 : skill.ExpPercent / 100f);
        levelMaxImage.Active = hasGauge && isMaxLevel;
    }
}
