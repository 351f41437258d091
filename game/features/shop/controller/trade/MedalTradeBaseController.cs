/*
 * Common part of the two screens that list the offers of one series for one medal. Load in the
 * base class fetches what has been traded and calls Show, which keeps the matching offers;
 * RefineAndUpdateView then drops invalid ones, has the subclass arrange the rest, and works out
 * the pages. A row leads to a popup, then to a confirm popup, then to OnTradeButton. The server's
 * answer updates the kept offer and the page is drawn again.
 */
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.Common;
using Duzoru.Model.MedalTrade;
using Duzoru.Net.Http.MedalTrade;
using Duzoru.View.Common;
using Duzoru.View.MedalTrade;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.MedalTrade;

/// <summary>The offers of one series for one medal, page by page, and the way from a row to its trade.</summary>
public abstract class MedalTradeBaseController : MedalTradeSceneController, IMedalTradeEventHandler, IMedalTradeContentEventHandler,
    IPagingEventHandler
{
    /// <summary>
    /// Initialize takes the record apart by position. Both values are ints, so a swapped order
    /// would compile and mix up series and medal.
    /// </summary>
    public sealed record InitialData(int medalTradeSeriesMstId, int medalItemMstId) : BaseInitialData;

    protected const int PageUnit = 20;
    const string ConfirmMessage = "{0}を消費して\n{1}×{2}と交換しますか？";

    static readonly Popup<MedalTradeItemDetailPopupParts.InitialData> ItemDetail = new("PopupItemDetailParts");

    [Authored] SoundPlayData tradeSound = null!;

    protected int medalTradeSeriesMstId = Nothing, medalItemMstId = Nothing, nowPage = 1, maxPageNum;

    List<MedalTradeModel> medalTradeModelList = [];

    protected abstract MedalTradeListView View { get; }
    protected MedalTradeSeriesMstModel Series => MedalTradeSeriesMstModelRepository.Instance.GetBySeriesMstId(medalTradeSeriesMstId);
    protected override bool KnowsItsSubject => medalTradeSeriesMstId != Nothing && medalItemMstId != Nothing;

    public override void Initialize(BaseInitialData data)
    {
        // With other data both ids stay at Nothing, KnowsItsSubject is false, and Load sends the
        // player to the top screen.
        if (data is InitialData given) (medalTradeSeriesMstId, medalItemMstId) = given;
        else Log.Error("No such params");
    }

    /// <summary>
    /// The view already got all shown rows from UpdateView, so just the index moves. The page isn't
    /// clamped here; callers keep it between 1 and maxPageNum.
    /// </summary>
    public void ChangePage(int page) => View.UpdatePageIndex(nowPage = page);

    public void OnClickContentDetailButton(int objectType, int objectId)
    {
        // Items and money have their own popups, and CurrentCoin and Pickup open nothing. Whatever
        // remains goes to the general reward detail.
        var goods = new Reward(objectType, objectId);
        if (goods.Item is { } item) Open(ItemDetail, new(item, null));
        else if (goods.Type == ObjectType.Money)
            OnShowPopup("CommonItemDetailPopup", new CommonObjectDetailPopupData(ObjectAssetLoader.Type.Gold), null);
        else if (goods.Type is not (ObjectType.CurrentCoin or ObjectType.Pickup)) RewardDetailExtension.Show(goods);
    }

    public void OnShowPopup(string pagePopupName, int medalTradeMstId, Sprite? contentsImage, Sprite? useMedalImage)
    {
        if (OfferOf(medalTradeMstId) is not { } offer) return;
        // The popup has to be open before it can be filled, since popupParts is read straight
        // afterwards.
        OnShowPopup(pagePopupName, null);
        popupParts!.Popup?.Get<MedalTradePopupParts>()?.SetPopUpUI(offer, Held(medalItemMstId), contentsImage, useMedalImage);
    }

    public void OnShowConfirmPopup(string pagePopupName, int medalTradeMstId, int count, Sprite? useMedalImage)
    {
        if (OfferOf(medalTradeMstId) is not { } offer) return;
        var question = ConfirmMessage.Filled(offer.UseMedalItemName, offer.Name, count);
        // The cost is worked out here: 3 trades at 5 medals each pass 15, next to the number held.
        var trade = new MedalTradeBuyPopupView.MedalTradeBuyPopupViewData(
            medalTradeMstId, question, useMedalImage, count, Held(medalItemMstId), count * offer.RequiredNum, offer.UseMedalItemName, null);
        OnShowPopup(pagePopupName, trade, null);
    }

    /// <summary>Both popups go first, so that the result never stands over their old counts.</summary>
    public void OnTradeButton(int medalTradeMstId, int count) =>
        OnHidePopupAll(() => MedalTradeApi.ExchangeItem(medalTradeMstId, count, ShowTraded, OnShowErrorPopup));

    /// <summary>Which of the valid offers are shown, and in what order.</summary>
    protected abstract IEnumerable<MedalTradeModel> Arrange(List<MedalTradeModel> offers);

    protected abstract void UpdateView(List<MedalTradeModel> shown, int held);

    protected override void Show(List<MedalTradeModel> offers)
    {
        // FindAll makes a new list, so the later RemoveAll doesn't touch the one passed in.
        medalTradeModelList = offers.FindAll(offer => offer.MedalId == medalItemMstId && offer.SeriesMstId == medalTradeSeriesMstId);
        RefineAndUpdateView(1);
    }

    protected void RefineAndUpdateView(int pageNum)
    {
        // Removed offers are gone until the next Show, and OfferOf no longer finds them.
        medalTradeModelList.RemoveAll(static offer => !offer.IsValid);
        var shown = Arrange(medalTradeModelList).ToList();
        // Rounds up: 41 offers make 3 pages, 40 make 2 and none make 0. The current page is then
        // held in range, so page 3 falls back to 2 when the 41st offer goes, and with no offers it
        // is 1.
        maxPageNum = (shown.Count + PageUnit - 1) / PageUnit;
        nowPage = Math.Max(Math.Min(maxPageNum, pageNum), 1);
        UpdateView(shown, Held(medalItemMstId));
    }

    void ShowTraded(ExchangeItemRes answer)
    {
        // Comes before the redraw, so that validity and counts are judged with the new data and
        // the offer can still be found. An answer without data leaves the offer unchanged.
        if (answer.medalTradeData is { } used) OfferOf(used.medalTradeMstId)?.MedalTradeData = used;
        RefineAndUpdateView(nowPage);
        SoundManager.Instance?.Play(tradeSound);
        Say(answer.message ?? "");
    }

    /// <summary>
    /// Null for an offer that has dropped out; the popup methods then open nothing.
    /// </summary>
    MedalTradeModel? OfferOf(int id) => medalTradeModelList.Find(offer => offer.MedalTradeMstId == id);
}
