using Duzoru.Data.Mst;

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

sealed class OwnedCard
{
    public int Id { get; set; }
    public int CardMstId { get; set; }
    public int Level { get; set; } = 1;

    /// Since the last level, as are those of the skills.
    public int Exp { get; set; }

    public int LimitBreaks { get; set; }

    /// In the front, the back, the automatic and the quest place.
    public int[] SkillLevels { get; set; } = [1, 1, 1, 1];
    public int[] SkillExps { get; set; } = [0, 0, 0, 0];

    public bool IsProtected { get; set; }
    public DateTime Since { get; set; }

    public OwnedCard Copy()
    {
        var copy = (OwnedCard)MemberwiseClone();
        (copy.SkillLevels, copy.SkillExps) = ([.. SkillLevels], [.. SkillExps]);
        return copy;
    }

    /// One that has come so far towards its highest level, and half as far with its skills.
    public static OwnedCard Grown(Master master, int cardMstId, int limitBreaks, int percent)
    {
        var kind = master.Row<CardMstRecord>(cardMstId);
        var caps = new[] { kind.front, kind.back, kind.auto, kind.quest }
            .Select(id => CardRules.MaxSkillLevel(master.Find<SkillMstRecord>(id), limitBreaks));
        return new()
        {
            CardMstId = cardMstId,
            LimitBreaks = limitBreaks,
            Level = Math.Max(CardRules.MaxLevel(kind, limitBreaks) * percent / 100, 1),
            SkillLevels = [.. caps.Select(cap => Math.Max(cap * percent / 200, 1))],
        };
    }
}
