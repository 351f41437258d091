/*
 * Picks from the player's cards those that fit a purpose: as base or as material for merging,
 * evolution and limit break. Each filter returns a new list in the order of the input and leaves
 * the input as it is. The filters for base cards start from RefineDeckCard, so a material is never
 * a base.
 */
using Duzoru.Model.Card;

namespace Duzoru.ControllerExtension.Card;

// Which cards each screen can do something with.
public sealed partial class CardListControllerExtension
{
    public static List<CardModel> RefineDeckCard(IEnumerable<CardModel> cards) => [.. cards.Where(static card => !card.IsMaterial())];

    public static List<CardModel> RefineMergeBaseCard(IEnumerable<CardModel> cards) =>
        RefineDeckCard(cards).FindAll(static card => !card.IsMaxStatus());

    public static List<CardModel> RefineEvolutionBaseCard(IEnumerable<CardModel> cards) =>
        RefineDeckCard(cards).FindAll(static card => card.EvolutionLevel == 0);

    /// <summary>
    /// Only the base card's own id is left out, so further copies of it stay available as material.
    /// </summary>
    public static List<CardModel> RefineMergeMaterialCard(IEnumerable<CardModel> cards, int baseCardDataId) =>
        [.. cards.Where(card => card.CardDataId != baseCardDataId && !card.IsLimitBreakMaterial() && !card.IsSellMaterial())];

    /// <summary>Those that the player has something for: a copy, or a material of the same rarity, now or before the evolution.</summary>
    public static List<CardModel> RefineLimitBreakBaseCard(IReadOnlyCollection<CardModel> cards)
    {
        // The count includes the card itself, hence the "> 1" below: a lone card counts 1 and has
        // no copy, two of a kind count 2 and both qualify. It covers all cards, so the lookup by
        // CardUniqueId always finds its key.
        var copies = cards.CountBy(static card => card.CardUniqueId).ToDictionary();
        var materials = cards.Where(static card => card.IsLimitBreakMaterial()).Select(static card => card.Rarity).ToHashSet();
        return RefineDeckCard(cards).FindAll(card => card.LimitBreakCount < CardModel.LimitBreakMaxCount
            && (copies[card.CardUniqueId] > 1 || materials.Contains(card.Rarity) || materials.Contains(card.FirstRarity)));
    }

    public static List<CardModel> RefineLimitBreakMaterialCard(IEnumerable<CardModel> cards, CardModel baseCard)
    {
        // The id is checked first, because the base card would otherwise pass as a copy of itself.
        return [.. cards.Where(card => card.CardDataId != baseCard.CardDataId && (IsCopy(card) || IsFittingMaterial(card)))];

        bool IsCopy(CardModel card) => !card.IsMaterial() && card.CardUniqueId == baseCard.CardUniqueId;
        bool IsFittingMaterial(CardModel card) => card.IsLimitBreakMaterial() && card.Rarity == baseCard.FirstRarity;
    }
}
