namespace Server.Home;

/// The cards that turn above the player's stage.
static class HomeCardCalls
{
    [Answers("/api/profile/get_home_card_data_list")]
    static object List(Call call) => new { homeCardDataList = new Cards.Cards(call).HomeCards };

    /// Her finest, each of another member. The leader has left gaps.
    [Prepares(Stage.Decks)]
    static void PutUp(Call call, Account account)
    {
        var cards = new Cards.Cards(call);
        var finest = cards.Box.Cards.Where(card => cards.Kind(card).qira > 0)
            .OrderByDescending(card => cards.Kind(card).rare).DistinctBy(card => cards.Kind(card).qira)
            .Take(account.Pick(regular: 5, veteran: Cards.CardBox.HomeSlots, leader: 8));
        cards.Box.AtHome = [.. finest.SelectMany((card, i) => account.IsLeader && i % 2 == 1 ? new[] { card.Id, 0 } : [card.Id])];
    }
}
