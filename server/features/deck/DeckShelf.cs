namespace Server.Decks;

/// The player's decks, in the order in which she made them. They lie in her box of cards, since a card in a deck can't leave it.
sealed class DeckShelf
{
    /// Ids are never used again.
    public int LastId { get; set; }
    public List<Deck> All { get; set; } = [];

    /// Each names one of them, always.
    public int ForGuild { get; set; }
    public int ForQuests { get; set; }

    /// The one that a deck change has brought into a guild battle, and when that battle ends.
    public int BroughtIn { get; set; }
    public DateTime BroughtInUntil { get; set; }

    public bool HasChangedTeams { get; set; }

    public bool Holds(int cardId) => All.Exists(deck => deck.Holds(cardId));

    /// Named by the lowest free number. The first one gets both marks.
    public Deck Add(IEnumerable<int> main)
    {
        var name = Enumerable.InfiniteSequence(1, 1).Select(number => $"デッキ{number}").First(free => !All.Exists(had => had.Name == free));
        var deck = new Deck { Id = ++LastId, Name = name, Main = [.. main] };
        All.Add(deck);
        if (All.Count == 1) ForGuild = ForQuests = deck.Id;
        return deck;
    }
}
