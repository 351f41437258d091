/*
 * Fills the markings of a card from its CardModel. SetView passes attribute, rarity and limit
 * breaks to the setters, which can also be called one by one. A valid attribute turns the marks on
 * as well, so ShowMarks(false) has to come after SetView or SetAttribute to last.
 */
using Duzoru.Model.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Card;

/// <summary>What is written on a card that waits to be used up: its attribute, its rarity and its broken limits.</summary>
public sealed class MaterialSlot : Component
{
    [Authored] Node marks = null!;
    [Authored, ForEach(typeof(CardAttribute))] ViewChanger attribute = null!;
    [Authored] Text rarityText = null!;
    [Authored] Image rarityStarImage = null!;
    [Authored] Sprite normalRarityStar = null!, highRarityStar = null!;
    [Authored] Node[] limitBreakMarks = [];

    public void SetView(CardModel card)
    {
        SetAttribute((int)card.Attribute, Labels.NoSuchKind);
        SetRarity(card.Rarity);
        if (!card.IsMaterial()) SetLimitBreakCount(card.LimitBreakCount);
    }

    public void ShowMarks(bool isShown) => marks.Active = isShown;

    /// <param name="complaint">Is logged for an attribute that doesn't exist.</param>
    public void SetAttribute(int value, string complaint)
    {
        // The check comes first, so an unknown value leaves both the marks and the shown attribute
        // as they were.
        if (Enum.IsDefined((CardAttribute)value)) (marks.Active, attribute.Current) = (true, value);
        else Log.Error(complaint);
    }

    public void SetRarity(int rarity)
    {
        rarityText.Content = $"{rarity}";
        // A rarity equal to HighRarity already gets the high star.
        rarityStarImage.Sprite = rarity < Labels.HighRarity ? normalRarityStar : highRarityStar;
    }

    public void SetLimitBreakCount(int count)
    {
        // A count above the number of marks changes nothing. With 4 marks, a count of 2 lights
        // those at 0 and 1, and a count of 4 lights all.
        if (count > limitBreakMarks.Length) return;
        foreach (var (i, mark) in limitBreakMarks.Index()) mark.Active = i < count;
    }

    public void Vanish(float seconds) => Run(Get<CardParticleEffectParts>()!.ParticleStart(1, 0, seconds));
}
