using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Server;
using Server.Cards;
using Server.Decks;

namespace Tests;

// What she does with what she has earned.
public abstract partial class InFirstWeek
{
    const int NewcomersOffer = 11, DailyOffer = 41, ForATicket = 51, ForARareTicket = 61;

    /// Whether she has afforded the ten cards that are offered to newcomers.
    protected bool HasDrawnTen { get; private set; }

    protected async Task Grow()
    {
        await Collect();
        await Draw();
        TakeRecommendedDeck();
        Train();
    }

    /// Draws for her tickets. Crystals are saved for the newcomers' offer, and then go to the one of the day.
    protected async Task Draw()
    {
        while (await Draws(ForATicket) || await Draws(ForARareTicket)) { }
        HasDrawnTen = HasDrawnTen || await Draws(NewcomersOffer);
        if (HasDrawnTen) await Draws(DailyOffer);

        async Task<bool> Draws(int gachaMstId)
        {
            var gachaType = Do(call => call.Master.Row<GachaMstRecord>(gachaMstId).gachaType);
            return (await Visitor.Call("/api/gacha/gacha_exec", new { gachaMstId, gachaType, qiraMemberMstId = 0 })).Code == 0;
        }
    }

    protected void TakeRecommendedDeck() => Do(call =>
    {
        var decks = new Decks(call);
        decks.ForQuests.Main = [.. decks.RecommendMain(DeckRecommendType.Strongest)];
        call.Announce(Deed.DeckSaved, decks.ForQuests.Id);
    });

    /// Sells the cards that are only worth gold, then feeds her echoes to the cards of her deck, the rarest first.
    protected void Train() => Do(call =>
    {
        var cards = new Cards(call);
        foreach (var coin in OfType(cards, CardType.SellMaterial))
        {
            cards.Take([coin]);
            call.Grant(Reward.Gold(cards.Kind(coin).sell), "");
        }
        foreach (var id in new Decks(call).ForQuests.Main.OrderByDescending(id => cards.Kind(cards.Find(id)!).rare).ToArray())
        {
            Feed(call, cards, id);
            if (new Evolving(call, id) is not { ReasonAgainst: null } evolving) continue;
            var evolved = evolving.Settle();
            call.Announce(Deed.Evolved, evolved.CardMstId);
            Feed(call, cards, evolved.Id);
        }
    });

    /// Five at a time, the smallest first, as long as the card can rise and her gold lasts.
    static void Feed(Call call, Cards cards, int id)
    {
        while (cards.Show(cards.Find(id)!) is var card && card.level < card.maxLevel)
        {
            int[] echoes = [.. OfType(cards, CardType.MergMaterial).OrderBy(echo => echo.CardMstId).Take(5).Select(echo => echo.Id)];
            if (new Merging(call, id, echoes) is not { ReasonAgainst: null } merging) return;
            merging.Settle(merging.Outcome(isGreat: false), "");
            call.Announce(Deed.Merged, card.cardMstId);
        }
    }

    static OwnedCard[] OfType(Cards cards, CardType type) => [.. cards.Box.Cards.Where(card => cards.Kind(card).type == (int)type)];
}
