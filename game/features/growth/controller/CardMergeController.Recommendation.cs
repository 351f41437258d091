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

    void OfferRecommendation(List<CardModel> cards)
    {
        var setting = CardListSettingModelRepository.Instance.GetByCardListSettingMstId(CardListSettingMstId.CardMergeMaterial, false);
        var usable = CardListControllerExtension.RefineMergeMaterialCard(cards, baseCardModel.CardDataId);
        Recommendation.Open(setting, usable, userModel, isSale: false);
        Recommendation.Picked += picked => GoTo(SceneType.CardMerge, new InitialData(picked, isFromCardMenu: false));
    }
}
