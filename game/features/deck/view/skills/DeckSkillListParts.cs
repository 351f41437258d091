using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>One kind of skill of all cards of a deck, a row for each, under tabs for the four kinds.</summary>
public sealed class DeckSkillListParts : Component
{
    [Authored] DeckSkillListSkillTabButton[] skillTabButtonList = [];
    [Authored] RowList deckSkillListScrollView = null!;

    List<CardModel> cardModelList = [];

    public void SetView(SkillCategory category, List<CardModel> cards) => UpdateDeckSkillPartsView(category, cards);

    /// <summary>From the top.</summary>
    public void UpdateDeckSkillPartsView(SkillCategory category, List<CardModel> cards)
    {
        cardModelList = cards;
        deckSkillListScrollView.Show<CardModel, DeckSkillParts>(cards, (row, card) => row.SetView(category, card));
        SetSkillTab(category);
    }

    public void SetSkillTab(SkillCategory category)
    {
        foreach (var tab in skillTabButtonList) tab.SetSelect(tab.GetSkillCategory() == category);
    }

    /// <summary>Only rows in sight exist.</summary>
    [Spare]
    public DeckSkillParts? GetDeckSkillParts(int index) => cardModelList.ElementAtOrDefault(index) is { } card
        ? Node.FindAllDown<DeckSkillParts>().Find(row => row.Card == card)
        : null;
}
