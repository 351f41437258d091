using Duzoru.Data.Deck;
using Duzoru.Data.GvgEvent;
using Duzoru.Model.Deck;
using Duzoru.Net.Common;
using Server.Cards;

namespace Server.Decks;

/// The caller's decks. Battles and profiles take them from here, or from `Coach.Deck` for anybody.
sealed class Decks
{
    /// More than the places of any deck, so that a slot's id tells its deck.
    const int SlotIdsOfADeck = 100;

    readonly Call call;

    public Decks(Call call)
    {
        this.call = call;
        Cards = new(call);
        // a save from before there were decks
        if (Shelf.All.Count == 0) Shelf.Add([Cards.Box.Leader]);
    }

    public Cards.Cards Cards { get; }
    public DeckShelf Shelf => Cards.Box.Decks;

    public Deck ForGuild => Get(Shelf.ForGuild);
    public Deck ForQuests => Get(Shelf.ForQuests);

    /// 0 outside of a guild battle, and in one that is fought with the marked deck.
    public int BroughtIn => call.Now.DateTime < Shelf.BroughtInUntil ? Shelf.BroughtIn : 0;

    public IEnumerable<DeckDataRecord> All => Shelf.All.Select(Show);
    public IEnumerable<DeckDetailDataRecord> AllSlots => Shelf.All.SelectMany(SlotsOf);
    public IEnumerable<GvgEventCardBonusDataRecord> AllBonuses => Shelf.All.Select(BonusOf);

    /// Refuses an id that is none of the player's.
    public Deck Get(int id) => Shelf.All.Find(deck => deck.Id == id).OrRefuse("デッキが見つかりません", NetErrorCode.NO_DECK_DATA);

    /// For the start of a quest: the next one offers this deck first.
    public Deck UseForQuests(int id)
    {
        var deck = Get(id);
        Shelf.ForQuests = id;
        return deck;
    }

    /// For a deck change in a guild battle: the deck stands still until then.
    public void BringIn(Deck deck, DateTime until) => (Shelf.BroughtIn, Shelf.BroughtInUntil) = (deck.Id, until);

    public Lineup Lineup(Deck deck) => new(call.Master, Owned(deck.Main), Owned(deck.Subs.SelectMany(sub => sub)));

    /// One team's sub deck alone.
    public Lineup SubLineup(IEnumerable<int> cardIds) => new(call.Master, [], Owned(cardIds));

    public DeckDataRecord Show(Deck deck)
    {
        var record = Lineup(deck).Describe();
        record.deckDataId = deck.Id;
        record.userId = call.UserId;
        record.deckName = deck.Name;
        record.isGvg = deck.Id == Shelf.ForGuild;
        record.isQuest = deck.Id == Shelf.ForQuests;
        return record;
    }

    /// The main deck's first.
    public static IEnumerable<DeckDetailDataRecord> SlotsOf(Deck deck) => deck.Subs.Prepend(deck.Main)
        .SelectMany((cardIds, team) => cardIds.Select((cardId, index) => (cardId, index, team)))
        .Select((slot, number) => new DeckDetailDataRecord
        {
            deckDetailDataId = deck.Id * SlotIdsOfADeck + number,
            deckDataId = deck.Id,
            cardDataId = slot.cardId,
            index = slot.index,
            isSubDeck = slot.team > 0,
            teamId = slot.team,
        });

    public GvgEventCardBonusDataRecord BonusOf(Deck deck)
    {
        var contest = DeckTotals.GuildEvent(call);
        var bonus = contest == null ? 0 : Lineup(deck).GuildEventBonus(contest);
        return new() { deckDataId = deck.Id, gvgEventMstId = contest?.gvgEventMstId ?? 0, bonus = bonus };
    }

    /// Fills all five sub decks anew with the best that the player has.
    public void FillSubDecks(Deck deck)
    {
        foreach (var sub in deck.Subs) sub.Clear();
        foreach (var team in Deck.Teams) deck.SetSub(team, RecommendSub(deck, team));
    }

    /// Its free places go to this card, and then to the strongest of the others.
    public void FillMain(Deck deck, OwnedCard first)
    {
        deck.Main.Add(first.Id);
        var lineup = Lineup(deck);
        var taken = lineup.MainKinds.Select(kind => kind.uid).ToHashSet();
        var others = Cards.Box.Cards.Where(card => !taken.Contains(Cards.Kind(card).uid));
        deck.Main.AddRange(Recommendation.Best(Candidates(others, asSupporters: false),
            call.User.maxDeckCardNum - deck.Main.Count, call.User.deckCost - lineup.MainKinds.Sum(kind => kind.cost)));
    }

    public int[] RecommendMain(DeckRecommendType type) =>
        Recommendation.Main(Candidates(Cards.Box.Cards, asSupporters: false), type, call.User.maxDeckCardNum, call.User.deckCost);

    public int[] RecommendSub(Deck deck, QiraTeam team)
    {
        var legal = Cards.Box.Cards.Where(new DeckRules(call, Cards).MayStandIn(deck, team));
        return Recommendation.Best(Candidates(legal, asSupporters: true), DeckRules.SubPlaces(call), call.User.deckCost);
    }

    /// The oldest first.
    public Candidate[] Candidates(IEnumerable<OwnedCard> cards, bool asSupporters) =>
    [
        .. from card in cards
        let kind = Cards.Kind(card)
        where DeckRules.IsMember(kind)
        orderby card.Since, card.Id
        select new Candidate(card.Id, kind, (asSupporters ? new Lineup(call.Master, [], [card]) : new(call.Master, [card], [])).Power),
    ];

    OwnedCard[] Owned(IEnumerable<int> cardIds) => [.. cardIds.Select(Cards.Find).OfType<OwnedCard>()];
}
