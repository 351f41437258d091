using Duzoru.Data.Mst;
using Server.Cards;

namespace Server;

/// The cards of one deck, a player's or a fellow's, and what they add up to without the bonuses of rings.
/// <param name="Sub">The sub decks of all five teams.</param>
sealed record Lineup(Master Master, IReadOnlyList<OwnedCard> Main, IReadOnlyList<OwnedCard> Sub)
{
    public int Attack => Total(CardRules.Attack);
    public int Defence => Total(CardRules.Defence);
    public int Power => Attack + Defence;

    public IEnumerable<CardMstRecord> MainKinds => Main.Select(Kind);

    public CardMstRecord Kind(OwnedCard card) => Master.Row<CardMstRecord>(card.CardMstId);

    int Total(Func<CardMstRecord, int, int> strength) =>
        Main.Sum(card => strength(Kind(card), card.Level)) + Sub.Sum(card => CardRules.AsSupporter(strength(Kind(card), card.Level)));
}
