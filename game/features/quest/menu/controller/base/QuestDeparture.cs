/*
 * Leads from a chosen stage to its confirmation, on behalf of the scene passed in, which opens the
 * popups and runs the coroutines. LoadDecks comes first: it fills the decks, the job bonus and the
 * favorite counts, which Confirm adds to the stage and ShowDeckStatus draws on. The counts are
 * written last, so they show that a load went through. The drink is a path of its own: Answers
 * recognises the lack of stamina, OfferDrink picks an item, and Drink uses it once the question is
 * closed.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Http.User;
using Duzoru.Util;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Duzoru.View.Item;
using Duzoru.View.QuestMenu;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.Controller.QuestMenu;

/// <summary>
/// Setting off, from the stage list or the room list: the confirmation with the player's decks, the popups that open from it,
/// and the drink for who lacks the stamina.
/// </summary>
public sealed class QuestDeparture(BaseController scene)
{
    const string NoDrinkMessage = "体力回復アイテムがありません\nショップへ移動しますか？";

    static readonly Popup<QuestMenuStartConfirmPopupData> ConfirmPopup = new("QuestStartConfirmPopup");
    static readonly Popup<QuestStampDetailPopupData> StampPopup = new(nameof(QuestStampDetailPopup));
    static readonly Popup<DeckDetailPopupData> DeckPopup = new("DeckDetailPopup");
    static readonly Popup<DeckStatusPopupView.InitData> StatusPopup = new(nameof(DeckStatusPopupView));
    static readonly Popup<CardInfoTypePopupParts.InitData> InfoTypePopup = new(nameof(CardInfoTypePopupParts));
    static readonly Popup<ItemConfirmPopupView.ItemConfirmPopupData> DrinkPopup = new("ItemConfirmPopup");

    List<DeckModel> deckModelList = [];
    JobBonusModel? jobBonusModel;
    /// <summary>
    /// One number for each deck, in the order of deckModelList, and null until a load has gone
    /// through.
    /// </summary>
    int[]? favoriteQiraMemberCounts;
    DeckDetailPopupView? deckDetailPopupView;

    public bool HasDecks => favoriteQiraMemberCounts != null;

    /// <summary>Tells of the first failure only; <see cref="HasDecks"/> tells how it went.</summary>
    public IEnumerator LoadDecks(Errors onError)
    {
        // Stays null if the cards can't be had, which the check after the three loads relies on.
        List<CardModel>? cards = null;
        var hasFailed = false;
        yield return scene.RunAll(
            DeckModelRepository.Instance.GetDeckModelList(decks => deckModelList = decks, Fail),
            JobBonusModelRepository.Instance.GetJobBonusModel(bonus => jobBonusModel = bonus, Fail),
            CardModelRepository.Instance.GetAllFromCacheOrDownload(all => cards = all, Fail, isBlock: true));
        // An empty deck list, a missing bonus or missing cards end the load here, and the counts
        // stay as they were.
        if (deckModelList.Count > 0 && jobBonusModel != null && cards != null) yield return GetIsLovePoints(cards, onError);

        void Fail(IEnumerable<NubboResError> errors)
        {
            if (!hasFailed) onError(errors);
            hasFailed = true;
        }
    }

    /// <summary>
    /// Asks for the decks one after another, not together, so that the count at an index belongs to
    /// the deck at the same index.
    /// </summary>
    IEnumerator GetIsLovePoints(List<CardModel> cards, Errors onError)
    {
        List<int> counts = [];

        foreach (var (done, deck) in deckModelList.Index())
        {
            yield return DeckDetailModelRepository.Instance.GetDeckDetailModelList(deck.DeckDataId,
                slots => counts.Add(GetFavoriteQiraMemberCount(GetDeckCardModelList(slots, cards))), onError);
            // A success adds one count, a failure none. At index 2 there are two counts before the
            // request: three afterwards means go on, still two means that it failed, and the
            // unfinished list is dropped.
            if (counts.Count == done) yield break;
        }
        favoriteQiraMemberCounts = [.. counts];
    }

    public void Confirm(StageSelectButtonInfo stage, Action? shown)
    {
        var data = new QuestMenuStartConfirmPopupData();
        // The stage is copied with the player's data filled in, so the record that the caller
        // holds keeps its own values.
        data.SetData(stage with
        {
            userModel = UserModelRepository.Instance.GetOwn(),
            deckModelList = deckModelList,
            jobBonusModel = jobBonusModel,
        });
        // Before a complete load the popup gets an empty list instead of null.
        data.SetFavoriteQiraMemberCounts(favoriteQiraMemberCounts ?? []);
        scene.Open(ConfirmPopup, data, shown);
    }

    public void ShowSheet(QuestStageMstModel stage) => QuestOutBattleApi.GetStageReward(stage.QuestStageMstId,
        answer => scene.Open(StampPopup, new(answer.clearCount, stage.Name, answer.stampRewardList ?? [])), scene.OnShowErrorPopup);

    public void ShowDeck(DeckDetailPopupData deck) => scene.Open(DeckPopup, deck);

    /// <summary>
    /// The id must belong to a loaded deck, since First throws when none matches.
    /// </summary>
    public void ShowDeckStatus(int deckDataId) =>
        scene.Open(StatusPopup, new(deckModelList.First(deck => deck.DeckDataId == deckDataId), jobBonusModel));

    public void AskCardInfoType(DeckDetailPopupView details)
    {
        // Kept because the later answer brings only the type and the question popup, not the
        // details that it is meant for.
        deckDetailPopupView = details;
        scene.Open(InfoTypePopup, details.CreateCardInfoTypePopupInitData());
    }

    public void SetCardInfoType(CardInfoType type, PopupView question) =>
        scene.OnHidePopup(question, () => deckDetailPopupView?.SetCardInfoType(type));

    /// <summary>Whether the player lacked stamina, and is offered a drink.</summary>
    public bool Answers(IEnumerable<NubboResError>? errors)
    {
        // Only the first error counts. A null or empty list has no code and gives false.
        var isThirsty = errors?.FirstOrDefault()?.code == NetErrorCode.QUEST_NOT_POSSESS_STAMINA;
        // The offer runs on by itself, so the caller has its answer before the items are loaded.
        if (isThirsty) scene.StartCoroutineFromController(OfferDrink());
        return isThirsty;
    }

    /// <summary>The smallest that the player has, or else the shop.</summary>
    IEnumerator OfferDrink()
    {
        var (items, isKnown) = (ItemModelRepository.Instance, false);
        // The callback only notes that the load succeeded; the items are then read from the
        // repository itself. After a failure the error has been shown and nothing is offered.
        yield return items.GetAllFromCacheOrDownload(_ => isKnown = true, scene.OnShowErrorPopup);
        if (!isKnown) yield break;

        var held = items.GetStaminaRecoveryItemMstModelList().Where(static item => item.Count > 0);
        // Of held items worth 10 and 50, the one worth 10 is offered. Items with a count of 0 are
        // already sifted out, and if none is left the pattern finds no drink and the shop is
        // proposed.
        if (held.MinBy(static item => item.EffectValue) is not { } drink)
        {
            scene.OnShowConfirmPopup(NoDrinkMessage, () => scene.OnTransitionSceneStart(SceneType.ShopTop), null, null);
            yield break;
        }
        yield return scene.Await(show => ItemAssetLoader.Instance.LoadItemSSprite(drink, show),
            icon => scene.Open(DrinkPopup, new(drink.ItemMst, drink.Count, icon)));
    }

    /// <summary>The quest isn't started afterwards: the player decides anew.</summary>
    public void Drink(int itemMstId, PopupView question) => scene.OnHidePopup(question, () => ItemApi.UseItemData(itemMstId, 1, _ =>
    {
        // The use changed the stamina on the server, so the player's data is fetched again. The
        // message below doesn't wait for it.
        UserApi.GetUserData(null, scene.OnShowErrorPopup);
        scene.OnShowOkPopup($"{new Reward(ObjectType.Item, itemMstId).Name}を使用して体力を回復しました", null, null);
    }, scene.OnShowErrorPopup));

    /// <summary>
    /// Matches by card id and follows the order of the cards, not of the slots. A slot whose id
    /// fits no card drops out.
    /// </summary>
    static IEnumerable<CardModel> GetDeckCardModelList(List<DeckDetailModel> slots, List<CardModel> cards) =>
        cards.IntersectBy(slots.Select(static slot => slot.CardDataId), static card => card.CardDataId);

    static int GetFavoriteQiraMemberCount(IEnumerable<CardModel> cards)
    {
        if (UserModelRepository.Instance.GetOwn() is not { } user) return 0;
        int[] favorites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        // Counts cards, not members: two cards of one favorite member make 2.
        return cards.Count(card => favorites.Contains(card.QiraMemberMstId));
    }
}
