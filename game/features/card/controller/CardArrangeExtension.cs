/*
 * Stands between the header of a card list, its three popups and the screen that shows the cards.
 * Open has to come first: it fetches the Setting of that screen and shows it in the header. A tap
 * on the header opens a popup; the choice closes it, is stored by Keep and is then told through
 * Sorted, Refined or InfoTypeChosen. The listeners must arrange the cards themselves.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>
/// Answers the line above a list of cards: asks how the player wants them sorted, filtered and labelled, keeps her choice, and
/// tells whoever shows the cards.
/// </summary>
public sealed class CardArrangeExtension : Component, ICardSortingViewEventHandler, ICardSortingEventHandler, ICardInfoTypeViewEventHandler,
    ICardInfoTypeEventHandler, ICardRefineViewEventHandler, ICardRefineEventHandler, ICardRefineResetEventHandler
{
    static readonly Popup<CardSortingData> SortingPopup = new(nameof(CardSortingPopupParts));
    static readonly Popup<CardInfoTypePopupParts.InitData> InfoTypePopup = new(nameof(CardInfoTypePopupParts));
    static readonly Popup<CardRefinePopupParts.InitialData> RefinePopup = new(nameof(CardRefinePopupParts));

    static readonly CardSortingType[] sortingTypes =
    [
        CardSortingType.AvailableTime, CardSortingType.Rarity, CardSortingType.Cost,
        CardSortingType.Attack, CardSortingType.Defence, CardSortingType.Level,
    ];

    [Authored] CardRefineAndSortParts cardRefineAndSortParts = null!;

    /// <summary>Nothing before the list is opened.</summary>
    CardRefineType[]? refineTypes;

    /// <summary>
    /// Raised after Setting is changed and stored, so a listener can read the new values from it.
    /// </summary>
    public event Action? Sorted, Refined;
    public event Action<CardInfoType>? InfoTypeChosen;

    /// <summary>
    /// Null until Open; the sorting and filter popups receive this same object.
    /// </summary>
    public CardListSettingModel Setting { get; private set; } = null!;

    /// <summary>Leaves out what no card of this list could answer to.</summary>
    public CardRefinePopupType CardRefinePopupType { get; set; }

    /// <summary>What the cards are chosen for.</summary>
    public DeckType DeckType { get; set; }

    BaseController Controller => Get<BaseController>()!;

    /// <param name="refineTypes">What this list can be filtered by.</param>
    /// <param name="initRefine">Begin without any filter.</param>
    public CardListSettingModel Open(CardListSettingMstId screen, CardRefineType[] refineTypes, bool initRefine = false)
    {
        Setting = CardListSettingModelRepository.Instance.GetByCardListSettingMstId(screen, initRefine);
        this.refineTypes = refineTypes;
        // With no filters to offer, the filter part of the header is not active.
        cardRefineAndSortParts.Initialize(isActiveCardCount: true, isActiveCardRefine: refineTypes.Length > 0, isActiveCardSorting: true);
        ShowSetting();
        return Setting;
    }

    public void SetCardCount(int count, int most) => cardRefineAndSortParts.SetCardCountValueText(count, most);

    public void OnClickSortingView()
    {
        // refineTypes also tells whether Open has run: an earlier tap does nothing, as there is no
        // Setting to show yet.
        if (refineTypes != null) Controller.Open(SortingPopup, new(Setting, sortingTypes));
    }

    public void OnClickSorting(CardSortingType sortingType, CardOrderType sortingOrderType, PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        // The same choice only closes the popup: nothing is stored and the list is not sorted
        // again.
        if (sortingType == Setting.SortingType && sortingOrderType == Setting.SortingOrderType) return;
        (Setting.SortingType, Setting.SortingOrderType) = (sortingType, sortingOrderType);
        Keep();
        Sorted?.Invoke();
    }

    public void OnClickInfoTypeView()
    {
        if (refineTypes != null) Controller.Open(InfoTypePopup, new(Setting.InfoType, DeckType));
    }

    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        Setting.InfoType = cardInfoType;
        Keep();
        InfoTypeChosen?.Invoke(cardInfoType);
    }

    public void OnClickRefineView()
    {
        // An empty array passes this test; only a list that was not opened is reported.
        if (refineTypes == null) Log.Error("RefineTypeが初期化されていません");
        else Controller.Open(RefinePopup, new(Setting, refineTypes, CardRefinePopupType));
    }

    public void OnClickRefine(PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        // The handler is given no filters: they are in Setting, which the popup received. This
        // runs before Keep, so that the repository gets the setting with it done.
        Setting.KeepDictionary();
        Keep();
        Refined?.Invoke();
    }

    /// <summary>
    /// Only tells the popup; storing the setting and raising Refined are left to OnClickRefine.
    /// </summary>
    public void OnClickRefineReset(CardRefinePopupParts cardRefinePopupParts) => cardRefinePopupParts.OnSetAllResetButton();

    /// <summary>
    /// Stores the setting, then redraws the header, so both are up to date before a listener is
    /// told.
    /// </summary>
    void Keep()
    {
        CardListSettingModelRepository.Instance.SetCardListSettingModel(Setting);
        ShowSetting();
    }

    void ShowSetting()
    {
        cardRefineAndSortParts.SetCardRefineValueText(CardListControllerExtension.IsRefineView(Setting));
        cardRefineAndSortParts.SetCardSortingValueText(
            CardListSettingModel.GetCardSortingType(Setting.SortingType), CardListSettingModel.GetCardOrderType(Setting.SortingOrderType));
    }
}
