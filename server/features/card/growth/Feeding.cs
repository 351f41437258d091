using Duzoru.Data.Mst;
using Server.Items;

namespace Server.Cards;

/// What merge and limit break share: a base card, cards that are used up for it, a price, and medals in return.
abstract class Feeding
{
    public const string NotHers = "そのカードは持っていません", TooPoor = "ゴールドが足りません";

    readonly Call call;
    readonly int named;

    protected Feeding(Call call, int baseId, int[]? materialIds)
    {
        this.call = call;
        named = materialIds?.Length ?? 0;
        Cards = new(call);
        Card = Cards.Find(baseId).OrRefuse(NotHers);
        Materials = [.. (materialIds ?? []).Distinct().Select(Cards.Find).OfType<OwnedCard>()];
    }

    public Cards Cards { get; }
    public OwnedCard Card { get; }
    public abstract int Cost { get; }
    public int Medals => Materials.Sum(material => Cards.Kind(material).medal);

    /// Null when it can be done.
    public string? ReasonAgainst => Objection ?? (
        named == 0 ? "素材が選ばれていません"
        : named != Materials.Length || Materials.Any(each => each == Card || !Fits(Cards.Kind(each))) ? "使えない素材が選ばれています"
        : Materials.Any(Cards.Box.IsLocked) ? "保護中や使用中のカードは素材にできません"
        : call.User.money < Cost ? TooPoor
        : null);

    protected OwnedCard[] Materials { get; }
    protected CardMstRecord Kind => Cards.Kind(Card);

    /// What speaks against this way of growing in particular.
    protected abstract string? Objection { get; }

    /// Pays, uses the materials up and lets the base card become `grown`. Returns the medals that reached the stock.
    public int Settle(OwnedCard grown, string reason)
    {
        if (ReasonAgainst is { } against) Require.That(false, against);
        var stock = new Stock(call);
        var medalsBefore = stock.Count(Stock.SilverMedal);
        call.Pay(Reward.Gold(Cost), reason, Require.Wrong);
        call.Grant(Reward.Item(Stock.SilverMedal, Medals), reason);
        Cards.Take(Materials);
        Cards.Box.Cards[Cards.Box.Cards.IndexOf(Card)] = grown;
        return stock.Count(Stock.SilverMedal) - medalsBefore;
    }

    protected abstract bool Fits(CardMstRecord material);
}
