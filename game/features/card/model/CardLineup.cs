namespace Duzoru.Model.Card;

/// <summary>Puts cards in order, and picks those that may be used for something.</summary>
public static class CardLineup
{
    /// <summary>Cards that are equal stand in the order of their kinds. Descending turns the whole list round, ties included.</summary>
    public static List<CardModel> Sort(IEnumerable<CardModel> cards, CardSortingType by, CardOrderType order)
    {
        List<CardModel> sorted = [.. cards.OrderBy(card => KeyOf(card, by)).ThenBy(static card => card.CardMstId)];
        if (order == CardOrderType.Descending) sorted.Reverse();
        return sorted;
    }

    /// <summary>Moves the chosen cards to the front, in the order in which they were chosen.</summary>
    public static List<CardModel> ChosenFirst(IReadOnlyList<CardModel> cards, IReadOnlyList<int> chosen)
    {
        var first = chosen.Select(id => cards.FirstOrDefault(card => card.CardDataId == id)).OfType<CardModel>().ToList();
        return [.. first, .. cards.Where(card => !chosen.Contains(card.CardDataId))];
    }

    public static List<CardModel> RefineDeckCard(IEnumerable<CardModel> cards) => [.. cards.Where(static card => !card.IsMaterial())];

    public static List<CardModel> RefineMergeBaseCard(IEnumerable<CardModel> cards) => [.. cards.Where(static card => !card.IsMaterial() && !card.IsMaxStatus())];

    public static List<CardModel> RefineMergeMaterialCard(IEnumerable<CardModel> cards, int baseCardDataId) =>
        [.. cards.Where(card => card.CardDataId != baseCardDataId && !card.IsLimitBreakMaterial() && !card.IsSellMaterial())];

    public static List<CardModel> RefineEvolutionBaseCard(IEnumerable<CardModel> cards) => [.. cards.Where(static card => !card.IsMaterial() && card.EvolutionLevel == 0)];

    /// <summary>Those that the player has something for: another copy, or a material of the same rarity, now or before the evolution.</summary>
    public static List<CardModel> RefineLimitBreakBaseCard(IReadOnlyCollection<CardModel> cards)
    {
        var copies = cards.CountBy(static card => card.CardUniqueId).ToDictionary();
        var materials = cards.Where(static card => card.IsLimitBreakMaterial()).Select(static card => card.Rarity).ToHashSet();
        return [.. cards.Where(card => !card.IsMaterial() && card.LimitBreakCount < CardModel.LimitBreakMaxCount
            && (copies[card.CardUniqueId] > 1 || materials.Contains(card.Rarity) || materials.Contains(FirstRarity(card))))];
    }

    public static List<CardModel> RefineLimitBreakMaterialCard(IEnumerable<CardModel> cards, CardModel baseCard) =>
        [.. cards.Where(card => card.CardDataId != baseCard.CardDataId
            && (card.IsLimitBreakMaterial() ? card.Rarity == FirstRarity(baseCard) : !card.IsMaterial() && card.CardUniqueId == baseCard.CardUniqueId))];

    /// <summary>Each evolution has lifted it by one.</summary>
    static int FirstRarity(CardModel card) => card.Rarity - card.EvolutionLevel;

    static long KeyOf(CardModel card, CardSortingType by) => by switch
    {
        CardSortingType.AvailableTime => card.DataCreatedTime.Ticks,
        CardSortingType.Rarity => card.Rarity,
        CardSortingType.Cost => card.DeckCost,
        CardSortingType.Attack => card.Attack,
        CardSortingType.Defence => card.Defence,
        CardSortingType.Level => card.Level,
        CardSortingType.Release => card.MstCreatedTime.Ticks,
        _ => 0,
    };
}
