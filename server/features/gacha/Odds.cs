using Duzoru.Config.Gacha;
using Duzoru.Data.Mst;

namespace Server.Lottery;

/// <param name="Share">From 0 to 1.</param>
/// <param name="IsRaised">It is a card of the favourite, and comes more often for that.</param>
sealed record Lot(GachaRateMstRecord Row, CardMstRecord Card, double Share, bool IsRaised);

/// How likely each card is. The roll, the rates' call and the rates' page all ask here, so what is published is what is rolled.
sealed class Odds
{
    const int FavoriteWeight = 5;

    /// The shares may be any weights.
    Odds(IEnumerable<Lot> weighed)
    {
        Lot[] lots = [.. weighed];
        var sum = lots.Sum(lot => lot.Share);
        Lots = [.. lots.Select(lot => lot with { Share = lot.Share / sum })];
    }

    public IReadOnlyList<Lot> Lots { get; }

    /// The rarest first.
    public IEnumerable<IGrouping<int, Lot>> ByRarity => Lots.GroupBy(lot => lot.Card.rare).OrderByDescending(rarity => rarity.Key);

    /// The odds of an offer's cards, and those of the last ones, which it may promise more of.
    /// <param name="member">Whose series it is: the favourite, or who has her birthday.</param>
    public static (Odds Usual, Odds Last, int LastCount) Of(Master master, GachaMstRecord offer, int member)
    {
        var table = master.Rows<GachaRateMstRecord>().Where(row => row.gachaRateId == offer.gachaRateId)
            .Select(row => new Lot(row, master.Row<CardMstRecord>(row.objectId), row.rate, IsRaised: false));
        var usual = new Odds(offer.isFavoriteMemberRateUp == 1 ? Raise(table, member) : table);

        var isBirthday = offer.gachaType == (int)GachaType.Birthday && offer.repeatCount > 1;
        var last = new Odds(usual.Lots.Where(lot => isBirthday ? lot.Card.qira == member : lot.Card.rare >= offer.minRarity));
        return (usual, last, last.Lots.Count == 0 ? 0 : isBirthday ? 1 : offer.minRarityCount);
    }

    /// Each card alone: no draw knows of the one before.
    public static CardMstRecord[] Roll(Master master, GachaMstRecord offer, int member, Random dice)
    {
        var (usual, last, lastCount) = Of(master, offer, member);
        return [.. Enumerable.Range(0, offer.repeatCount).Select(i => (i < offer.repeatCount - lastCount ? usual : last).Roll(dice))];
    }

    public CardMstRecord Roll(Random dice)
    {
        var left = dice.NextDouble();
        foreach (var lot in Lots)
            if ((left -= lot.Share) < 0) return lot.Card;
        // the shares' sum may miss 1 by a hair
        return Lots[^1].Card;
    }

    /// What the member's cards gain, the others of their rarity give up.
    static IEnumerable<Lot> Raise(IEnumerable<Lot> table, int member) => table.GroupBy(lot => lot.Card.rare).SelectMany(rarity =>
    {
        double Weight(Lot lot) => lot.Share * (lot.Card.qira == member ? FavoriteWeight : 1);
        var scale = rarity.Sum(lot => lot.Share) / rarity.Sum(Weight);
        return rarity.Select(lot => lot with { Share = Weight(lot) * scale, IsRaised = lot.Card.qira == member });
    });
}
