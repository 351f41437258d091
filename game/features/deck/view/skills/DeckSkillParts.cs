/*
 * Fills one row of the skill list, first with the card's attribute, names and picture, then with
 * its skill of the wanted category. DeckSkillListParts calls SetView for the rows and finds one
 * again by Card, which is read from the card view instead of being stored here.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Duzoru.View.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Deck;

/// <summary>A card with one of its skills.</summary>
public sealed class DeckSkillParts : Component
{
    [Authored, ForEach(typeof(CardAttribute))] ViewChanger deckSkillAttributeViewChanger = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger deckSkillRoleTypeViewChanger = null!;
    [Authored] Text deckSkillSeriesName = null!, deckSkillCardName = null!, deckSkillNameValueText = null!;
    [Authored] Text deckSkillLevelValueText = null!, deckSkillSpValueText = null!, deckSkillDescriptionValueText = null!;
    [Authored] CardViewParts cardViewParts = null!;

    public CardModel? Card => cardViewParts.CardModel;

    public void SetView(SkillCategory category, CardModel card)
    {
        deckSkillAttributeViewChanger.Current = (int)card.Attribute;
        deckSkillSeriesName.Content = card.SeriesName;
        deckSkillCardName.Content = card.CardName;
        cardViewParts.InitDeck(card);
        cardViewParts.HideLockBadges();
        cardViewParts.DisableStatusParts();

        // A value outside the enum isn't looked up; the default of the skill's type stands in for
        // it.
        var skill = Enum.IsDefined(category) ? card.GetSkill(category) : default;
        deckSkillNameValueText.Content = skill.Name;
        // Level 3 of 10 reads 3/10, and a missing skill keeps the same form with dashes. Name and
        // role type are taken without asking Exists.
        deckSkillLevelValueText.Content = skill.Exists ? $"{skill.Level}/{skill.MaxLevel}" : "-/-";
        deckSkillRoleTypeViewChanger.Current = skill.RoleType;
        deckSkillSpValueText.Content = skill.Exists ? $"{skill.Sp}" : "-";
        deckSkillDescriptionValueText.Content = skill.Exists ? skill.Description : CardSkill.None;
    }
}
