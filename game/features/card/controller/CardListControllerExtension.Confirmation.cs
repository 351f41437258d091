using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.ControllerExtension.Card;

// The few cards in a popup that asks before they are given away.
public sealed partial class CardListControllerExtension
{
    /// <summary>The popup's buttons work only once every picture has had its turn: no player shall agree to what she can't see.</summary>
    public IEnumerator SetCardList(CardViewList cardViewList, IReadOnlyList<CardModel> cards, ICardConfirmation? popUp,
        ICardConfirmation? minPopUp, CardListSettingModel? setting, bool isGrayout, bool isDisableStatus, bool isExclusionDetail)
    {
        cardViewList.SetCardList(cards, isGrayout, isDisableStatus);
        if (setting != null)
        {
            SortingCardList(cardViewList, setting, null);
            cardViewList.ChangeView(setting.InfoType);
        }
        yield return LoadPictures(cardViewList, isExclusionDetail);
        if (!cardViewList.IsAlive()) yield break;
        popUp?.SettingButtonInteractable(true);
        minPopUp?.SettingButtonInteractable(true);
        if (cards.Count == 0) SetCardListEmpty(cards);
    }

    /// <param name="selectedCardDataIdList">Changes nothing here: all cards of such a list are chosen.</param>
    public void SortingCardList(CardViewList cardViewList, CardListSettingModel setting, IReadOnlyList<int>? selectedCardDataIdList)
    {
        List<CardView> views = [.. cardViewList.GetCardViews().OrderBy(view => CardLineup.KeyOf(view.CardModel!, setting.SortingType))];
        if (setting.SortingOrderType == CardOrderType.Descending) views.Reverse();
        cardViewList.SetSortingCardViewList(views);
    }

    /// <summary>The same for a scene that has no list of its own.</summary>
    public static IEnumerator Fill(CardViewList cardViewList, IReadOnlyList<CardModel> cards, ICardConfirmation popUp)
    {
        cardViewList.SetCardList(cards, isGrayout: false, isDisableStatus: true);
        yield return LoadPictures(cardViewList, isExclusionDetail: true);
        if (cardViewList.IsAlive()) popUp.SettingButtonInteractable(true);
    }

    static IEnumerator LoadPictures(CardViewList cardViewList, bool isExclusionDetail)
    {
        foreach (var view in cardViewList.GetCardViews().ToArray())
        {
            if (!view.IsAlive()) yield break;
            var card = view.CardModel!;
            view.SetLimitBreakIcon(card.Attribute != CardAttribute.None && !card.IsMaterial());
            view.SetInvalidButton(isExclusionDetail);
            yield return CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, sprite =>
            {
                if (view.IsAlive()) view.SetCardImage(sprite);
            });
        }
    }
}
