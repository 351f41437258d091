using Duzoru.Data.Mst;

namespace Server.Cards;

/// The cards of the prepared accounts, beside the first ones.
static class CardShare
{
    const int Forest = 2, Starlight = 3, Festival = 4;

    [Prepares(Stage.Belongings)]
    static void Collect(Call call, Account account)
    {
        var cards = new Cards(call.At(account.Began));
        var kinds = Trained(call.Master, account).ToArray();
        foreach (var (i, kind) in kinds.Index())
        {
            var breaks = account.Pick(regular: 0, veteran: CardRules.MostLimitBreaks - i % 5, leader: i % 3);
            var percent = account.Pick(regular: 75, veteran: 100, leader: 95) - i % 4 * 10;
            var card = OwnedCard.Grown(call.Master, kind.id, breaks, percent);
            card.Since = account.Began + (account.Now - account.Began) * (i + 1) / (kinds.Length + 1);
            card.IsProtected = kind.rare == 5 && i % 2 == 0;
            cards.Add(card);
        }
    }

    /// Last, so that the box holds the same number whatever other features have added or used up.
    [Prepares(Stage.Last)]
    static void FillUp(Call call, Account account)
    {
        var cards = new Cards(call.At(account.Began.AddHours(1)));
        var rows = call.Master.Rows<CardMstRecord>();
        var spare = rows.Where(row => row.qira == 0).Concat(rows.Where(row => row is { qira: > 0, evoLv: 0, rare: <= 4 })).ToArray();
        var count = account.Pick(regular: 60, veteran: 300, leader: 150);
        var nearlyGrown = account.IsVeteran ? NearlyGrown(call.Master, cards) : account.IsRegular ? Ripe(call.Master) : [];
        for (var i = 0; cards.Box.Cards.Count + nearlyGrown.Length < count; i++) cards.Give(spare[i % spare.Length].id);
        foreach (var card in nearlyGrown) cards.Add(card).Since = account.IsVeteran ? account.Now : account.Began.AddHours(1);
    }

    /// A card that lacks only an item to evolve, and a second copy of the coach's best. One that can evolve is among her first cards.
    static OwnedCard[] Ripe(Master master) => [OwnedCard.Grown(master, 2020, 0, 100), new() { CardMstId = 3190 }];

    /// A fully grown card, one a level short of it, and a first lesson with its evolved copy, a limit-break material and an echo.
    static OwnedCard[] NearlyGrown(Master master, Cards cards)
    {
        OwnedCard Mastered(int cardMstId, int levelsShort)
        {
            var card = OwnedCard.Grown(master, cardMstId, CardRules.MostLimitBreaks, 100);
            card.Level -= levelsShort;
            card.SkillLevels = cards.SkillCaps(cards.Kind(card), card.LimitBreaks);
            return card;
        }
        return
        [
            Mastered(1020, 0), Mastered(1030, 1), new() { CardMstId = 1010 }, new() { CardMstId = 1011, LimitBreaks = 3 },
            new() { CardMstId = 9401 }, new() { CardMstId = 9503 },
        ];
    }

    static IEnumerable<CardMstRecord> Trained(Master master, Account account) => master.Rows<CardMstRecord>().Where(card => account.Pick(
        regular: card switch
        {
            { series: Forest, evoLv: 0 } => card.qira % 5 == 1,
            { series: Forest } => card.qira is 8 or 19,
            { series: Starlight, evoLv: 0 } => card.qira is 1 or 19,
            _ => card is { series: 1, evoLv: 1, qira: 3 or 14 or 22 },
        },
        veteran: card is { qira: > 0, series: <= Festival },
        leader: card.series switch
        {
            Forest => card.evoLv == card.qira % 2,
            Starlight => card.evoLv == (card.qira % 3 == 1 ? 1 : 0),
            Festival => card.qira < 15,
            _ => card is { qira: > 0, evoLv: 1 } && card.qira % 2 == 0,
        }));
}
