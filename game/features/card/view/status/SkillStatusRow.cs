/*
 * Draws one skill: its name, its level now and later, and a gauge of experience. SetView,
 * SetResult and SetLimit start the row afresh through Begin, which also settles in hasSkill
 * whether there is a skill at all. SetPreview only adds to a row that SetView has drawn. Later
 * levels are dropped while hasSkill is false, so an empty row shows a dash and no arrow.
 */
using Duzoru.Model.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

/// <summary>One skill among the four of <see cref="SkillStatus"/>.</summary>
public sealed class SkillStatusRow : Component
{
    const float expPercentGaugeBarMaxSize = 183, MinGaugeBarWidth = 20;
    const int skillTextMaxLength = 11;

    static readonly Color hasSkillColor = GetRgbColor(TextColor.Navy), noneSkillColor = GetRgbColor(TextColor.LightGray);
    static readonly Color noneSkillGaugeColor = GetRgbColor(TextColor.GaugeNone);

    [Authored] Text skillNameValueText = null!, maxLevelValueText = null!;
    [Authored] Text levelCaption = null!;
    [Authored] GrowthValueParts levelParts = null!;
    [Authored] GrowthGaugeParts gaugeParts = null!;

    /// <summary>
    /// Set by SetName and read by SetAfterLevel, so the name has to come first.
    /// </summary>
    bool hasSkill;

    public void SetView(CardSkill skill)
    {
        Begin(skill, skill.Level, hasGauge: true);
        if (skill.Exists) SetMaxLevel($"{skill.MaxLevel}");
        SetBeforeGauge(PercentOf(skill));
        SetAfterGauge(0);
        gaugeParts.SetMax(skill.Exists && skill.IsMaxLevel);
    }

    public void SetPreview(CardSkill skill, int level, int expPercent)
    {
        // An empty row stays as SetView left it.
        if (!skill.Exists) return;
        SetAfterLevel($"{level}");
        // once a new level is reached, the gauge begins empty
        SetBeforeGauge(level > skill.Level ? 0 : PercentOf(skill));
        // At the highest level the gauge is full whatever expPercent says. With a highest level of
        // 10, level 9 at 40 gives 40 and level 10 gives 100.
        SetAfterGauge(level < skill.MaxLevel ? expPercent : 100);
        gaugeParts.SetMax(level >= skill.MaxLevel);
        SetRising(level > skill.Level);
    }

    /// <summary>Two figures and no gauge.</summary>
    /// <param name="after">Nothing while the player hasn't chosen what to use.</param>
    public void SetResult(CardSkill skill, int before, int? after)
    {
        Begin(skill, before, hasGauge: false);
        if (after != null) SetAfterLevel($"{after}");
        // A null after compares as false, so nothing is marked as rising before a choice is made.
        SetRising(after > before);
    }

    /// <summary>The same for the highest level, which breaking a limit raises.</summary>
    public void SetLimit(CardSkill skill, int? after)
    {
        levelCaption.Content = "最大";
        SetResult(skill, skill.MaxLevel, after);
    }

    /// <param name="name">Nothing when the card has no such skill.</param>
    public void SetName(string? name)
    {
        levelCaption.Node.Active = hasSkill = name != null;
        name ??= CardSkill.None;
        // Ten characters fit; from eleven on the first ten are kept and the ellipsis makes the
        // eleventh.
        skillNameValueText.Content = name.Length < skillTextMaxLength ? name : $"{name[..(skillTextMaxLength - 1)]}…";
        skillNameValueText.Color = levelParts.beforeValueText.Color = hasSkill ? hasSkillColor : noneSkillColor;
        gaugeParts.SetTrackColor(hasSkill ? Color.White : noneSkillGaugeColor);
    }

    public void SetBeforeLevel(string? text) => Write(text, levelParts.SetBefore);
    public void SetMaxLevel(string? text) => Write(text, given => maxLevelValueText.Content = $"/{given}");
    public void SetAfterLevel(string? text) => Write(text, given => levelParts.SetAfter(hasSkill ? given : null));
    public void SetBeforeGauge(int percent) => gaugeParts.SetBefore(Fill(percent));
    public void SetAfterGauge(int percent) => gaugeParts.SetAfter(Fill(percent));
    public void SetRising(bool isRising) => levelParts.SetRising(isRising);

    void Begin(CardSkill skill, int figure, bool hasGauge)
    {
        SetName(skill.Mst?.name);
        SetBeforeLevel(skill.Exists ? $"{figure}" : "-");
        // SetView fills this again afterwards; the views with two figures leave it empty.
        maxLevelValueText.Content = "";
        levelParts.SetAfter(null);
        gaugeParts.Node.Active = hasGauge;
    }

    void Write(string? text, Action<string> write)
    {
        // Without a text the old one stays on screen and only the log tells of it.
        if (text == null) Log.Error($"{Path} was given no level");
        else write(text);
    }

    static int PercentOf(CardSkill skill) => !skill.Exists ? 0 : skill.IsMaxLevel ? 100 : skill.ExpPercent;

    /// <summary>
    /// Stretches 1 to 100 percent over widths from just above 20 up to 183, so small values stay
    /// visible: 50 gives 101.5 / 183, about 0.55. Zero leaves the gauge empty.
    /// </summary>
    static float Fill(int percent) =>
        percent <= 0 ? 0 : float.Lerp(MinGaugeBarWidth, expPercentGaugeBarMaxSize, percent / 100f) / expPercentGaugeBarMaxSize;
}
