using Duzoru.Model.User;

namespace Duzoru.Model.Card;

/// <summary>Puts cards in order.</summary>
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
        var first = chosen.Distinct().Select(id => cards.FirstOrDefault(card => card.CardDataId == id)).OfType<CardModel>().ToList();
        return [.. first, .. cards.Where(card => !chosen.Contains(card.CardDataId))];
    }

    /// <summary>Some cards stand in front whatever the filter says; the others follow as the player has set it.</summary>
    public static List<CardModel> PinnedFirst(IReadOnlyList<CardModel> cards, IReadOnlyList<int> pinned,
        CardListSettingModel setting, UserModel? user) =>
        ChosenFirst(Sort(cards, setting.SortingType, setting.SortingOrderType), pinned)
            .FindAll(card => pinned.Contains(card.CardDataId) || setting.IsRefined(card, user));

    /// <summary>A key that isn't known leaves the cards in the order of their kinds.</summary>
    public static long KeyOf(CardModel card, CardSortingType by) => by switch
    {
        CardSortingType.AvailableTime => card.DataCreatedTime.Ticks,
        CardSortingType.Rarity => card.Rarity,
        CardSortingType.Cost => card.DeckCost,
        CardSortingType.Attack => card.Attack,
        CardSortingType.Defence => card.Defence,
        CardSortingType.Level => card.Level,
        CardSortingType.Release => card.MstCreatedTime.Ticks,
        _ => card.CardMstId,
    };
}
