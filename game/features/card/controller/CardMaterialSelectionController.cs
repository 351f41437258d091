using System.Collections;
using Duzoru.Config;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>All the player's cards, to look at and to choose some of: for selling, or as material for another card.</summary>
public sealed partial class CardMaterialSelectionController
    : BaseController, ICardViewClickEventHandler, ICardMergeSelectCompleteEventHandler, ICardMaterialResetEventHandler, ICardSellEventHandler
{
    public enum PageType { Sale = 0, Merge = 1, LimitBreak = 2 }

    /// <param name="cardDataIdList">What is chosen already. The scene changes this very list, so that whoever comes back finds the choice.</param>
    /// <param name="baseCardDataId">The card that the materials are for.</param>
    public sealed record InitialData(PageType pageType, List<int> cardDataIdList, int baseCardDataId) : BaseInitialData;

    /// <summary>What is different from one purpose to the next.</summary>
    sealed record Page(string Title, CardListSettingMstId Setting, bool HasRecommend, CardRefineType[] RefineTypes);

    const int MaxSelectCount = 20;

    static readonly CardRefineType[] refineTypes =
    [
        CardRefineType.Attribute, CardRefineType.Role, CardRefineType.Rarity, CardRefineType.FavoriteMember, CardRefineType.CardType, CardRefineType.Voice, CardRefineType.Team,
    ];

    static readonly Dictionary<PageType, Page> pages = new()
    {
        [PageType.Sale] = new("一覧・売却", CardListSettingMstId.Sale, HasRecommend: true, refineTypes),
        [PageType.Merge] = new("強化素材選択", CardListSettingMstId.CardMergeMaterial, HasRecommend: true, refineTypes),
        [PageType.LimitBreak] = new("限界突破素材選択", CardListSettingMstId.LimitBreakMaterial, HasRecommend: false, []),
    };

    [Authored] Text titleText = null!;
    [Authored] MaterialSelectionFooterParts materialSelectionFooterParts = null!;

    InitialData initial = new(PageType.Sale, [], 0);
    CardListControllerExtension list = null!;
    List<CardModel> cardModelList = [];
    CardModel? baseCardModel;
    UserModel? userModel;
    int maxCardCount = MaxSelectCount;

    Page Current => pages[initial.pageType];
    List<int> Chosen => initial.cardDataIdList;
    IEnumerable<CardModel> ChosenCards => Chosen.Select(id => cardModelList.Find(card => card.CardDataId == id)).OfType<CardModel>();

    public override void Initialize(BaseInitialData data) => initial = data as InitialData ?? initial;

    /// <summary>A card in use opens its details instead: there it can be released.</summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        if (cardModelList.Find(card => card.CardDataId == cardDataId) is not { IsLocked: false }) list.OnPressCard(cardMstId, cardDataId, view);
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
        if (initial.pageType == PageType.Sale) ConfirmSale();
        else OnTransitionSceneStart<BaseController>(
            (initial.pageType == PageType.Merge ? SceneType.CardMerge : SceneType.LimitBreak).ToString(), new CardGrowthInitialData(Chosen, isFromCardMenu: false), null, TransitionTime);
    }

    public override void OnPressAndroidBackKey()
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else OnTransitionSceneBackStart();
    }

    public override void OnTransitionSceneBackStart()
    {
        if (initial.pageType == PageType.Sale) OnTransitionSceneStart(SceneType.CardMenu);
        else base.OnTransitionSceneBackStart();
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        titleText.Content = Current.Title;
        var isLoaded = false;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => userModel = found, OnLoadFailed);
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, OnLoadFailed);
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => (cardModelList, isLoaded) = (found, true), OnLoadFailed, isBlock: true);
        if (userModel == null || !isLoaded) yield break;

        var count = cardModelList.Count;
        if (!FindCandidates())
        {
            OnTransitionSceneStart(SceneType.CardMenu);
            yield break;
        }
        ShowList(count, userModel);
        if (initial.pageType != PageType.Sale) yield break;
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.CardSell, static () => { });
        if (queueDatas.SkipLast(1).LastOrDefault()?.scene == nameof(SceneType.CardMenu))
            Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.CardSaleTransition);
    }

    /// <returns>Whether there is a card to use them for, and something left to do for it.</returns>
    bool FindCandidates()
    {
        if (initial.pageType == PageType.Sale) return true;
        baseCardModel = cardModelList.Find(card => card.CardDataId == initial.baseCardDataId);
        if (baseCardModel == null) return false;
        if (initial.pageType == PageType.Merge)
        {
            cardModelList = CardLineup.RefineMergeMaterialCard(cardModelList, baseCardModel.CardDataId);
            return true;
        }
        cardModelList = CardLineup.RefineLimitBreakMaterialCard(cardModelList, baseCardModel);
        maxCardCount = CardModel.LimitBreakMaxCount - baseCardModel.LimitBreakCount;
        if (maxCardCount <= 0) Log.Warning("ベースカードが限界突破MAXの為メニュー画面に戻ります");
        return maxCardCount > 0;
    }

    void ShowList(int count, UserModel user)
    {
        list = Get<CardListControllerExtension>()!;
        list.Open(Current.Setting, Current.RefineTypes);
        list.SetCardCount(count, user.MaxCard);
        list.Refining += OnReset;
        list.Protected += OnProtected;
        // since they were chosen, some may have been used up or protected
        Chosen.RemoveAll(id => cardModelList.Find(card => card.CardDataId == id) is not { IsLocked: false });
        list.SetCardList(cardModelList, user, new() { IsGrayout = true }, Chosen);

        var recommend = Get<CardRecommendExtension>()!;
        recommend.Open(list.Setting, cardModelList, user, initial.pageType == PageType.Sale);
        recommend.Changed += OnReset;
        recommend.Picked += OnPicked;

        materialSelectionFooterParts.Initialize(isGain: initial.pageType == PageType.Sale, Current.HasRecommend);
        UpdateStatusView();
    }

    void OnPicked(List<int> picked)
    {
        Chosen.Clear();
        Chosen.AddRange(picked);
        list.SortingCardList(Chosen);
        UpdateStatusView();
    }

    /// <summary>What is protected is out of the choice.</summary>
    void OnProtected(CardModel card)
    {
        if (card.IsProtect && Chosen.Remove(card.CardDataId)) UpdateStatusView();
    }

    void UpdateStatusView()
    {
        list.SetCountValueView(Chosen);
        materialSelectionFooterParts.SetView(Chosen.Count, maxCardCount, GetRequiredMoney(), GetMedalValue());
    }

    int GetMedalValue() => ChosenCards.Sum(static card => card.MedalCount);

    int GetRequiredMoney() => initial.pageType switch
    {
        PageType.Sale => ChosenCards.Sum(static card => card.DefaultSellPrice),
        PageType.Merge => baseCardModel!.BaseMergeCost * Chosen.Count,
        _ => ChosenCards.Sum(static card => card.BaseLimitBreakCost),
    };

    void OnLoadFailed(IEnumerable<NubboResError> errors) => OnShowErrorPopup(errors, () => OnTransitionSceneStart(SceneType.CardMenu), null);
}
