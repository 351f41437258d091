using Server.Items;

namespace Server.Cards;

/// What a new coach finds in the box: everybody's first lesson, a card of their own to be proud of, and enough to try each way
/// of growing once.
static class FirstCards
{
    const int Members = 30, Own = 2190;

    static readonly int[] materials = [9501, 9501, 9501, 9502, 9502, 9401, 9601, 9601, 9602, 9731, 9701];

    /// What the one who can evolve needs for it.
    static readonly (int Item, int Number)[] items = [(33, 3), (34, 2)];

    public static void Deal(Cards cards, CardBox box, Stock stock, DateTime now)
    {
        foreach (var (item, number) in items) stock.Add(item, number);
        foreach (var material in materials) cards.Give(material);
        // a second copy, and one that has practised until it can evolve
        cards.Give(FirstLesson(6));
        cards.Give(FirstLesson(5)).Level = 20;
        foreach (var member in Enumerable.Range(1, Members).Reverse())
            if (member != 5) cards.Give(FirstLesson(member));
        var own = cards.Give(Own);

        // one after the other, so that the own card stands first
        for (var i = 0; i < box.Cards.Count; i++) box.Cards[i].Since = now.AddSeconds(i - box.Cards.Count);
        box.Leader = own.Id;
        box.Decks.Add(box.Cards.TakeLast(5).Select(card => card.Id));
        box.AtHome = [own.Id];
    }

    static int FirstLesson(int member) => 1000 + member * 10;
}
