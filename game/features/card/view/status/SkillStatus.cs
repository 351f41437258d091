using Duzoru.Data.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The four skills of a card that is about to grow, and what they will be. Numbers for all four come in the order of <see cref="SkillCategory"/>.</summary>
public sealed class SkillStatus : Component
{
    [Authored] SkillStatusRow[] rows = [];

    public void SetSkillView(CardModel card) => Each(card, static (row, skill, _) => row.SetView(skill));

    public void SetPreMergeView(CardPreMergeData preview, CardModel card)
    {
        int[] levels = [preview.frontSkillLevel, preview.backSkillLevel, preview.autoSkillLevel, preview.questSkillLevel];
        int[] percents = [preview.frontSkillExpPercent, preview.backSkillExpPercent, preview.autoSkillExpPercent, preview.questSkillExpPercent];
        Each(card, (row, skill, i) => row.SetAfter(skill, levels[i], percents[i]));
    }

    public void SetMergedView(CardModel card, IReadOnlyList<int> afterLevels) => Each(card, (row, skill, i) => row.SetResult(skill, skill.Level, afterLevels[i]));

    /// <summary>Breaking a limit moves the highest levels.</summary>
    public void SetLimitBreakView(CardModel card) => Each(card, static (row, skill, _) => row.SetResult(skill, skill.MaxLevel, null));

    public void SetPreLimitBreakView(CardPreLimitBreakLogDataRecord preview, CardModel card) => SetLimitBreakResultView(card,
        [preview.afterFrontSkillMaxLevel, preview.afterBackSkillMaxLevel, preview.afterAutoSkillMaxLevel, preview.afterQuestSkillMaxLevel]);

    public void SetLimitBreakResultView(CardModel card, IReadOnlyList<int> afterMaxLevels) =>
        Each(card, (row, skill, i) => row.SetResult(skill, skill.MaxLevel, afterMaxLevels[i]));

    void Each(CardModel card, Action<SkillStatusRow, CardSkill, int> set)
    {
        for (var i = 0; i < rows.Length; i++) set(rows[i], card.GetSkill(SkillCategory.Front + i), i);
    }
}
