/*
 * Gives each prepared account its decks, chosen from the cards already in its box. A regular
 * member gets one main deck, a leader two more, and the rest get five named decks with sub decks.
 * The first deck is overwritten, not added, so it keeps the guild mark.
 */
using Duzoru.Model.Deck;

namespace Server.Decks;

/// The decks of the prepared accounts.
static class DeckShare
{
    const int Starlight = 3, Festival = 4, SpareCost = 12;

    [Prepares(Stage.Decks)]
    static void Build(Call call, Account account)
    {
        var (decks, user) = (new Decks(call), call.User);
        var first = decks.Shelf.All[0];
        var cards = decks.Candidates(decks.Cards.Box.Cards, asSupporters: false);
        if (account.IsRegular)
        {
            // Leaves one place and 12 cost unused: with 10 places and a cost of 100, the search
            // gets 9 and 88.
            first.Main = [.. Recommendation.Best(cards, user.maxDeckCardNum - 1, user.deckCost - SpareCost)];
            return;
        }
        first.Main = [.. decks.RecommendMain(DeckRecommendType.Strongest)];
        if (account.IsLeader)
        {
            decks.Shelf.Add(decks.RecommendMain(DeckRecommendType.Fire));
            decks.Shelf.Add(decks.RecommendMain(DeckRecommendType.Recovery));
            return;
        }

        first.Name = "ギルバト本番";
        // The remainder picks evoLv 0 for an even qira and 1 for an odd one.
        Candidate[] ofEvents = [.. cards.Where(card => card.Kind.series is Starlight or Festival && card.Kind.evoLv == card.Kind.qira % 2)];
        decks.Shelf.ForQuests = Add("イベント特効", Recommendation.Best(ofEvents, user.maxDeckCardNum, user.deckCost)).Id;
        Add("炎の歌", decks.RecommendMain(DeckRecommendType.Fire));
        Add("癒やしの時間", decks.RecommendMain(DeckRecommendType.Recovery));
        Add("応援団", decks.RecommendMain(DeckRecommendType.Support));
        // Runs after the main decks are set, because their cards are barred from the sub decks.
        decks.Shelf.All.ForEach(decks.FillSubDecks);
        decks.Shelf.HasChangedTeams = true;

        Deck Add(string name, int[] main)
        {
            var deck = decks.Shelf.Add(main);
            deck.Name = name;
            return deck;
        }
    }
}
