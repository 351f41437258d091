using Duzoru.ControllerExtension.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card.RecommendPopup;
using Duzoru.View.Common;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

// The extension beside the controller hears the buttons and picks; the screen then opens anew with what was picked.
public sealed partial class CardMergeController
{
    CardRecommendExtension Recommendation => Get<CardRecommendExtension>()!;

    public bool OnRecommend(Action? okAct) => Recommendation.OnRecommend(okAct);
    public void OnRecommendSettingOpen() => Recommendation.OnRecommendSettingOpen();
    public bool OnRecommendSettingClose(PopupView popupView, Action? okAct) => Recommendation.OnRecommendSettingClose(popupView, okAct);
    public void OnClickRecommendSettingReset(CardRecommendPopupParts popup) => Recommendation.OnClickRecommendSettingReset(popup);

    void OfferRecommendation(List<CardModel> cards)
    {
        var setting = CardListSettingModelRepository.Instance.GetByCardListSettingMstId(CardListSettingMstId.CardMergeMaterial, false);
        var usable = CardListControllerExtension.RefineMergeMaterialCard(cards, baseCardModel.CardDataId);
        Recommendation.Open(setting, usable, userModel, isSale: false);
        Recommendation.Picked += picked => OnTransitionSceneStart<CardMergeController>(
            nameof(SceneType.CardMerge), new InitialData(picked, isFromCardMenu: false), null, TransitionTime);
    }
}
