using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.View.HomeCard;

/// <summary>Beside a row of cards: marks those that stand at home, or are chosen to.</summary>
public sealed class HomeCardListView : Component
{
    public const int Count = CardListView.Count;

    CardListView Row => Get<CardListView>()!;

    public float CheckObjectHeight() => Row.CheckObjectHeight();

    /// <summary>For one slot: its card lies in shadow, and those of the others bear their numbers.</summary>
    public void InitializeView(IReadOnlyList<CardModel> cardModelList, IReadOnlyList<HomeCardModel> homeCardModelList,
        CardInfoType cardInfoType,
        int dataIndex, int cardDataId)
    {
        InitializeView(cardModelList, Array.Empty<int>(), cardInfoType, dataIndex);
        foreach (var tile in Node.FindAllDown<CardViewParts>())
        {
            if (tile.CardDataId == cardDataId) tile.SetGrayout(true);
            var slot = homeCardModelList.FirstOrDefault(home => home.CardDataId == tile.CardDataId);
            if (slot == null || slot.CardDataId == cardDataId) continue;
            var badge = tile.Get<HomeCardIndex>()!;
            badge.SetView(true);
            badge.SetIndex(slot.Index);
        }
    }

    /// <summary>For all slots at once: the chosen cards are numbered in their order.</summary>
    public void InitializeView(IReadOnlyList<CardModel> cardModelList, IReadOnlyList<int> cardDataIdList,
        CardInfoType cardInfoType, int dataIndex)
    {
        Row.InitializeView(cardModelList, cardDataIdList, cardInfoType, dataIndex, isEvolutionBadge: false, isGrayout: false,
            isDisableStatus: false, isExclusionDetail: false, isDisableProtectBadge: false, isSubDeckSelectView: false, []);
        foreach (var tile in Node.FindAllDown<CardViewParts>()) tile.Get<HomeCardIndex>()!.SetView(false);
    }
}
