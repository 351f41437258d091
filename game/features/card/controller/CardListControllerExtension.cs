using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.User;
using Duzoru.Net.Http.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>
/// Stands beside the controller of every scene with a list of cards, and does what all of them do: sorts and filters as the
/// player has set it, asks for other settings and keeps them, shows a card's details and protects it. The controller hands
/// over the cards and hears of taps.
/// </summary>
public sealed class CardListControllerExtension : Component, ICardSortingViewEventHandler, ICardSortingEventHandler, ICardInfoTypeViewEventHandler,
    ICardInfoTypeEventHandler, ICardRefineViewEventHandler, ICardRefineEventHandler, ICardViewPressEventHandler, ICardProtectEventHandler
{
    static readonly CardSortingType[] sortingTypes =
        [CardSortingType.AvailableTime, CardSortingType.Rarity, CardSortingType.Cost, CardSortingType.Attack, CardSortingType.Defence, CardSortingType.Level];

    [Authored] CardRefineAndSortParts cardRefineAndSortParts = null!;
    [Authored] CardListScrollView cardListScrollView = null!;
    [Authored] Node resultEmpty = null!;

    IReadOnlyList<CardModel> cardModelList = [];
    CardRefineType[] refineTypes = [];
    UserModel? userModel;
    CardModel? selectedCardModel;

    /// <summary>The player has chosen another filter, which doesn't show yet.</summary>
    public event Action? Refining;

    public event Action<CardModel>? Protected;

    public CardListSettingModel Setting { get; private set; } = null!;

    /// <summary>What passes the filter, as it is seen.</summary>
    public IReadOnlyList<CardModel> RefineCardModelList { get; private set; } = [];

    /// <summary>Leaves out what no card of this list could answer to.</summary>
    public CardRefinePopupType CardRefinePopupType { get; set; }

    /// <summary>What the cards are chosen for.</summary>
    public DeckType DeckType { get; set; }

    /// <summary>These stay in front whatever the filter says, such as the cards of the home screen.</summary>
    public IReadOnlyList<int> Pinned { get; set; } = [];

    static Dictionary<int, float> Places => CardListSettingModelRepository.Instance.Places;

    BaseController Controller => Get<BaseController>()!;

    /// <param name="refineTypes">What this list can be filtered by.</param>
    /// <param name="initRefine">Begin without any filter.</param>
    public void Open(CardListSettingMstId screen, CardRefineType[] refineTypes, bool initRefine = false)
    {
        Setting = CardListSettingModelRepository.Instance.GetByCardListSettingMstId(screen, initRefine);
        this.refineTypes = refineTypes;
        cardRefineAndSortParts.SetArrangement(Setting);
        if (refineTypes.Length == 0) cardRefineAndSortParts.HideRefine();
    }

    public void SetCardCount(int count, int most) => cardRefineAndSortParts.SetCardCountValueText(count, most);

    /// <param name="chosen">These come first.</param>
    public void SetCardList(IReadOnlyList<CardModel> cards, UserModel user, CardListLook look, IReadOnlyList<int>? chosen = null)
    {
        (cardModelList, userModel) = (cards, user);
        cardListScrollView.Initialize(look);
        cardListScrollView.ChangeView(Setting.InfoType);
        Arrange(chosen, Places.GetValueOrDefault(Setting.Record.cardListSettingMstId));
    }

    public void SortingCardList(IReadOnlyList<int>? chosen = null) => Arrange(chosen, place: 0);

    /// <summary>Numbers the chosen cards.</summary>
    public void SetCountValueView(IReadOnlyList<int> chosen, bool blockPress = false) => cardListScrollView.SetCountValueView(chosen, blockPress);

    /// <summary>Marks the cards of the sub deck that is being filled.</summary>
    public void SetSubDeckCardDataId(IReadOnlyList<int> cardDataIdList) => cardListScrollView.SetSubDeckCardDataId(cardDataIdList);

    public void OnClickSortingView() => Controller.OnShowPopup(nameof(CardSortingPopupParts), new CardSortingData(Setting, sortingTypes), null);

    public void OnClickSorting(CardSortingType sortingType, CardOrderType orderType, PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        if (sortingType == Setting.SortingType && orderType == Setting.SortingOrderType) return;
        (Setting.SortingType, Setting.SortingOrderType) = (sortingType, orderType);
        Store();
        SortingCardList();
    }

    public void OnClickInfoTypeView() =>
        Controller.OnShowPopup(nameof(CardInfoTypePopupParts), new CardInfoTypePopupParts.InitData(Setting.InfoType, DeckType), null);

    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        Setting.InfoType = cardInfoType;
        Store();
        cardListScrollView.ChangeView(cardInfoType);
    }

    public void OnClickRefineView() =>
        Controller.OnShowPopup(nameof(CardRefinePopupParts), new CardRefinePopupParts.InitialData(Setting, refineTypes, CardRefinePopupType), null);

    public void OnClickRefine(PopupView popupView)
    {
        Controller.OnHidePopup(popupView, null);
        Store();
        Refining?.Invoke();
        SortingCardList();
    }

    public void OnPressCard(int cardMstId, int cardDataId, Node view)
    {
        selectedCardModel = cardModelList.FirstOrDefault(card => card.CardDataId == cardDataId);
        if (selectedCardModel == null) return;
        Controller.OnShowPopup(nameof(CardDataDetailPopupParts),
            new CardDataDetailPopupParts.InitData(CardDataDetailPopupParts.ParentSceneType.Card, selectedCardModel, isShowProtectButton: true) { voiceButtonVisibility = true }, null);
    }

    public void OnCardProtect(bool isProtect, Action refused)
    {
        var card = selectedCardModel!;
        CardApi.ProtectCard(card.CardDataId, isProtect, answer =>
        {
            if (answer is not { isSuccess: true })
            {
                refused();
                Controller.OnShowOkPopup(answer?.message ?? "", null, null);
                return;
            }
            card.IsProtect = isProtect;
            cardListScrollView.Refresh(card);
            Protected?.Invoke(card);
        }, errors =>
        {
            refused();
            Controller.OnShowErrorPopup(errors);
        });
    }

    protected override void OnDisabled()
    {
        if (userModel != null) Places[Setting.Record.cardListSettingMstId] = cardListScrollView.Place;
    }

    void Arrange(IReadOnlyList<int>? chosen, float place)
    {
        var sorted = CardLineup.Sort(cardModelList, Setting.SortingType, Setting.SortingOrderType);
        if ((chosen ?? Pinned) is { Count: > 0 } first) sorted = CardLineup.ChosenFirst(sorted, first);
        RefineCardModelList = [.. sorted.Where(card => Pinned.Contains(card.CardDataId) || Setting.IsRefined(card, userModel))];
        cardListScrollView.Reload(RefineCardModelList, place);
        resultEmpty.Active = RefineCardModelList.Count == 0;
        cardRefineAndSortParts.SetArrangement(Setting);
    }

    void Store() => CardListSettingModelRepository.Instance.SetCardListSettingModel(Setting);
}
