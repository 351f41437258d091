/*
 * Hands the calls of the recommendation popup and buttons on to the CardRecommendExtension beside
 * the controller. The choice itself changes through that extension's Picked and Changed events, to
 * which ShowList subscribes once it has opened the extension with the setting and the candidates.
 */
using Duzoru.ControllerExtension.Card;
using Duzoru.View.Card.RecommendPopup;
using Duzoru.View.Common;

namespace Duzoru.Controller.Common;

public sealed partial class CardMaterialSelectionController
{
    CardRecommendExtension Recommend => Get<CardRecommendExtension>()!;

    public bool OnRecommend(Action? okAct) => Recommend.OnRecommend(okAct);
    public void OnRecommendSettingOpen() => Recommend.OnRecommendSettingOpen();
    public bool OnRecommendSettingClose(PopupView popupView, Action? okAct) => Recommend.OnRecommendSettingClose(popupView, okAct);
    public void OnClickRecommendSettingReset(CardRecommendPopupParts popup) => Recommend.OnClickRecommendSettingReset(popup);
    public List<int> CheckInRefineCardModelList(IReadOnlyCollection<int> cardDataIds) => Recommend.CheckInRefineCardModelList(cardDataIds);
}
