/*
 * Lists the cards that can be the base for merging, limit break or evolution, and leads on to the
 * scene for it. Initialize picks the kind; pages holds the title, scene and rules of each, and the
 * rest reads them through Current. Begin then loads the user and the cards and fills the list. A
 * tap stores the chosen id in Kvs and starts the next scene. Going back may skip to the card menu.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.ControllerExtension.Card;
using Duzoru.Data.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.MiniTutorialManager;

namespace Duzoru.Controller.Common;

/// <summary>Asks which card shall grow.</summary>
public sealed class CardBaseSelectionController : BaseController, ICardViewClickEventHandler
{
    public enum PageType { Merge = 0, LimitBreak = 1, Evolution = 2 }

    /// <summary>
    /// The first two flags change where the way back leads; isFromCardMenu only decides whether a
    /// greeting is heard.
    /// </summary>
    public sealed record InitialData(PageType pageType, bool isAfterEvolution, bool isAfterLimitBreak, bool isFromCardMenu)
        : BaseInitialData;

    /// <summary>What is different from one way of growing to the next.</summary>
    sealed record Page(
        string Title, CardListSettingMstId Setting, SceneType Scene, int Voice, MiniTutorialType Explanation,
        Func<int, StoredValueBase> Choice, Func<IReadOnlyCollection<CardModel>, List<CardModel>> Candidates);

    static readonly CardRefineType[] refineTypes =
    [
        CardRefineType.Attribute, CardRefineType.Role, CardRefineType.Rarity,
        CardRefineType.FavoriteMember, CardRefineType.Consonant, CardRefineType.Team,
    ];

    /// <summary>
    /// Needs an entry for each PageType. Initialize passes over a type without one, so the lookup
    /// in Current finds its page.
    /// </summary>
    static readonly Dictionary<PageType, Page> pages = new()
    {
        [PageType.Merge] = new("強化ベース選択", CardListSettingMstId.CardMergeBase, SceneType.CardMerge,
            CommonVoiceConfig.CardMergeTransition, MiniTutorialType.CardMerge,
            static id => new CardMergeBaseValue { cardDataId = id }, CardListControllerExtension.RefineMergeBaseCard),
        [PageType.LimitBreak] = new("限界突破ベース選択", CardListSettingMstId.LimitBreakBase, SceneType.LimitBreak,
            CommonVoiceConfig.LimitBreakTransition, MiniTutorialType.CardLimitBreak,
            static id => new CardLimitBreakBaseValue { cardDataId = id }, CardListControllerExtension.RefineLimitBreakBaseCard),
        [PageType.Evolution] = new("進化ベース選択", CardListSettingMstId.EvolutionBase, SceneType.Evolution,
            CommonVoiceConfig.EvolutionTransition, MiniTutorialType.CardEvolution,
            static id => new CardEvolutionBaseValue { cardDataId = id }, CardListControllerExtension.RefineEvolutionBaseCard),
    };

    [Authored] Text titleText = null!;

    /// <summary>
    /// Stays in use when Initialize gets other data or none: merging, with all flags off.
    /// </summary>
    InitialData initial = new(PageType.Merge, false, false, false);

    CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    Page Current => pages[initial.pageType];

    public override void Initialize(BaseInitialData data) =>
        initial = data is InitialData given && pages.ContainsKey(given.pageType) ? given : initial;

    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // 0 stands for no stored card, so nothing is kept and no scene is started.
        if (cardDataId == 0)
        {
            Log.Error("カードidが存在いない");
            return;
        }
        // Stored under the value type of its kind, and before the scene starts, so that it is
        // there to be read. IsMergeOver reads the merge choice as well.
        Kvs.Instance.SetData(Current.Choice(cardDataId));
        OnTransitionSceneStart(Current.Scene);
    }

    public void ShowMiniTutorial() => MiniTutorialManager.Instance?.ShowMiniTutorialPopup(Current.Explanation, static () => { });

    /// <summary>The chosen card is fully grown: the merge screen would only say so, and lead back here.</summary>
    bool IsMergeOver => initial.pageType == PageType.Merge && Kvs.Instance.GetDataSync<CardMergeBaseValue>() is { } chosen
        && CardModelRepository.Instance.GetByCardDataId(chosen.cardDataId)?.IsMaxStatus() == true;

    /// <summary>After a card has grown, the way back leads to the menu, not to the screen where it grew.</summary>
    public override void OnTransitionSceneBackStart()
    {
        // IsMergeOver comes last, so the store is asked only if neither flag has decided. A card
        // that is no longer found counts as not fully grown.
        if (initial.isAfterEvolution || initial.isAfterLimitBreak || IsMergeOver) OnTransitionSceneStart(SceneType.CardMenu);
        else base.OnTransitionSceneBackStart();
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        CardSounds.StopGauge();
        titleText.Content = Current.Title;
        UserModel? user = null;
        List<CardModel>? cards = null;
        // Each of the two loads fills a local; if either is still null afterwards, the check below
        // ends the routine before the list is touched.
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, GiveUp, isBlock: true);
        // Fetched for evolution only, and before the list is filled. The result is not used here,
        // so there is no callback.
        if (initial.pageType == PageType.Evolution) yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, GiveUp);
        if (user == null || cards == null) yield break;

        var list = Get<CardListControllerExtension>()!;
        if (initial.pageType == PageType.Evolution)
        {
            Arrange.CardRefinePopupType = CardRefinePopupType.BaseEvolution;
            list.SetEvolutionBadge();
        }
        // Merging can also be filtered by voice: seven types, against six for the other two.
        var offered = initial.pageType == PageType.Merge ? [.. refineTypes, CardRefineType.Voice] : refineTypes;
        var setting = Arrange.Open(Current.Setting, offered);
        // Counts all the user's cards against her limit, not only the candidates: 120 owned with
        // 30 on offer still shows 120.
        Arrange.SetCardCount(cards.Count, user.MaxCard);
        list.SetCardList(Current.Candidates(cards), setting, userModel: user);
        ShowMiniTutorial();
        if (initial.isFromCardMenu) Greet(user.FavoriteQiraMember1, Current.Voice);
    }

}
