/*
 * Prepares and opens the confirmation before a quest and handles the popups around it. LoadDecks
 * has to finish first: it collects the decks, the job bonus and, for each deck, how many cards
 * show one of the player's favourites. Confirm then puts these into a copy of the stage's
 * information and opens the popup. The detail popups work from the same loaded decks, and the
 * opening and hiding of popups goes through the BaseController on the same node. OfferDrink and
 * OnItemButtonUse are a separate path for restoring stamina.
 */
using System.Collections;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Http.User;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.Item;
using Duzoru.View.QuestMenu;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.Controller.QuestMenu;

/// <summary>
/// Beside the controllers of the stage list and the room list: the confirmation before a quest with the player's decks, the
/// popups that open from it, and the drink for who lacks the stamina.
/// </summary>
public sealed class QuestStartExtension : Component, IDeckTopItemEventHandler, IDeckStatusViewEventHandler,
    IDeckCardInfoTypeChangeEventHandler, ICardInfoTypeEventHandler, IStampDetailOpenEventHandler, IItemListEventHandler
{
    static readonly Popup<QuestMenuStartConfirmPopupData> ConfirmPopup = new("QuestStartConfirmPopup");
    static readonly Popup<QuestStampDetailPopupData> StampPopup = new(nameof(QuestStampDetailPopup));
    static readonly Popup<DeckDetailPopupData> DeckPopup = new("DeckDetailPopup");
    static readonly Popup<DeckStatusPopupView.InitData> StatusPopup = new(nameof(DeckStatusPopupView));
    static readonly Popup<CardInfoTypePopupParts.InitData> InfoTypePopup = new(nameof(CardInfoTypePopupParts));
    static readonly Popup<ItemConfirmPopupView.ItemConfirmPopupData> DrinkPopup = new("ItemConfirmPopup");

    List<DeckModel> deckModelList = [];
    JobBonusModel? jobBonusModel;
    /// <summary>
    /// One number for each deck, in the order of deckModelList. Null means that no loading has
    /// finished yet, which is what HasDecks reads.
    /// </summary>
    int[]? favoriteQiraMemberCounts;
    /// <summary>
    /// The popup that last asked for the choice of card information; OnClickCardInfoType sets the
    /// choice on it.
    /// </summary>
    DeckDetailPopupView? deckDetailPopupView;

    public bool HasDecks => favoriteQiraMemberCounts != null;

    /// <summary>
    /// Must find a BaseController beside this component, since every popup, error and change of
    /// scene here relies on it.
    /// </summary>
    BaseController Controller => Get<BaseController>()!;

    /// <summary>Stops at the first failure; <see cref="HasDecks"/> tells how it went.</summary>
    public IEnumerator LoadDecks(Action<IEnumerable<NubboResError>> onError)
    {
        // Stays null when the cards can't be had, which keeps the last step from running.
        List<CardModel>? cards = null;
        yield return DeckModelRepository.Instance.GetDeckModelList(decks => deckModelList = decks, onError);
        // An empty list ends the loading here, whether the request failed or there are no decks;
        // HasDecks is then not set.
        if (deckModelList.Count > 0)
            yield return JobBonusModelRepository.Instance.GetJobBonusModel(bonus => jobBonusModel = bonus, onError);
        if (jobBonusModel != null) yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(all => cards = all, onError, true);
        if (cards != null) yield return GetIsLovePoints(cards, onError);
    }

    IEnumerator GetIsLovePoints(List<CardModel> cards, Action<IEnumerable<NubboResError>> onError)
    {
        // Collected apart from the field, so a run that breaks off midway never leaves a partial
        // list there.
        List<int> counts = [];

        foreach (var (done, deck) in deckModelList.Index())
        {
            yield return DeckDetailModelRepository.Instance.GetDeckDetailModelList(deck.DeckDataId,
                slots => counts.Add(GetFavoriteQiraMemberCount(GetDeckCardModelList(slots, cards))), onError);
            // A successful answer adds one number. Before the deck at index 2 there are two; if
            // there are still two afterwards, its request failed and the remaining decks aren't
            // asked for.
            if (counts.Count == done) yield break;
        }
        favoriteQiraMemberCounts = [.. counts];
    }

    public void Confirm(StageSelectButtonInfo stage, Action? shown)
    {
        var data = new QuestMenuStartConfirmPopupData();
        // The copy leaves the caller's stage information as it was. The user is read at each call,
        // so the popup gets the player's present state and not that of the time when the decks
        // were loaded.
        data.SetData(stage with
        {
            userModel = UserModelRepository.Instance.GetOwn(),
            deckModelList = deckModelList,
            jobBonusModel = jobBonusModel
        });
        // Without finished loading the popup gets an empty array, not null; callers can check
        // HasDecks beforehand.
        data.SetFavoriteQiraMemberCounts(favoriteQiraMemberCounts ?? []);
        Controller.Open(ConfirmPopup, data, shown);
    }

    /// <summary>
    /// The popup opens only when the answer is there. The stage's name comes from the tapped stage,
    /// the clear count and the rewards from the answer, and a missing list of rewards becomes an
    /// empty one.
    /// </summary>
    public void OpenStampDetailPopup(StageSelectButtonInfo stageSelectInfo) =>
        QuestOutBattleApi.GetStageReward(stageSelectInfo.stageMstData.QuestStageMstId, answer => Controller.Open(StampPopup,
            new(answer.clearCount, stageSelectInfo.stageMstData.Name, answer.stampRewardList ?? [])), Controller.OnShowErrorPopup);

    public void OnClickDeckTopItemButton(int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList) =>
        Controller.Open(DeckPopup, new(index, deckDataId, isViewBonusIcon, questEventCardSeriesBonusMstIdList));

    /// <summary>
    /// The number must belong to a loaded deck: First throws if none matches.
    /// </summary>
    public void OnDeckStatusView(int deckDataId) => Controller.Open(StatusPopup,
        new(deckModelList.First(deck => deck.DeckDataId == deckDataId), jobBonusModel));

    /// <summary>
    /// Remembers the popup and takes its initial data in one expression, so the choice made
    /// afterwards goes back to the popup that asked.
    /// </summary>
    public void ShowCardInfoTypePopup(DeckDetailPopupView popupView) =>
        Controller.Open(InfoTypePopup, (deckDetailPopupView = popupView).CreateCardInfoTypePopupInitData());

    /// <summary>
    /// The choice is applied once the selection popup is hidden. If no deck popup has been
    /// remembered, hiding it is all that happens.
    /// </summary>
    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView) =>
        Controller.OnHidePopup(popupView, () => deckDetailPopupView?.SetCardInfoType(cardInfoType));

    /// <summary>The smallest that she has, or else the shop.</summary>
    public void OfferDrink() => Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(_ =>
    {
        // The downloaded list itself is ignored: the callback only marks that the repository is
        // filled and can be asked for stamina items. Kinds of which none are left are dropped
        // before the comparison.
        var held = ItemModelRepository.Instance.GetStaminaRecoveryItemMstModelList().Where(static item => item.Count > 0);
        // With 0 of effect 20, 2 of effect 50 and 1 of effect 100, the one of 50 is offered. With
        // nothing held MinBy gives null, which leads to the question about the shop.
        if (held.MinBy(static item => item.EffectValue) is { } drink)
            Run(ItemAssetLoader.Instance.LoadItemSSprite(drink, icon =>
                Controller.Open(DrinkPopup, new(drink.ItemMst, drink.Count, icon))));
        else
            Controller.OnShowConfirmPopup("体力回復アイテムがありません\nショップへ移動しますか？",
                () => Controller.OnTransitionSceneStart(SceneType.ShopTop), null, null);
    }, Controller.OnShowErrorPopup));

    /// <summary>The quest isn't started for her afterwards: she decides anew.</summary>
    public void OnItemButtonUse(int itemMstId, PopupView confirmPopupView) => Controller.OnHidePopup(confirmPopupView, () =>
        ItemApi.UseItemData(itemMstId, 1, _ =>
        {
            // The header is refreshed only after the user data has been fetched again, since it
            // would otherwise still show the old stamina. The message below doesn't wait for that.
            UserApi.GetUserData(_ => Run(Controller.AsyncUpdateHeader()), Controller.OnShowErrorPopup);
            Controller.OnShowOkPopup($"{new Reward(ObjectType.Item, itemMstId).Name}を使用して体力を回復しました", null, null);
        }, Controller.OnShowErrorPopup));

    // only the list of items has such buttons
    public void OnItemButtonConfirm(int itemMstId, int itemCount, Image itemIconImage) { }
    public void OnItemTransitionButton(int itemMstId) { }

    /// <summary>
    /// Keeps the cards whose number appears in a slot, each once: slots 7, 0 and 9 with cards 7, 8
    /// and 9 give 7 and 9. A slot whose number matches no card adds nothing.
    /// </summary>
    static IEnumerable<CardModel> GetDeckCardModelList(List<DeckDetailModel> slots, List<CardModel> cards) =>
        cards.IntersectBy(slots.Select(static slot => slot.CardDataId), static card => card.CardDataId);

    static int GetFavoriteQiraMemberCount(IEnumerable<CardModel> cards)
    {
        // Without a user the count is 0 but still a result, so GetIsLovePoints goes on to the next
        // deck.
        if (UserModelRepository.Instance.GetOwn() is not { } user) return 0;
        int[] favorites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        // Counts cards, not members: with favourites 1, 2 and 3, a deck of members 1, 1 and 5
        // gives 2. A member chosen as favourite twice doesn't make a card count double.
        return cards.Count(card => favorites.Contains(card.QiraMemberMstId));
    }
}
