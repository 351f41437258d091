/*
 * Sends texts and percentages to the view of one skill: front, back, auto or quest. The four
 * groups hold the same six setters and differ only in the view they call, so a change to one
 * usually belongs in the others. Nothing is checked, converted or kept here, and null texts are
 * passed on as they come.
 */
namespace Duzoru.View.Card;

// Kept for callers by name. The work is done in the views themselves.

public sealed partial class SkillStatus
{
    public void SetFrontSkillNameValueText(string? name) => front.SetName(name);
    public void SetBeforeFrontSkillLevelValueText(string? text, bool isMergeEffect = false) => front.SetBeforeLevel(text);
    /// <summary>
    /// There is one maximum for the view, so no After setter stands beside this one.
    /// </summary>
    public void SetBeforeFrontSkillMaxLevelValueText(string? text) => front.SetMaxLevel(text);
    public void SetAfterFrontSkillLevelValueText(string? text) => front.SetAfterLevel(text);
    /// <summary>
    /// Goes on as a whole percentage, 45 for 45 percent, whereas the detail popup hands its own
    /// skill rows a fraction.
    /// </summary>
    public void SetBeforeFrontSkillExpPercentGaugeBar(int percent) => front.SetBeforeGauge(percent);
    public void SetAfterFrontSkillExpPercentGaugeBar(int percent) => front.SetAfterGauge(percent);

    /// <summary>
    /// A line copied from the front group that still said front would compile, and overwrite the
    /// front skill's figures.
    /// </summary>
    public void SetBackSkillNameValueText(string? name) => back.SetName(name);
    public void SetBeforeBackSkillLevelValueText(string? text, bool isMergeEffect = false) => back.SetBeforeLevel(text);
    public void SetBeforeBackSkillMaxLevelValueText(string? text) => back.SetMaxLevel(text);
    public void SetAfterBackSkillLevelValueText(string? text) => back.SetAfterLevel(text);
    public void SetBeforeBackSkillExpPercentGaugeBar(int percent) => back.SetBeforeGauge(percent);
    public void SetAfterBackSkillExpPercentGaugeBar(int percent) => back.SetAfterGauge(percent);

    public void SetAutoSkillNameValueText(string? name) => auto.SetName(name);
    public void SetBeforeAutoSkillLevelValueText(string? text, bool isMergeEffect = false) => auto.SetBeforeLevel(text);
    public void SetBeforeAutoSkillMaxLevelValueText(string? text) => auto.SetMaxLevel(text);
    public void SetAfterAutoSkillLevelValueText(string? text) => auto.SetAfterLevel(text);
    public void SetBeforeAutoSkillExpPercentGaugeBar(int percent) => auto.SetBeforeGauge(percent);
    /// <summary>
    /// The two gauges aren't compared, so an after value below the before one, such as 10 after 80,
    /// goes through unchanged.
    /// </summary>
    public void SetAfterAutoSkillExpPercentGaugeBar(int percent) => auto.SetAfterGauge(percent);

    public void SetQuestSkillNameValueText(string? name) => quest.SetName(name);
    public void SetBeforeQuestSkillLevelValueText(string? text, bool isMergeEffect = false) => quest.SetBeforeLevel(text);
    public void SetBeforeQuestSkillMaxLevelValueText(string? text) => quest.SetMaxLevel(text);
    public void SetAfterQuestSkillLevelValueText(string? text) => quest.SetAfterLevel(text);
    public void SetBeforeQuestSkillExpPercentGaugeBar(int percent) => quest.SetBeforeGauge(percent);
    public void SetAfterQuestSkillExpPercentGaugeBar(int percent) => quest.SetAfterGauge(percent);
}
