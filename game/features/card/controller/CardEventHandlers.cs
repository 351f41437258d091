using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.Card.RecommendPopup;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Card;

// What cards and the buttons around them ask of the scene. A controller implements the first; the others are answered by the
// extensions beside it: CardDetailExtension, CardArrangeExtension and CardRecommendExtension.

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
    void OnCardProtect(bool isProtect);
}

public interface ICardSortingViewEventHandler
{
    void OnClickSortingView();
}

public interface ICardSortingEventHandler
{
    void OnClickSorting(CardSortingType sortingType, CardOrderType sortingOrderType, PopupView popupView);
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

public interface ICardRefineResetEventHandler
{
    void OnClickRefineReset(CardRefinePopupParts cardRefinePopupParts);
}

public interface ICardMaterialRecommendEventHandler
{
    bool OnRecommend(Action? okAct);
}

public interface ICardRecommendSettingOpenEventHandler
{
    void OnRecommendSettingOpen();
}

public interface ICardRecommendSettingCloseEventHandler
{
    /// <summary>The popup has written the player's choice into the setting that it was given.</summary>
    bool OnRecommendSettingClose(PopupView popupView, Action? okAct);
}

public interface ICardRecommendSettingResetEventHandler
{
    void OnClickRecommendSettingReset(CardRecommendPopupParts popup);
}
