/*
 * Previews and carries out evolutions and limit breaks through one Growth for each call. Every
 * handler finds the base card in the caller's box and asks ReasonAgainst. A preview sends the
 * reason along with the figures, while a change refuses before anything is paid or taken.
 */
namespace Server.Cards;

static class GrowthCalls
{
    /// <summary>
    /// The two evolution calls read only the base card; the materials matter for limit breaks.
    /// </summary>
    sealed record Wish(int BaseCardDataId, int[]? MaterialDataIds);

    [Answers("/api/card_evo/pre_evolution")]
    static object PreEvolution(Call call, Wish wish)
    {
        var growth = new Growth(call);
        var cards = growth.Cards;
        if (cards.Find(wish.BaseCardDataId) is not { } card) return new { canEvolution = false, canEvolutionMessage = "そのカードは もっていません" };
        if (growth.EvolutionOf(card) is not { } evolution)
        {
            // Without a next form the card stands unchanged on both sides.
            var same = cards.Show(card);
            return new { baseCardData = same, newCardData = same, canEvolution = false, canEvolutionMessage = "このカードは 進化できません" };
        }
        var reason = growth.ReasonAgainst(card, evolution);
        // The next form is never added to the box here, so it is shown with cardDataId 0.
        return new
        {
            baseCardData = cards.Show(card),
            newCardData = cards.Show(Growth.Evolved(card, evolution)),
            evolutionCost = evolution.money,
            canEvolution = reason == null,
            canEvolutionMessage = reason ?? "",
        };
    }

    [Answers("/api/card_evo/evolution", Changes = true)]
    static object Evolve(Call call, Wish wish)
    {
        var growth = new Growth(call);
        var cards = growth.Cards;
        if (cards.Find(wish.BaseCardDataId) is not { } card || growth.EvolutionOf(card) is not { } evolution)
            return Refuse("このカードは 進化できません");
        if (growth.ReasonAgainst(card, evolution) is { } reason) return Refuse(reason);

        growth.Pay(evolution);
        // Add gives the next form an id of its own, which Swap needs below. Its level starts again
        // at 1.
        var evolved = cards.Add(Growth.Evolved(card, evolution));
        cards.Take([card]);
        cards.Box.Swap(card.Id, evolved.Id);
        // Has to follow Swap: it looks the leader up by id, and would write 0 if that were still
        // the card just removed.
        cards.NoteLeader();
        return new
        {
            success = true,
            message = "",
            cardData = cards.Show(evolved),
            userData = growth.User,
            itemDataList = growth.Stock.All,
            homeCardDataList = cards.HomeCards,
        };
    }

    [Answers("/api/card_limit_break/pre_limit_break")]
    static object PreLimitBreak(Call call, Wish wish)
    {
        var growth = new Growth(call);
        if (growth.Cards.Find(wish.BaseCardDataId) is not { } card) return new { canLimitBreak = false, errorMessage = "そのカードは もっていません" };
        var materials = Materials(growth, wish);
        var reason = growth.ReasonAgainst(card, materials);
        return new { preLimitBreakLogData = growth.Preview(card, materials), canLimitBreak = reason == null, errorMessage = reason ?? "" };
    }

    [Answers("/api/card_limit_break/limit_break", Changes = true)]
    static object LimitBreak(Call call, Wish wish)
    {
        var growth = new Growth(call);
        var cards = growth.Cards;
        if (cards.Find(wish.BaseCardDataId) is not { } card) return Refuse("そのカードは もっていません");
        var materials = Materials(growth, wish);
        if (growth.ReasonAgainst(card, materials) is { } reason) return Refuse(reason);

        // Must come before the card changes, since Preview adds the materials to the present
        // LimitBreaks and would otherwise count them twice.
        var log = growth.Preview(card, materials);
        growth.User.money -= log.costMoney;
        card.LimitBreaks += materials.Length;
        // ReasonAgainst has refused nulls by now, so none can be left in the array.
        cards.Take(materials!);
        return new
        {
            success = true,
            message = "",
            logData = log,
            userData = growth.User,
            cardData = cards.Show(card),
            itemDataList = growth.Stock.All,
        };
    }

    /// <summary>
    /// A missing list becomes an empty one. Ids that are not found stay in as null, so that
    /// ReasonAgainst refuses them instead of passing over them.
    /// </summary>
    static OwnedCard?[] Materials(Growth growth, Wish wish) => [.. (wish.MaterialDataIds ?? []).Distinct().Select(growth.Cards.Find)];

    static object Refuse(string message) => new { success = false, message };
}
