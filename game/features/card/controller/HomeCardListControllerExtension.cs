using Duzoru.Model.Card;
using Duzoru.Model.User;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>The list from which the cards of the home screen are chosen.</summary>
public interface IHomeCardListView
{
    void Initialize(IReadOnlyList<CardModel> cardModelList, IReadOnlyList<HomeCardModel>? homeCardModelList, int cardDataId);
    void Reload(IReadOnlyList<CardModel>? cardModelList);
    void ChangeView(CardInfoType cardInfoType);
    void SetCountValueView(IReadOnlyList<int> cardDataIdList);
    void SetProtectView(CardModel cardModel);
}

/// <summary>Orders such a list: the cards that are at home, or chosen for it, come first and are never filtered out.</summary>
public sealed partial class HomeCardListControllerExtension : Component
{
    /// <summary>Has an <see cref="IHomeCardListView"/> on it.</summary>
    [Authored] Node homeCardListScrollView = null!;

    IReadOnlyList<int> cardDataIdList = [];

    /// <summary>The card whose place is being changed.</summary>
    int targetCardDataId;

    IHomeCardListView View => homeCardListScrollView.Get<IHomeCardListView>()!;

    public void SetCardList(IReadOnlyList<CardModel> cardModelList, CardListSettingModel setting,
        IReadOnlyList<HomeCardModel>? homeCardModelList, int targetCardDataId)
    {
        this.targetCardDataId = targetCardDataId;
        View.Initialize(cardModelList, homeCardModelList, targetCardDataId);
        View.ChangeView(setting.InfoType);
    }

    /// <summary>For one place: its card first, then the others at home.</summary>
    public void SortingHomeCardList(IReadOnlyList<CardModel> cardModelList, CardListSettingModel setting,
        IEnumerable<HomeCardModel> homeCardModelList, UserModel? userModel)
    {
        int[] pinned = [targetCardDataId, .. homeCardModelList.Select(static card => card.CardDataId)];
        View.Reload(CardLineup.PinnedFirst(cardModelList, pinned, setting, userModel));
    }

    /// <summary>For all places at once: the chosen cards first, in their order.</summary>
    public void SortingHomeCardList(IReadOnlyList<CardModel> cardModelList, CardListSettingModel setting, UserModel? userModel) =>
        View.Reload(CardLineup.PinnedFirst(cardModelList, cardDataIdList, setting, userModel));

    public void SetIndex(IReadOnlyList<int> chosen) => View.SetCountValueView(cardDataIdList = chosen);
    public void SetProtect(CardModel cardModel) => View.SetProtectView(cardModel);
}
