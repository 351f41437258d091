namespace Server.Cards;

/// The player's cards. Only what a card has learned is kept; the rest follows from its row in the master.
sealed class CardBox
{
    public const int HomeSlots = 20;

    public int LastId { get; set; }
    public List<OwnedCard> Cards { get; set; } = [];

    /// Cards in use can't be sold or used up.
    public int Leader { get; set; }
    public Server.Decks.DeckShelf Decks { get; set; } = new();

    /// Slot by slot; 0 for an empty one, and those behind the end are empty too.
    public List<int> AtHome { get; set; } = [];

    public bool IsLocked(OwnedCard card) => card.IsProtected || card.Id == Leader || Decks.Holds(card.Id) || AtHome.Contains(card.Id);

    /// A card takes all places of another one.
    public void Swap(int old, int next)
    {
        if (Leader == old) Leader = next;
        foreach (var places in Decks.All.SelectMany(deck => deck.Subs.Prepend(deck.Main)).Append(AtHome))
            if (places.IndexOf(old) is >= 0 and var at) places[at] = next;
    }
}
