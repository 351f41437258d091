using Duzoru.Model.Card;
using Engine;
using LumoCommon.Util;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

/// <summary>One skill among the four of <see cref="SkillStatus"/>.</summary>
public sealed class SkillStatusRow : Component
{
    const int skillTextMaxLength = 11;

    [Authored] Text skillNameValueText = null!;
    [Authored] GrowthValueParts levelParts = null!;
    [Authored] GrowthGaugeParts gaugeParts = null!;

    public void SetView(CardSkill skill)
    {
        SetName(skill);
        if (skill.Exists) levelParts.SetBefore($"{skill.Level}<size=18>/{skill.MaxLevel}</size>");
        gaugeParts.Node.Active = skill.Exists;
        gaugeParts.SetBefore(skill.ExpPercent, skill.Exists && skill.IsMaxLevel);
    }

    public void SetAfter(CardSkill skill, int level, int expPercent)
    {
        if (!skill.Exists) return;
        levelParts.SetAfter(level, isRising: level > skill.Level);
        gaugeParts.SetAfter(expPercent, level > skill.Level, level >= skill.MaxLevel);
    }

    /// <param name="after">Nothing while the player hasn't chosen what to use.</param>
    public void SetResult(CardSkill skill, int before, int? after)
    {
        SetName(skill);
        gaugeParts.Node.Active = false;
        if (!skill.Exists) return;
        levelParts.SetBefore(before);
        if (after is { } value) levelParts.SetAfter(value, isRising: value > before);
    }

    void SetName(CardSkill skill)
    {
        skillNameValueText.Content = StringUtil.GetEliminatedByLength(skill.Name, skillTextMaxLength);
        skillNameValueText.Color = GetRgbColor(skill.Exists ? TextColor.White : TextColor.LightBlue);
        levelParts.Node.Active = skill.Exists;
    }
}
