/*
 * Previews and carries out merges, limit breaks and evolutions. Each handler builds a Merging,
 * LimitBreaking or Evolving from the ids in the wish, and a preview sends its ReasonAgainst with
 * the figures. A change leaves the checks to Settle, which asks ReasonAgainst again before it
 * pays, and announces the deed only afterwards.
 */
using Duzoru.Data.Card;
using Server.Items;

namespace Server.Cards;

static class GrowthCalls
{
    /// <summary>
    /// A merge is great when a roll below this number comes out as 0, so a larger number makes
    /// great ones rarer.
    /// </summary>
    const int MergesForAGreatOne = 10;

    /// <summary>
    /// Evolving takes only the base card from this; merges and limit breaks read the materials too.
    /// </summary>
    sealed record Wish(int BaseCardDataId, int[]? MaterialDataIds);

    [Answers("/api/card_merge/pre_merge")]
    static object PreMerge(Call call, Wish wish)
    {
        var merging = new Merging(call, wish.BaseCardDataId, wish.MaterialDataIds);
        var baseCardData = merging.Cards.Show(merging.Card);
        var reason = merging.ReasonAgainst;
        return new { baseCardData, canMerge = reason == null, errorMessage = reason ?? "", preMergeData = merging.Preview() };
    }

    [Answers("/api/card_merge/merge", Changes = true)]
    static object Merge(Call call, Wish wish)
    {
        var merging = new Merging(call, wish.BaseCardDataId, wish.MaterialDataIds);
        // Rolled once and used for both the outcome and the log, so that the two agree.
        var isGreat = call.Dice.Next(MergesForAGreatOne) == 0;
        var grown = merging.Outcome(isGreat);
        var cardData = merging.Cards.Show(grown);
        var log = GrowthLog.Of<CardMergeLogData>(merging.Cards.Show(merging.Card), cardData);
        (log.costMoney, log.isMergeGreatSuccess) = (merging.Cost, isGreat);
        // Settle puts the grown card in the base card's place and returns by how much the stock of
        // medals rose, so the log shows what really arrived.
        log.medalCount = merging.Settle(grown, "カードの強化");
        call.Announce(Deed.Merged, grown.CardMstId);
        return new { success = true, message = "", mergeLogData = log, cardData, userData = call.User, itemDataList = new Stock(call).All };
    }

    [Answers("/api/card_limit_break/pre_limit_break")]
    static object PreLimitBreak(Call call, Wish wish)
    {
        var breaking = new LimitBreaking(call, wish.BaseCardDataId, wish.MaterialDataIds);
        var reason = breaking.ReasonAgainst;
        return new { preLimitBreakLogData = breaking.Preview(), canLimitBreak = reason == null, errorMessage = reason ?? "" };
    }

    [Answers("/api/card_limit_break/limit_break", Changes = true)]
    static object LimitBreak(Call call, Wish wish)
    {
        var breaking = new LimitBreaking(call, wish.BaseCardDataId, wish.MaterialDataIds);
        // Both are worked out while the base card and its materials are still in the box; Settle
        // then takes the materials out.
        var (grown, log) = (breaking.Outcome(), breaking.Preview());
        log.medalCount = breaking.Settle(grown, "カードの限界突破");
        call.Announce(Deed.LimitBroken, grown.CardMstId);
        return new
        {
            success = true,
            message = "",
            logData = log,
            userData = call.User,
            cardData = breaking.Cards.Show(grown),
            itemDataList = new Stock(call).All,
            gvgEventCardBonusDataList = new Decks.Decks(call).AllBonuses,
        };
    }

    [Answers("/api/card_evo/pre_evolution")]
    static object PreEvolution(Call call, Wish wish)
    {
        // A card that is not in the box is refused in the constructor, so Card is there from here
        // on.
        var evolving = new Evolving(call, wish.BaseCardDataId);
        var reason = evolving.ReasonAgainst;
        // Outcome is a copy that still has the old id. Without an evolution row it keeps its kind
        // as well, so the same card appears twice, at a cost of 0.
        return new
        {
            baseCardData = evolving.Cards.Show(evolving.Card),
            newCardData = evolving.Cards.Show(evolving.Outcome()),
            evolutionCost = evolving.Cost,
            canEvolution = reason == null,
            canEvolutionMessage = reason ?? "",
        };
    }

    [Answers("/api/card_evo/evolution", Changes = true)]
    static object Evolve(Call call, Wish wish)
    {
        var evolving = new Evolving(call, wish.BaseCardDataId);
        // Show the returned card from here on: evolving.Card is the old one, which has left the
        // box.
        var evolved = evolving.Settle();
        // Cards.Add has already announced the new card as gained; the evolution counts as a deed
        // of its own.
        call.Announce(Deed.Evolved, evolved.CardMstId);
        return new
        {
            success = true,
            message = "",
            cardData = evolving.Cards.Show(evolved),
            userData = call.User,
            itemDataList = new Stock(call).All,
            homeCardDataList = evolving.Cards.HomeCards,
        };
    }
}
