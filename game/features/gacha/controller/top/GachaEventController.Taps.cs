/*
 * Answers the taps on the page's offers: details, pickup arrows and the two ways to pay. Both
 * detail popups stop the current tab's transition and are handed ResumePickups to start it again.
 */
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Item;
using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Duzoru.View.WebView;

namespace Duzoru.Controller.Gacha;

public sealed partial class GachaEventController
{
    static readonly Popup<WebViewPopupParts.InitData> RatesPopup = new(CommonWebViewPopupWithTitlePartsName);

    public void OnGachaDetailPopupButtonClick(int cardMstId)
    {
        StopCurrentPickupTransition();
        ShowCard(cardMstId, hasVoice: false, ResumePickups);
    }

    public void OnGachaRateDetailPopupButtonClick(int seriesMstId, int qiraMemberMstId)
    {
        StopCurrentPickupTransition();
        Open(RatesPopup, new(GachaConfig.ProvidesPercentageUrl.Filled(seriesMstId, qiraMemberMstId), ResumePickups, ""));
    }

    public void OnGachaPickupArrowClick(bool toLeft, GachaBase gachaBase) => gachaBase.PickupTransition(toLeft);

    public void OnTicketOnGachaPickupArrowClick(bool toLeft, TicketGachaBase gachaBase)
    {
        var cards = gachaBase.GachaCoverFlowPool;
        // The row doesn't wrap around: with 3 cards, index 2 and the right arrow give 3, and the
        // tap is dropped.
        var next = cards.GetIndice() + (toLeft ? -1 : 1);
        if (next < 0 || next >= cards.GachaCoverFlowElementList.Count) return;
        cards.SetArrows(next);
        cards.TranslateOneStep(toLeft, next);
    }

    public void OnGachaConfirmPopupButtonClick(GachaModel? gachaModel)
    {
        // The tutorial takes its own path before the offer is looked at, so a null offer matters
        // only outside it.
        if (IsTutorial) OnTutorialGachaExec(null);
        else if (gachaModel != null) AskForCrystalDraw(GachaModel = gachaModel);
    }

    public void OnTicketGachaConfirmPopupButtonClick(GachaModel? gachaModel)
    {
        // The assignment sits inside the check, so GachaModel holds the offer even when
        // RefusesForEnd turns it away.
        if (gachaModel == null || RefusesForEnd(GachaModel = gachaModel)) return;
        Run(this.Await(show => ItemAssetLoader.Instance.LoadItemSSprite(gachaModel.PayItemId, show),
            ticket => AskForTicketDraw(gachaModel, ticket)));
    }

    /// <summary>
    /// Looks the tab up when it is called, not when the popup opens.
    /// </summary>
    void ResumePickups() => StartPickupTransition(currentGachaMenuType);
}
