/*
 * Plays a merge through a script while a callback looks at the world again and again. The first
 * time the callback finds the card choice, it raises the stored cards to their highest levels. The
 * card that the script then picks is already finished, so the popup comes, and Escape has to lead
 * to the menu.
 */
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using LumoCommon.Core.Local;

namespace Tests;

/// <summary>A card that is finished, which takes hundreds of merges.</summary>
[Collection(nameof(Watched))]
public class GrowthTests
{
    [Fact]
    public async Task The_way_back_from_the_choice_after_a_finished_card_does_not_lead_to_that_card()
    {
        var isFinished = false;
        await Watched.Play("--show CardMenu --player regular", """
            tap Ways/Merge
            tap Card56
            wait text 全てのレベルが最大です
            tap CommonOKPopup/Window/Ok
            wait scene CardBaseSelection
            wait no scene CardMerge
            advance 1
            key Escape
            wait scene CardMenu
            """, world =>
        {
            if (isFinished || world.Find<CardBaseSelectionController>() == null) return;
            var cards = Rdb.Instance.GetDataSync<CardDataRecord>().ToArray();
            foreach (var card in cards)
            {
                (card.level, card.frontSkillLevel, card.backSkillLevel) = (card.maxLevel, card.frontSkillMaxLevel, card.backSkillMaxLevel);
                (card.autoSkillLevel, card.questSkillLevel) = (card.autoSkillMaxLevel, card.questSkillMaxLevel);
            }
            Rdb.Instance.Replace(cards);
            // Stays false while the table is still empty, so that a later call tries again.
            isFinished = cards.Length > 0;
        });
    }
}
