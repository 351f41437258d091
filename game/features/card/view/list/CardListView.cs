using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>One row of a long list of cards.</summary>
public sealed class CardListView : Component
{
    public const int Count = 4;

    [Authored] CardViewParts[] cardViewList = [];

    // read once for the whole list, not for each row that scrolls in
    public CardEvents Events { get; set; } = CardEvents.None;
    public EvolutionCheck? Evolution { get; set; }

    public float CheckObjectHeight() => Node.Area!.Size.Y;
    public bool IsQuestEventCardBonusBadge(CardModel card) => Events.HasQuestBonus(card);
    public bool IsGvgCardBonusBadge(CardModel card) => Events.HasGvgBonus(card);

    /// <param name="cardDataIdList">The chosen cards, in their order.</param>
    /// <param name="deckDetailDataCardIdList">The cards that stand in sub decks.</param>
    public void InitializeView(IReadOnlyList<CardModel> cardModelList, IReadOnlyList<int> cardDataIdList, CardInfoType cardInfoType,
        int dataIndex, bool isEvolutionBadge, bool isGrayout, bool isDisableStatus, bool isExclusionDetail, bool isDisableProtectBadge,
        bool isSubDeckSelectView, IReadOnlyList<int> deckDetailDataCardIdList)
    {
        foreach (var (i, tile) in cardViewList.Index())
        {
            var card = cardModelList.ElementAtOrDefault(dataIndex * Count + i);
            tile.Node.Active = card != null;
            if (card == null) continue;
            if (isSubDeckSelectView) tile.InitSubDeck();
            tile.Evolution = Evolution;
            tile.Init(card, isEvolutionBadge);
            tile.SetCardImage(card);
            if (isDisableStatus) tile.DisableStatusParts();
            else tile.ChangeView(cardInfoType);
            tile.SelectCard(cardDataIdList.NumberOf(card.CardDataId));
            tile.SetInvalidButton(isExclusionDetail);
            tile.ShowLocks(isGrayout, isDisableProtectBadge);
            tile.SetSubDeckBadgeImage(deckDetailDataCardIdList.Contains(card.CardDataId));
            tile.SetQuestEventCardBonusBadgeImage(IsQuestEventCardBonusBadge(card), isDeck: false);
            tile.SetGvgCardBonusBadgeImage(IsGvgCardBonusBadge(card), isDeck: false);
            tile.SetCardBonusBadgeTween();
        }
    }
}

static class CardNumbers
{
    /// <summary>Which of the chosen cards it is, counted from 1; 0 when it isn't chosen.</summary>
    public static int NumberOf(this IReadOnlyList<int> chosen, int cardDataId)
    {
        for (var i = 0; i < chosen.Count; i++)
            if (chosen[i] == cardDataId) return i + 1;
        return 0;
    }
}
