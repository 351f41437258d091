using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>
/// Stands beside the controller of every scene with a list of cards, and shows them sorted and filtered as the player has set it.
/// It follows the <see cref="CardArrangeExtension"/> and the <see cref="CardDetailExtension"/> beside it by itself: the controller
/// hands over the cards and hears of taps.
/// </summary>
public sealed partial class CardListControllerExtension : Component
{
    [Authored(Optional = true)] CardListScrollView? cardListScrollView;
    [Authored(Optional = true)] Node? resultEmpty;

    /// <summary>As they were sorted last, those that the filter hides too.</summary>
    IReadOnlyList<CardModel> cardModelList = [];

    List<CardModel>? refineCardModelList;
    UserModel? userModel;

    /// <param name="isGrayout">Cards that are in use or protected lie in shadow.</param>
    /// <param name="isExclusionDetail">The cards are only looked at.</param>
    /// <param name="selectedCardDataIdList">These come first.</param>
    /// <param name="userModel">Without the player the list isn't filtered yet.</param>
    public void SetCardList(IReadOnlyList<CardModel> cardModelList, CardListSettingModel? cardListSettingModel,
        bool isGrayout = false, bool isDisableStatus = false, bool isExclusionDetail = false, bool isDisableProtectBadge = false,
        IReadOnlyList<int>? selectedCardDataIdList = null, UserModel? userModel = null)
    {
        this.cardModelList = cardModelList;
        this.userModel = userModel;
        cardListScrollView?.Initialize(cardModelList, isGrayout, isDisableStatus, isExclusionDetail, isDisableProtectBadge);
        if (cardListSettingModel == null)
        {
            Show(cardModelList);
            return;
        }
        ChangeCardInfo(cardListSettingModel.InfoType);
        SortingCardList(cardListSettingModel, userModel, selectedCardDataIdList);
    }

    public void SortingCardList(CardListSettingModel setting, UserModel? userModel, IReadOnlyList<int>? selectedCardDataIdList) =>
        Show(Sorted(setting, userModel, selectedCardDataIdList));

    /// <summary>Filters anew and leaves the order as it is.</summary>
    public void RefineCardList(CardListSettingModel setting, UserModel? userModel)
    {
        this.userModel = userModel;
        Show(refineCardModelList = GetRefineCardList(setting, userModel));
    }

    public List<CardModel> GetRefineCardList(CardListSettingModel setting, UserModel? userModel) =>
        [.. cardModelList.Where(card => setting.IsRefined(card, userModel))];

    public static bool IsRefineView(CardListSettingModel setting) => setting.IsRefineOn;

    public void ChangeCardInfo(CardInfoType cardInfoType) => cardListScrollView?.ChangeView(cardInfoType);
    public void SetEvolutionBadge() => cardListScrollView?.SetEvolutionBadgeView();
    public void SetIsSubDeckSelectList() => cardListScrollView?.SetIsSubDeckSelectList();
    public void SetSubDeckCardDataId(IReadOnlyList<int> cardDataIdList) => cardListScrollView?.SetSubDeckCardDataId(cardDataIdList);

    /// <summary>Numbers the chosen cards.</summary>
    public void SetCountValueView(IReadOnlyList<int> cardDataIdList, bool blockPress = false) =>
        cardListScrollView?.SetCountValueView(cardDataIdList, blockPress);

    public void SetCardListEmpty(IReadOnlyCollection<CardModel>? cards) => resultEmpty?.Active = cards is not { Count: > 0 };

    protected override void OnCreated()
    {
        resultEmpty?.Active = false;
        if (Get<CardArrangeExtension>() is { } arrange)
        {
            arrange.Sorted += () => SortingCardList(arrange.Setting, userModel, null);
            arrange.Refined += () => RefineCardList(arrange.Setting, userModel);
            arrange.InfoTypeChosen += ChangeCardInfo;
        }
        Get<CardDetailExtension>()?.Protected += OnProtected;
    }

    IReadOnlyList<CardModel> Sorted(CardListSettingModel by, UserModel? user, IReadOnlyList<int>? chosen)
    {
        cardModelList = CardLineup.ChosenFirst(CardLineup.Sort(cardModelList, by.SortingType, by.SortingOrderType), chosen ?? []);
        return user == null ? cardModelList : GetRefineCardList(by, user);
    }

    void Show(IReadOnlyList<CardModel> cards)
    {
        cardListScrollView?.Reload(cards);
        SetCardListEmpty(cards);
    }

    void OnProtected(CardModel changed)
    {
        cardModelList.FirstOrDefault(card => card.CardDataId == changed.CardDataId)?.IsProtect = changed.IsProtect;
        cardListScrollView?.Refresh(changed.CardDataId);
    }
}
