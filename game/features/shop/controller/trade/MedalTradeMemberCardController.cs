/*
 * Lists the offers for members' cards, sorted by name and narrowed by a card filter the player
 * sets in a popup. The base class calls Arrange to filter and sort, then UpdateView to draw. The
 * filter settings are one object shared by the popup, Passes and the view; confirming the popup
 * stores them and starts again at page 1.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.MedalTrade;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.MedalTrade;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.Controller.MedalTrade;

/// <summary>Members' cards by their names, with the filter of the card lists.</summary>
public sealed class MedalTradeMemberCardController : MedalTradeBaseController, ICardRefineEventHandler, ICardRefineResetEventHandler
{
    static readonly Popup<CardRefinePopupParts.InitialData> RefinePopup = new(nameof(CardRefinePopupParts));

    static readonly CardRefineType[] RefineTypes =
        [CardRefineType.Attribute, CardRefineType.Role, CardRefineType.FavoriteMember, CardRefineType.Consonant, CardRefineType.Team];

    [Authored] MedalTradeMemberCardView medalTradeMemberCardView = null!;

    /// <summary>
    /// Fetched on first use and then kept, so the initial refine state is requested once per screen
    /// and later changes stay on the same object.
    /// </summary>
    CardListSettingModel cardListSettingModel =>
        field ??= CardListSettingModelRepository.Instance.GetByCardListSettingMstId(CardListSettingMstId.MedalTrade, initRefine: true);

    protected override MedalTradeListView View => medalTradeMemberCardView;

    /// <summary>
    /// The filter popup needs its settings as data, so its name is caught here; other names take
    /// the ordinary way.
    /// </summary>
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == RefinePopup.Name) Open(RefinePopup, new(cardListSettingModel, RefineTypes, CardRefinePopupType.None), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    public void OnClickRefine(PopupView popupView)
    {
        OnHidePopup(popupView, null);
        cardListSettingModel.KeepDictionary();
        CardListSettingModelRepository.Instance.SetCardListSettingModel(cardListSettingModel);
        // The number of pages may change with the filter, so the old page has no meaning any more.
        RefineAndUpdateView(1);
    }

    public void OnClickRefineReset(CardRefinePopupParts cardRefinePopupParts) => cardRefinePopupParts.OnSetAllResetButton();

    /// <summary>
    /// Ordinal order compares character codes, so the sequence doesn't depend on the device's
    /// language.
    /// </summary>
    protected override IEnumerable<MedalTradeModel> Arrange(List<MedalTradeModel> offers) =>
        offers.Where(Passes).OrderBy(static offer => offer.QiraMemberkanaName, StringComparer.Ordinal);

    protected override void UpdateView(List<MedalTradeModel> shown, int held)
    {
        var cards = CardMstModelRepository.Instance.GetByCardMstIdList(shown.Select(static offer => offer.ObjectId));
        var series = "シリーズ: <color={0}>{1}</color>".Filled(GetHtmlColor(TextColor.Yellow), Series.Description);
        medalTradeMemberCardView.SetView(
            shown, cards, series, medalItemMstId, held, nowPage, maxPageNum, PageUnit, cardListSettingModel.IsRefineOn);
    }

    /// <summary>
    /// With the filter off every offer passes and no card is looked up. With it on, an offer whose
    /// card the repository doesn't find is left out, as is one that fails the filter.
    /// </summary>
    bool Passes(MedalTradeModel offer) => !cardListSettingModel.IsRefineOn
        || CardModelRepository.Instance.GetCardModel(offer.ObjectId) is { } card && cardListSettingModel.IsRefined(card, userModel);
}
