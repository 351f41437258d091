using System.Globalization;
using Duzoru.Model.Card;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.CardDetail;

/// <summary>All about one skill.</summary>
public sealed class SkillDetailPartsView : Component
{
    const string TextHyphen = "-";

    [Authored] Text skillNameText = null!;
    [Authored] Text skillLevelHeadingText = null!;
    [Authored] Text skillLevelText = null!;
    [Authored] Text skillUseSpText = null!;
    [Authored] Text skillDescriptionText = null!;

    /// <summary>One picture for each kind of skill.</summary>
    [Authored] ViewChanger skillRoleTypeImage = null!;

    public void SetView(CardSkill skill, string levelHeadingText, string levelText)
    {
        skillNameText.Content = skill.Name;
        skillLevelHeadingText.Content = levelHeadingText;
        skillLevelText.Content = skill.Exists ? levelText : TextHyphen;
        skillUseSpText.Content = skill.Exists ? skill.Sp.ToString("N0", CultureInfo.InvariantCulture) : TextHyphen;
        skillDescriptionText.Content = skill.Exists ? skill.Description : CardSkill.None;
        skillRoleTypeImage.Node.Active = skill.Exists;
        skillRoleTypeImage.Current = skill.RoleType;

        skillNameText.Color = GetRgbColor(skill.Exists ? TextColor.White : TextColor.LightBlue);
        foreach (var text in (Text[])[skillLevelText, skillUseSpText, skillDescriptionText])
            text.Color = GetRgbColor(skill.Exists ? TextColor.Navy : TextColor.LightGray);
    }
}
