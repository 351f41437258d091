using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Card;

// What cards and the buttons around them ask of the scene. Whoever shows a list of cards implements the first; the rest is
// done for every list by CardListControllerExtension, which stands beside the controller.

public interface ICardViewClickEventHandler
{
    void OnClickCard(int cardMstId, int cardDataId, Node view);
}

public interface ICardViewPressEventHandler
{
    void OnPressCard(int cardMstId, int cardDataId, Node view);
}

public interface ICardProtectEventHandler
{
    /// <param name="refused">Called when the card stays as it was.</param>
    void OnCardProtect(bool isProtect, Action refused);
}

public interface ICardSortingViewEventHandler
{
    void OnClickSortingView();
}

public interface ICardSortingEventHandler
{
    void OnClickSorting(CardSortingType sortingType, CardOrderType orderType, PopupView popupView);
}

public interface ICardInfoTypeViewEventHandler
{
    void OnClickInfoTypeView();
}

public interface ICardInfoTypeEventHandler
{
    void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView);
}

public interface ICardRefineViewEventHandler
{
    void OnClickRefineView();
}

public interface ICardRefineEventHandler
{
    /// <summary>The popup has written the player's choice into the setting that it was given.</summary>
    void OnClickRefine(PopupView popupView);
}

public interface ICardMaterialRecommendEventHandler
{
    void OnRecommend();
}

public interface ICardRecommendSettingEventHandler
{
    void OnRecommendSettingOpen();

    /// <summary>The popup has written the player's choice into the setting that it was given.</summary>
    void OnRecommendSettingClose(PopupView popupView);
}
