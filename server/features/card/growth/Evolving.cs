using Duzoru.Data.Mst;

namespace Server.Cards;

/// Turns a card into its next form, for gold and items.
sealed class Evolving
{
    const string Reason = "カードの進化";

    readonly Call call;
    readonly CardEvolutionMstRecord? row;

    public Evolving(Call call, int baseId)
    {
        (this.call, Cards) = (call, new(call));
        Card = Cards.Find(baseId).OrRefuse(Feeding.NotHers);
        row = call.Master.Rows<CardEvolutionMstRecord>().FirstOrDefault(each => each.cardMstId == Card.CardMstId);
    }

    public Cards Cards { get; }
    public OwnedCard Card { get; }
    public int Cost => row?.money ?? 0;

    /// Null when it can be done. It names what is missing, since the screen hides an item that the player has never had.
    public string? ReasonAgainst =>
        row == null ? "このカードは進化できません"
        : Card.Level < LeastLevel ? $"Lv.{LeastLevel}で進化できます"
        : Needs.Select(Shortfall).OfType<string>().FirstOrDefault() ?? (call.User.money < Cost ? Feeding.TooPoor : null);

    int LeastLevel => CardRules.MaxLevel(Cards.Kind(Card), 0);

    IEnumerable<(int ItemMstId, int ItemMstNum)> Needs => new[]
    {
        (row!.itemMstId1, row.itemMstNum1), (row.itemMstId2, row.itemMstNum2), (row.itemMstId3, row.itemMstNum3),
        (row.itemMstId4, row.itemMstNum4), (row.itemMstId5, row.itemMstNum5),
    }.Where(need => need.Item1 > 0);

    /// The next form keeps all that the card has learned.
    public OwnedCard Outcome()
    {
        var evolved = Card.Copy();
        evolved.CardMstId = row?.evolvedCardMstId ?? Card.CardMstId;
        return evolved;
    }

    /// The new card takes every place of the old one.
    public OwnedCard Settle()
    {
        if (ReasonAgainst is { } against) Require.That(false, against);
        call.Pay(Reward.Gold(Cost), Reason, Require.Wrong);
        foreach (var (item, number) in Needs) call.Pay(Reward.Item(item, number), Reason, Require.Wrong);
        var evolved = Cards.Add(Outcome());
        Cards.Take([Card]);
        Cards.Box.Swap(Card.Id, evolved.Id);
        Cards.NoteLeader();
        return evolved;
    }

    string? Shortfall((int Item, int Number) need) => need.Number - new Items.Stock(call).Count(need.Item) is > 0 and var lack
        ? $"{call.Master.Row<ItemMstRecord>(need.Item).name}があと{lack}個足りません"
        : null;
}
