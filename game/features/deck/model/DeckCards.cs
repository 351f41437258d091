using Duzoru.Model.Card;

namespace Duzoru.Model.Deck;

/// <summary>Finds the cards of a deck's slots. A slot whose card isn't among the given ones is left out.</summary>
public static class DeckCards
{
    public static List<CardModel> CardsIn(this IEnumerable<DeckDetailModel> slots, IEnumerable<CardModel> cards) =>
        [.. slots.Join(cards, static slot => slot.CardDataId, static card => card.CardDataId, static (_, card) => card)];

    public static List<CardModel> MainDeck(this IEnumerable<DeckDetailModel> slots, IEnumerable<CardModel> cards) =>
        slots.Where(static slot => !slot.IsSubDeck).OrderBy(static slot => slot.Index).CardsIn(cards);

    /// <summary>With a list for each of the five teams, if only an empty one.</summary>
    public static Dictionary<QiraTeam, List<CardModel>> SubDecks(this IEnumerable<DeckDetailModel> slots, IEnumerable<CardModel> cards) =>
        Enum.GetValues<QiraTeam>().ToDictionary(static team => team,
            team => slots.Where(slot => slot.IsSubDeck && slot.TeamId == (int)team).OrderBy(static slot => slot.Index).CardsIn(cards));

    public static List<CardModel> StrongestFirst(this IEnumerable<CardModel> cards) =>
        [.. cards.OrderByDescending(static card => card.TotalPower)];

    /// <summary>What cards add from a sub deck.</summary>
    public static (int Attack, int Defence) Support(IEnumerable<CardModel> cards) =>
        (cards.Sum(static card => card.SubDeckAttack), cards.Sum(static card => card.SubDeckDefence));

    public static (int Attack, int Defence) Support(Dictionary<QiraTeam, List<CardModel>> subDecks) =>
        Support([.. subDecks.Values.SelectMany(static cards => cards)]);
}
