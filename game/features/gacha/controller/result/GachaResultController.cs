using System.Collections;
using Duzoru.AssetBundle.StoreReview;
using Duzoru.Config.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Gacha;
using Duzoru.Net.Http.StoreReview;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Engine;
using Zephan;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.Controller.Gacha;

/// <summary>The frame of both results: where things went, the offer to draw again, and now and then the request for a review.</summary>
public abstract class GachaResultController : GachaBaseController, IGachaPromotionHandler
{
    const string gachaPromotionPopupName = nameof(GachaPromotionPopupParts);

    static readonly Popup<GachaPromotionPopupParts.InitialData> PromotionPopup = new(gachaPromotionPopupName);

    /// <summary>What the animation hands to either result. The logs are in the order in which it showed them.</summary>
    public abstract record Draw(GachaExecRes gachaExecRes, IEnumerable<GachaBonusLogModel> gachaBonusLogModelList,
        IEnumerable<GachaDetailLogModel> gachaDetailLogModelList, int qiraMemberMstId, bool isTicket, Sprite? iconSprite) : BaseInitialData;

    /// <summary>Nothing for whoever came here without drawing.</summary>
    protected Draw? draw;

    protected GachaExecRes Answer => draw!.gachaExecRes;
    protected abstract GachaResultParts Parts { get; }

    /// <summary>Whether a draw for crystals that brought no medals shows the notice all the same.</summary>
    protected abstract bool TellsOfPresentsWithoutMedals { get; }

    public bool IsNoMoreTicketLeft(GachaModel gacha) => draw!.isTicket && Answer.itemNum < gacha.Price;

    public bool CannotDrawAnymore(GachaModel gacha) =>
        !draw!.isTicket && (CannotDrawDailyAnymore(gacha) || CannotDrawLimitedAnymore(gacha));

    public bool CannotDrawDailyAnymore(GachaModel gacha) =>
        gacha.DailyLimitedCount >= 1 && Answer.drawDailyCount >= gacha.DailyLimitedCount;

    public bool CannotDrawLimitedAnymore(GachaModel gacha) => gacha.LimitedCount >= 1 && Answer.drawTotalCount >= gacha.LimitedCount;

    public void OnGachaConfirmPopupButtonClick()
    {
        if (draw!.isTicket) TicketGachaConfirmPopup();
        else GachaConfirmPopup();
    }

    public void GachaConfirmPopup() => AskForCrystalDraw(GachaModel!);

    /// <summary>The draw has emptied the stock of items.</summary>
    public void TicketGachaConfirmPopup()
    {
        if (RefusesForEnd(GachaModel!)) return;
        Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(_ => AskForTicketDraw(GachaModel!, draw!.iconSprite), OnShowErrorPopup));
    }

    public void SetResultInfoValue(bool medalInPresentBox, bool cardInPresentBox)
    {
        var words = (draw!.isTicket, medalInPresentBox, cardInPresentBox) switch
        {
            (true, false, true) => GachaResultInfoValueTextPattern3,
            (false, true, true) => GachaResultInfoValueTextPattern2,
            (false, true, false) => GachaResultInfoValueTextPattern1,
            // the template's own words, which are true of any draw
            _ => null,
        };
        if (words != null) Parts.SetGachaResultInfoValueText(words);
        Parts.SetGachaResultInfoValuePart(medalInPresentBox || (draw.isTicket ? cardInPresentBox : TellsOfPresentsWithoutMedals));
    }

    public void LoadBgReviewImage(string? resourceName) => Run(TakeLoadBgReviewImage(resourceName));

    public IEnumerator TakeLoadBgReviewImage(string? resourceName) =>
        StoreReviewAssetLoader.Instance.LoadStoreReview(resourceName, ShowPromotionPopup);

    public void ShowPromotionPopup(Sprite? image)
    {
        if (!IsOpenServiceErrorPopup() && Answer.reviewDataValue is { isReviewPopup: true }) Open(PromotionPopup, new(image));
    }

    public void OnAppReviewClick(AppReviewDataType appReviewDataType, AppReviewButonType appReviewButonType, bool isNeverAgain)
    {
        StoreReviewApi.SetReviewData((int)(isNeverAgain ? AppReviewDataType.NoShow : appReviewDataType), null, null);
        if (appReviewButonType == AppReviewButonType.review) OnClickStoreOpen();
    }

    public override void TransitionGachaEvent()
    {
        StopEffects();
        base.TransitionGachaEvent();
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        StopEffects();
        base.OnTransitionSceneStart(sceneName);
    }

    /// <summary>They would go on at full strength while the page fades.</summary>
    protected abstract void StopEffects();

    protected void FindOffer() => GachaModel = GachaModelRepository.Instance.GetGachaModel(Answer.gachaMstId, draw!.qiraMemberMstId);

    /// <summary>Comes last, since a button that can't be pressed loses its badge.</summary>
    protected void ShowFrame(GachaModel gacha)
    {
        // a new player is led, and shall not stray
        SetMedalTradeButton(gacha.IsMedalAdd && !IsTutorial);
        Parts.SetPossessionCardCountValueText(Answer.ownCardNum, Answer.maxCardNum);
        SetResultInfoValue(Answer.medalTotalNum > 0, Answer.isSendPresentBox);
        Parts.SetButtonIcon(draw!.isTicket, draw.iconSprite);
        Parts.SetGachaButton003CrystalText(gacha.Price);

        if (!draw.isTicket && gacha.DrawsLeftAfter(Answer.drawTotalCount, Answer.drawDailyCount) is { } left) Parts.SetRemaining(left);
        else Parts.NoRemaining();
        if (IsNoMoreTicketLeft(gacha) || CannotDrawAnymore(gacha)) Parts.SetButtonDisable();
        if (Answer.reviewDataValue is { } review) LoadBgReviewImage(review.resourceName);
    }

    protected void PlayResultBgm()
    {
        var sounds = DefaultContainer.Resolve<IGachaSoundConfig>();
        PlayBgm(Answer.gachaBirthdayData != null ? sounds.BgmBirthdayGachaAnimation : sounds.BgmAfterGachaAnimation);
    }
}
