using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;

namespace Server.Cards;

/// Raises a card's highest levels. A material brings its own limit breaks and one more; what doesn't fit is lost.
sealed class LimitBreaking(Call call, int baseId, int[]? materialIds) : Feeding(call, baseId, materialIds)
{
    public override int Cost => Materials.Sum(material => CardRules.LimitBreakCost(Cards.Kind(material)));

    protected override string? Objection =>
        (CardType)Kind.type != CardType.Weapon ? "素材のカードは限界突破できません"
        : Card.LimitBreaks >= CardRules.MostLimitBreaks ? "これ以上限界突破できません"
        : null;

    public OwnedCard Outcome()
    {
        var grown = Card.Copy();
        grown.LimitBreaks = Math.Min(Card.LimitBreaks + Materials.Sum(material => material.LimitBreaks + 1), CardRules.MostLimitBreaks);
        return grown;
    }

    public CardPreLimitBreakLogDataRecord Preview()
    {
        var (before, after) = (Cards.Show(Card), Cards.Show(Outcome()));
        var log = GrowthLog.Of<CardPreLimitBreakLogDataRecord>(before, after);
        log.afterLimitBreakCount = after.limitBreakCount;
        log.costMoney = Cost;
        log.medalCount = Medals;
        log.maxAttack = CardRules.Attack(Kind, before.maxLevel);
        log.afterMaxAttack = CardRules.Attack(Kind, after.maxLevel);
        log.maxDefence = CardRules.Defence(Kind, before.maxLevel);
        log.afterMaxDefence = CardRules.Defence(Kind, after.maxLevel);
        return log;
    }

    /// Another copy of the card, or a material as rare as the card was at first.
    protected override bool Fits(CardMstRecord material) => (CardType)material.type switch
    {
        CardType.LimitBreakMaterial => material.rare == Kind.rare - Kind.evoLv,
        CardType.Weapon => material.uid == Kind.uid,
        _ => false,
    };
}
