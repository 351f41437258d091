/*
 * Takes a gacha draw from the question to the animation. AskForCrystalDraw and AskForTicketDraw
 * open the confirmation, and OnGachaExec or OnTutorialGachaExec sends the request. BeginDraw
 * raises IsDrawing and the mask first; a good answer moves on to the GachaAnimation scene, while
 * an error goes to OnDrawFailed, which lowers both again. The Refuses helpers judge whether an
 * offer or medal is out of date and tell the player in the same step.
 */
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.Net.Http.Gacha;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Gacha;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Duzoru.Controller.Gacha;

public abstract partial class GachaBaseController
{
    static readonly Popup<GachaConfirmPopupParts.InitialData> CrystalPopup = new(nameof(GachaConfirmPopupParts));
    /// <summary>
    /// Takes the same data as CrystalPopup and differs only in its template, used for offers with a
    /// bonus item.
    /// </summary>
    static readonly Popup<GachaConfirmPopupParts.InitialData> BonusPopup = new("GachaConfirm2PopupParts");
    static readonly Popup<TicketGachaConfirmPopupParts.InitialData> TicketPopup = new(nameof(TicketGachaConfirmPopupParts));
    static readonly Popup<CrystalBuyConfirmPopupParts.InitialData> ShortagePopup = new(nameof(CrystalBuyConfirmPopupParts));

    /// <summary>The mask alone isn't enough: a question about a broken line lowers it, and the confirmation is still there.</summary>
    public bool IsDrawing { get; private set; }

    static GachaMedalModel? Medal => GachaMedalModelRepository.Instance.GetGachaModel();

    public virtual void OnGachaExec(GachaModel gachaModel, bool isTicket, Sprite? iconSprite)
    {
        // The medal comes last because that check opens a popup, which must not appear in the
        // tutorial or during a draw. It is asked again here since the medal may have changed while
        // the confirmation was open.
        if (IsTutorial || IsDrawing || RefusesForMedal()) return;
        BeginDraw();
        // Read before the request, so that the callback logs and animates the values that were
        // sent.
        var id = gachaModel.GachaMstId;
        var type = gachaModel.GachaType;
        var member = gachaModel.QiraMemberMstId;
        GachaApi.GachaExec(id, type, member, draw =>
        {
            Log.Debug($"exec ok  gachaMstId: {id},  gachaType: {type},  QiraMemberMstId: {member}");
            Animate(new(draw, member) { isTicket = isTicket, iconSprite = iconSprite });
        }, OnDrawFailed);
    }

    public void OnTutorialGachaExec(Sprite? iconSprite)
    {
        if (!IsFinishViewTutorialPopup || IsDrawing) return;
        BeginDraw();
        // 0 stands in when there is no GachaModel. The answer and its result may also be null and
        // are passed on as they are.
        var member = GachaModel?.QiraMemberMstId ?? 0;
        TutorialApi.GachaExec(answer => Animate(new(answer?.gachaExecRes, member) { isTutorial = true, iconSprite = iconSprite }),
            OnDrawFailed);
    }

    /// <summary>Too few crystals are told before an offer that has ended.</summary>
    protected void AskForCrystalDraw(GachaModel gacha)
    {
        // Without an own user the balance counts as 0. A balance equal to the price is enough: 50
        // against 50 goes on, 49 opens the shortage popup.
        var coin = UserModelRepository.Instance.GetOwn()?.Coin ?? 0;
        if (coin < gacha.Price) Open(ShortagePopup, new(coin));
        else if (!RefusesForEnd(gacha) && !RefusesForMedal() && SeriesOf(gacha) is { } series)
            Open(gacha.isBonusItemAdd ? BonusPopup : CrystalPopup, new(series, gacha, Medal, coin));
    }

    /// <summary>The stock must be at hand. Whether the tickets are enough is for the popup to show.</summary>
    protected void AskForTicketDraw(GachaModel gacha, Sprite? ticketSprite)
    {
        if (SeriesOf(gacha) is { } series && ItemModelRepository.Instance.GetByItemMstId(gacha.PayItemId) is { } ticket)
            Open(TicketPopup, new(series, gacha, ticket, ticketSprite));
    }

    protected bool RefusesForEnd(GachaModel gacha) => Refuses(gacha.IsEndGacha(), GachaExecErrorText);

    /// <summary>Where no medal is given at all, none can have changed.</summary>
    bool RefusesForMedal() => Refuses(Medal?.IsGetMedal() == false, GachaExecErrorMedalText);

    /// <summary>
    /// Returns its first argument unchanged, so that callers can use it as a condition; the message
    /// and the way back to the gacha page are the side effect.
    /// </summary>
    bool Refuses(bool isStale, string why)
    {
        if (isStale) OnShowOkPopup(why, TransitionGachaEvent, null);
        return isStale;
    }

    /// <summary>
    /// A series is looked up by its id together with the member. When none is found, the callers
    /// open no confirmation.
    /// </summary>
    static GachaSeriesModel? SeriesOf(GachaModel gacha) =>
        GachaSeriesModelRepository.Instance.GetGachaSeries(gacha.GachaSeriesMstId, gacha.QiraMemberMstId);

    void BeginDraw()
    {
        IsDrawing = true;
        EventMask.Instance?.Show(MaskType.Transition);
    }

    /// <summary>
    /// Leaves IsDrawing raised, so a second yes is still refused while the scene changes.
    /// </summary>
    void Animate(GachaAnimationController.InitialData draw) => GoTo(SceneType.GachaAnimation, draw);

    void OnDrawFailed(IEnumerable<NubboResError> errors)
    {
        // Lowered along with the mask before the error is shown; otherwise the page would go on
        // refusing draws.
        IsDrawing = false;
        EventMask.Instance?.Hide(MaskType.Transition);
        OnShowErrorPopup(errors, TransitionGachaEvent, null);
    }
}
