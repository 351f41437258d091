using Duzoru.Data.Card;
using Duzoru.Model.Card;
using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The strengths of a card that is about to grow, and what they will be.</summary>
public sealed class CardStatus : Component
{
    [Authored] CardHeaderParts headerParts = null!;
    [Authored] GrowthValueParts levelParts = null!;
    [Authored] GrowthValueParts attackParts = null!;
    [Authored] GrowthValueParts defenceParts = null!;
    [Authored] GrowthGaugeParts gaugeParts = null!;

    public void SetViewForMerge(CardModel card)
    {
        headerParts.SetView(card);
        levelParts.SetBefore($"{card.Level}<size=22>/{card.MaxLevel}</size>");
        attackParts.SetBefore(card.Attack);
        defenceParts.SetBefore(card.Defence);
        gaugeParts.SetBefore(card.CardExpPercent, card.IsMaxLevel(false));
    }

    /// <summary>Here the level is the highest that the card can reach.</summary>
    public void SetViewForLimitBreak(CardModel card)
    {
        headerParts.SetView(card);
        levelParts.SetBefore(card.MaxLevel);
        attackParts.SetBefore(card.MaxAttackBasedOnLimitBreak(false));
        defenceParts.SetBefore(card.MaxDeffenceBasedOnLimitBreak(false));
        gaugeParts.SetBefore(card.CardExpPercent, card.IsMaxLevel(false));
    }

    public void SetPreMergeView(CardPreMergeData preview, CardModel card)
    {
        var isRising = preview.level != card.Level;
        levelParts.SetAfter(preview.level, isRising);
        attackParts.SetAfter(preview.afterAttack, isRising);
        defenceParts.SetAfter(preview.afterDefence, isRising);
        gaugeParts.SetAfter(preview.afterExpPercent, preview.level > card.Level, preview.level >= card.MaxLevel);
    }

    public void SetPreLimitBreakView(CardPreLimitBreakLogDataRecord preview, CardModel card)
    {
        levelParts.SetAfter(preview.afterMaxLevel, isRising: true);
        attackParts.SetAfter(preview.afterMaxAttack, isRising: true);
        defenceParts.SetAfter(preview.afterMaxDefence, isRising: true);
        gaugeParts.SetAfter(preview.afterExpPercent, preview.afterLevel > card.Level, isMaxLevel: false);
        headerParts.SetLimitBreakCount(card.LimitBreakCount, preview.afterLimitBreakCount);
    }
}
