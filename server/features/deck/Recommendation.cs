using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;

namespace Server.Decks;

sealed record Candidate(int Id, CardMstRecord Kind, int Power);

/// Finds the legal list with the most power. Taking the strongest cards until the cost is spent would not: two cheaper ones may beat
/// a dear one. Candidates come oldest first, and of equal lists the one with the older cards wins.
static class Recommendation
{
    /// A point of power outweighs the ages of a whole deck.
    const long WorthOfPower = 1 << 20;

    /// First the best of the cards that were asked for, then the best of the others for what is left. The strongest first.
    public static int[] Main(Candidate[] cards, DeckRecommendType type, int places, int cost)
    {
        var first = Search([.. cards.Where(card => IsAskedFor(type, card.Kind))], places, cost);
        var taken = first.Select(card => card.Kind.uid).ToHashSet();
        Candidate[] others = [.. cards.Where(card => !taken.Contains(card.Kind.uid) && !IsAskedFor(type, card.Kind))];
        return Ordered(cards, [.. first, .. Search(others, places - first.Count, cost - first.Sum(card => card.Kind.cost))]);
    }

    public static int[] Best(Candidate[] cards, int places, int cost) => Ordered(cards, Search(cards, places, cost));

    static int[] Ordered(Candidate[] cards, List<Candidate> chosen) =>
        [.. cards.Where(chosen.Contains).OrderByDescending(card => card.Power).Select(card => card.Id)];

    static bool IsAskedFor(DeckRecommendType type, CardMstRecord kind) => type switch
    {
        DeckRecommendType.Fire => kind.atr == (int)CardAttribute.Fire,
        DeckRecommendType.Water => kind.atr == (int)CardAttribute.Water,
        DeckRecommendType.Wind => kind.atr == (int)CardAttribute.Wind,
        DeckRecommendType.Attack => kind.role == (int)CardRoleType.Attack,
        DeckRecommendType.Recovery => kind.role == (int)CardRoleType.Recovery,
        DeckRecommendType.Support => (CardRoleType)kind.role is CardRoleType.SupportBuff or CardRoleType.SupportDebuff,
        _ => true,
    };

    /// A knapsack with two limits, into which goes at most one of the copies of each card. `best[n, c]` is the most that up to n of
    /// the cards seen so far are worth at a cost of up to c; `choices` remembers which copy made it so.
    static List<Candidate> Search(Candidate[] cards, int places, int cost)
    {
        if (places <= 0) return [];
        var copies = cards.Select((card, age) => (Card: card, Worth: card.Power * WorthOfPower - age))
            .GroupBy(copy => copy.Card.Kind.uid)
            .Select(same => same.OrderByDescending(copy => copy.Worth).DistinctBy(copy => copy.Card.Kind.cost).ToArray()).ToArray();
        var best = new long[places + 1, cost + 1];
        var choices = new byte[copies.Length, places + 1, cost + 1];
        foreach (var (i, same) in copies.Index())
        {
            // downwards, so that the row below is still without this card
            for (var n = places; n > 0; n--)
            {
                for (var k = 0; k < same.Length; k++)
                {
                    var (price, worth) = (same[k].Card.Kind.cost, same[k].Worth);
                    for (var c = price; c <= cost; c++)
                    {
                        var total = best[n - 1, c - price] + worth;
                        if (total > best[n, c]) (best[n, c], choices[i, n, c]) = (total, (byte)(k + 1));
                    }
                }
            }
        }

        List<Candidate> chosen = [];
        for (var i = copies.Length - 1; i >= 0; i--)
        {
            if (choices[i, places - chosen.Count, cost] is not (> 0 and var choice)) continue;
            chosen.Add(copies[i][choice - 1].Card);
            cost -= chosen[^1].Kind.cost;
        }
        return chosen;
    }
}
