/*
 * Shows a card's four skills in four rows, before and after a merge or a limit break. Each pairs
 * the rows with the card's skills by position and lets a callback fill the row, which does the
 * drawing itself. The merge preview addresses the rows by name instead and builds on what
 * SetSkillView has drawn.
 */
using Duzoru.Model.Card;
using Duzoru.Model.CardMerge;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The four skills of a card that is about to grow, and what they will be.</summary>
public sealed partial class SkillStatus : Component
{
    [Authored] SkillStatusRow front = null!, back = null!, auto = null!, quest = null!;

    public void SetSkillView(CardModel card) => Each(card, static (row, skill, _) => row.SetView(skill));

    /// <summary>After <see cref="SetSkillView"/>.</summary>
    public void SetPreMergeView(CardPreMergeDataModel preview, CardModel card)
    {
        var after = preview.cardPreMergeData;
        // SetPreview only adds the later level and updates the gauges; the name, the present level
        // and whether the row has a skill must be there already.
        front.SetPreview(card.FrontSkill, after.frontSkillLevel, after.frontSkillExpPercent);
        back.SetPreview(card.BackSkill, after.backSkillLevel, after.backSkillExpPercent);
        auto.SetPreview(card.AutoSkill, after.autoSkillLevel, after.autoSkillExpPercent);
        quest.SetPreview(card.QuestSkill, after.questSkillLevel, after.questSkillExpPercent);
    }

    /// <param name="isMergeEffect">The panel looks the same during the cut-in and after it.</param>
    public void SetMergedView(CardModel card, int afterFront, int afterBack, int afterAuto, int afterQuest, bool isMergeEffect = false)
    {
        int[] after = [afterFront, afterBack, afterAuto, afterQuest];
        // The card must still have its old levels, as skill.Level is the figure shown as before.
        Each(card, (row, skill, i) => row.SetResult(skill, skill.Level, after[i]));
    }

    /// <summary>Breaking a limit moves the highest levels.</summary>
    public void SetLimitBreakView(CardModel card) => Each(card, static (row, skill, _) => row.SetLimit(skill, null));

    public void SetPreLimitBreakView(CardPreLimitBreakDataModel preview, CardModel card) => SetLimitBreakResultView(card,
        preview.AfterFrontSkillMaxLevel, preview.AfterBackSkillMaxLevel, preview.AfterAutoSkillMaxLevel, preview.AfterQuestSkillMaxLevel);

    public void SetLimitBreakResultView(CardModel card, int afterFront, int afterBack, int afterAuto, int afterQuest)
    {
        int[] after = [afterFront, afterBack, afterAuto, afterQuest];
        Each(card, (row, skill, i) => row.SetLimit(skill, after[i]));
    }

    void Each(CardModel card, Action<SkillStatusRow, CardSkill, int> set)
    {
        // Has to match the order of card.Skills and of the arrays above. A fifth skill would run
        // past the end of rows.
        SkillStatusRow[] rows = [front, back, auto, quest];
        foreach (var (i, skill) in card.Skills.Index()) set(rows[i], skill, i);
    }
}
