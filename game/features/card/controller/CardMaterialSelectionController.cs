using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>All the player's cards, to look at and to choose some of: for selling, or as material for another card.</summary>
public sealed partial class CardMaterialSelectionController
    : BaseController, ICardViewClickEventHandler, ICardMergeSelectCompleteEventHandler, ICardMaterialResetEventHandler,
        ICardSellEventHandler
{
    public enum PageType { Sale = 0, Merge = 1, LimitBreak = 2, Evolution = 3 }

    /// <param name="cardDataIdList">What is chosen already. The scene changes this very list, for whoever comes back.</param>
    /// <param name="baseCardDataId">The card that the materials are for.</param>
    public sealed record InitialData(PageType pageType, List<int> cardDataIdList, int baseCardDataId) : BaseInitialData;

    /// <summary>What is different from one purpose to the next.</summary>
    sealed record Page(string Title, CardListSettingMstId Setting, int MaxCount, bool HasRecommend, CardRefineType[] RefineTypes);

    public const int MaxMergeCount = 20, MaxSellCount = 20;

    static readonly CardRefineType[] refineTypes =
    [
        CardRefineType.Attribute, CardRefineType.Role, CardRefineType.Rarity, CardRefineType.FavoriteMember,
        CardRefineType.CardType, CardRefineType.Voice, CardRefineType.Team,
    ];

    static readonly Dictionary<PageType, Page> pages = new()
    {
        [PageType.Sale] = new("一覧・売却", CardListSettingMstId.Sale, MaxSellCount, HasRecommend: true, refineTypes),
        [PageType.Merge] = new("強化素材選択", CardListSettingMstId.CardMergeMaterial, MaxMergeCount, HasRecommend: true, refineTypes),
        [PageType.LimitBreak] = new("限界突破素材選択", CardListSettingMstId.LimitBreakMaterial, 0, HasRecommend: false, []),
        // an evolution takes items, no cards: here they can only be looked at
        [PageType.Evolution] = new("", CardListSettingMstId.EvolutionMaterial, 0, HasRecommend: false, refineTypes),
    };

    [Authored] Text titleText = null!;
    [Authored] MaterialSelectionFooterParts materialSelectionFooterParts = null!;

    InitialData initial = new(PageType.Sale, [], 0);
    CardListControllerExtension list = null!;
    List<CardModel> cardModelList = [];
    CardModel? baseCardModel;
    UserModel? userModel;
    int maxCardCount;

    CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    CardDetailExtension Details => Get<CardDetailExtension>()!;
    CardRecommendExtension Recommend => Get<CardRecommendExtension>()!;
    Page Current => pages[initial.pageType];
    List<int> Chosen => initial.cardDataIdList;

    public override void Initialize(BaseInitialData data) => initial = data as InitialData ?? initial;

    /// <summary>A card in use opens its details instead: there it can be released.</summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        if (GetCardModel(cardDataId) is not { IsLocked: false }) Details.OnPressCard(cardMstId, cardDataId, view);
        else if (Chosen.Remove(cardDataId)) UpdateStatusView();
        else if (Chosen.Count < maxCardCount)
        {
            Chosen.Add(cardDataId);
            UpdateStatusView();
        }
    }

    public void OnReset()
    {
        Chosen.Clear();
        UpdateStatusView();
    }

    public void OnComplete()
    {
        switch (initial.pageType)
        {
            case PageType.Sale: ConfirmSale(); break;
            case PageType.Merge: GoTo(SceneType.CardMerge, new CardMergeController.InitialData(Chosen, false)); break;
            case PageType.LimitBreak: GoTo(SceneType.LimitBreak, new LimitBreakController.InitialData(Chosen, false)); break;
            default: Log.Error("不正なページタイプです"); break;
        }
    }

    public void UpdateStatusView()
    {
        list.SetCountValueView(Chosen);
        materialSelectionFooterParts.SetView(Chosen.Count, maxCardCount, GetRequiredMoney(), GetMedalValue());
    }

    /// <summary>What the chosen cards bring in a sale; otherwise what it costs to use them.</summary>
    public int GetRequiredMoney() => initial.pageType switch
    {
        PageType.Sale => GetSelectedCardModelList().Sum(static card => card.DefaultSellPrice),
        PageType.Merge => (baseCardModel?.BaseMergeCost ?? 0) * Chosen.Count,
        PageType.LimitBreak => GetSelectedCardModelList().Sum(static card => card.BaseLimitBreakCost),
        _ => 0,
    };

    public int GetMedalValue() => GetSelectedCardModelList().Sum(static card => card.MedalCount);
    public CardListSettingModel GetCardListSettingModel() => Arrange.Setting;

    public override void OnPressAndroidBackKey() => ClosePopupOr(OnTransitionSceneBackStart);

    public override void OnTransitionSceneBackStart()
    {
        if (initial.pageType == PageType.Sale) OnTransitionSceneStart(SceneType.CardMenu);
        else base.OnTransitionSceneBackStart();
    }

    CardModel? GetCardModel(int cardDataId) => cardModelList.Find(card => card.CardDataId == cardDataId);
    List<CardModel> GetSelectedCardModelList() => [.. Chosen.Select(GetCardModel).OfType<CardModel>()];

    /// <summary>What is protected is out of the choice.</summary>
    void OnProtected(CardModel card)
    {
        if (card.IsProtect && Chosen.Remove(card.CardDataId)) UpdateStatusView();
    }

    void OnPicked(List<int> picked)
    {
        Chosen.Clear();
        Chosen.AddRange(picked);
        list.SortingCardList(GetCardListSettingModel(), userModel, Chosen);
        UpdateStatusView();
    }

    /// <summary>Chosen cards could be hidden now: the choice begins anew.</summary>
    void OnRefined()
    {
        OnReset();
        list.SortingCardList(GetCardListSettingModel(), userModel, null);
    }
}
