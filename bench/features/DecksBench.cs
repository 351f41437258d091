using Duzoru.Model.Deck;
using Server;
using Server.Cards;
using Server.Decks;
using static Bench.TownBench;

namespace Bench;

/// <summary>What the server's searches for decks cost with a full box. The screens: `screen` with the journey decks-sub.</summary>
static class DecksBench
{
    public static Task Run() => With(AccountKind.Veteran, server =>
    {
        Tell("a recommendation among 400 cards", Mean(server, saved: false,
            call => new Decks(call).RecommendMain(DeckRecommendType.Strongest), before: FillBox), allowed: 20);
        Tell("the team change for five decks, saved", Mean(server, saved: true, call =>
        {
            var decks = new Decks(call);
            decks.Shelf.All.ForEach(decks.FillSubDecks);
        }), allowed: 100);
    });

    static void FillBox(Call call)
    {
        var cards = new Cards(call);
        for (var i = 0; cards.Box.Cards.Count < call.User.maxCard; i++) cards.Give(cards.Box.Cards[50 + i].CardMstId);
    }
}
