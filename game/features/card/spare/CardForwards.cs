/*
 * Lets a scene be called as if it had the card methods itself. Each call looks up one of three
 * components on the scene, for details, arrangement or recommendations, and passes arguments and
 * result through unchanged. No state is kept here, so whatever a call changes lives in those
 * components or beyond them.
 */
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card.RecommendPopup;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>
/// What a scene with cards can be asked. Nothing is done here, and no button comes this way: the extensions beside the controller
/// hear the buttons themselves, and these lines lead to the same place.
/// </summary>
public static class CardForwards
{
    /// <summary>
    /// Only scenes that meet both constraints see these members. If a scene has a fitting method of
    /// the same name, the compiler picks that one instead.
    /// </summary>
    extension<T>(T scene) where T : BaseController, ICardViewClickEventHandler
    {
        // Looked up afresh at every call. The ! only quiets the compiler: on a scene without the
        // component, a null would fail at the call that follows.
        CardDetailExtension Details => scene.Get<CardDetailExtension>()!;
        CardArrangeExtension Arrange => scene.Get<CardArrangeExtension>()!;
        CardRecommendExtension Recommend => scene.Get<CardRecommendExtension>()!;

        // The first id is the kind of card, the second the copy that the player owns.
        public void OnPressCard(int cardMstId, int cardDataId, Node? view) => scene.Details.OnPressCard(cardMstId, cardDataId, view);
        public void OnCardProtect(bool isProtect) => scene.Details.OnCardProtect(isProtect);

        public void OnClickSortingView() => scene.Arrange.OnClickSortingView();
        public void OnClickSorting(CardSortingType type, CardOrderType order, PopupView popup) =>
            scene.Arrange.OnClickSorting(type, order, popup);
        public void OnClickRefineView() => scene.Arrange.OnClickRefineView();
        public void OnClickRefine(PopupView popup) => scene.Arrange.OnClickRefine(popup);
        public void OnClickRefineReset(CardRefinePopupParts popup) => scene.Arrange.OnClickRefineReset(popup);
        public void OnClickCardInfoType(CardInfoType type, PopupView popup) => scene.Arrange.OnClickCardInfoType(type, popup);

        public bool OnRecommend(Action? okAct) => scene.Recommend.OnRecommend(okAct);
        public void OnRecommendSettingOpen() => scene.Recommend.OnRecommendSettingOpen();
        public bool OnRecommendSettingClose(PopupView popup, Action? okAct) => scene.Recommend.OnRecommendSettingClose(popup, okAct);
        public void OnClickRecommendSettingReset(CardRecommendPopupParts popup) => scene.Recommend.OnClickRecommendSettingReset(popup);
        public List<int> CheckInRefineCardModelList(IReadOnlyCollection<int> ids) => scene.Recommend.CheckInRefineCardModelList(ids);
    }
}
