namespace Server.Cards;

/// What a new coach finds in the box: everybody's first lesson, a card of their own to be proud of, and enough to try each way
/// of growing once.
static class FirstCards
{
    const int Members = 30, Own = 2190;

    public static void Deal(Cards cards, CardBox box)
    {
        for (var member = 1; member <= Members; member++) cards.Give(FirstLesson(member));
        var own = cards.Give(Own);
        box.Leader = own.Id;
        box.InDecks = [own.Id, .. box.Cards.Take(4).Select(card => card.Id)];
        box.AtHome = [own.Id];

        // one has practised until she can evolve, and there is a second copy of another
        box.Cards[4].Level = 20;
        cards.Give(FirstLesson(6));
        foreach (var material in (int[])[9501, 9501, 9501, 9502, 9502, 9401, 9601, 9601, 9602, 9731, 9701]) cards.Give(material);
    }

    static int FirstLesson(int member) => 1000 + member * 10;
}
