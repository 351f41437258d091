/*
 * Runs the scene in which the player picks the cards for a new deck, a main deck or one team's sub
 * deck. Begin loads the deck, notes its starting totals, lists the candidates and selects the
 * stored cards. From then on taps, resets and recommendations all end in Select, which replaces
 * selectCardModelList and brings the list, the save button and the totals into line with it. Code
 * that changes the choice should go through Select, or those views will disagree with what gets
 * saved.
 */
using System.Collections;
using Duzoru.Config.Deck;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Net.Http.Deck;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.Controller.Deck;

/// <summary>The player picks the cards of a new deck, a main deck or a sub deck. Nothing changes before she saves.</summary>
public sealed partial class DeckCardSelectController : DeckSceneController, ICardViewClickEventHandler, IDeckCardResetEventHandler,
    IDeckRecommendShowPopupEventHandler, IDeckRecommendEventHandler
{
    /// <param name="index">The deck's number in the list, from 1.</param>
    /// <param name="deckDataId">0 for a new deck.</param>
    public sealed record InitialData(
        int index, int deckDataId, int deckCount, DeckType deckType = DeckType.MainDeck, QiraTeam qiraTeam = QiraTeam.TeamRowan)
        : BaseInitialData;

    static readonly PlainPopup Recommendations = new(nameof(DeckRecommendPopup));

    /// <summary>In the order of <see cref="DeckRecommendType"/>.</summary>
    static readonly string[] recommendLabels =
        ["戦闘力おすすめ", "火属性おすすめ", "水属性おすすめ", "風属性おすすめ", "攻撃役おすすめ", "回復力おすすめ", "支援力おすすめ"];

    /// <summary>
    /// Has no attribute, role or team, unlike the filters for a main deck. The candidates of a sub
    /// deck are already limited to one team.
    /// </summary>
    static readonly CardRefineType[] subDeckRefineTypes = [CardRefineType.Rarity, CardRefineType.FavoriteMember, CardRefineType.Consonant];
    static readonly CardRefineType[] refineTypes =
        [CardRefineType.Attribute, CardRefineType.Role, .. subDeckRefineTypes, CardRefineType.Team];

    [Authored] Text titleText = null!;
    [Authored] Button deckSetButton = null!;

    /// <summary>
    /// These defaults mean a new deck, since deckDataId is 0.
    /// </summary>
    InitialData initial = new(0, 0, 0);
    /// <summary>
    /// Null until Begin has loaded without failure.
    /// </summary>
    DeckLoad loaded = null!;

    /// <summary>All the player's cards that aren't materials.</summary>
    List<CardModel> cardModelList = [];

    /// <summary>In the order in which they will stand in the deck.</summary>
    List<CardModel> selectCardModelList = [];

    CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    CardDetailExtension Details => Get<CardDetailExtension>()!;
    bool isCreateMode => initial.deckDataId == 0;
    /// <summary>
    /// A new deck counts as a main deck whatever deckType says.
    /// </summary>
    bool isMainDeck => isCreateMode || initial.deckType == DeckType.MainDeck;
    /// <summary>
    /// Builds a new list on each read, in the order of the choice, which is the order sent to the
    /// server.
    /// </summary>
    List<int> selectedCardDataIdList => selectCardModelList.ConvertAll(static card => card.CardDataId);
    CardListControllerExtension List => Get<CardListControllerExtension>()!;

    public override void Initialize(BaseInitialData data) => initial = data as InitialData ?? initial;

    /// <summary>
    /// A tap on a chosen card takes it out without any check; a tap on another card adds it at the
    /// end unless ReasonAgainst objects.
    /// </summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // A card that isn't among the candidates, such as a material, is ignored.
        if (cardModelList.Find(card => card.CardDataId == cardDataId) is not { } tapped) return;
        if (selectCardModelList.Contains(tapped)) Select(selectCardModelList.Where(card => card != tapped));
        else if (ReasonAgainst(tapped) is { } reason) Say(reason);
        else Select([.. selectCardModelList, tapped]);
    }

    public void OnReset() => Select([]);

    /// <summary>
    /// For a main deck the player first chooses a kind of recommendation in a popup. A sub deck has
    /// no such choice, so the server is asked at once for the team.
    /// </summary>
    public void OnShowDeckRecommendShowPopup()
    {
        if (isMainDeck) Open(Recommendations);
        else DeckApi.GetRecommendSubDeck(initial.deckDataId, (int)initial.qiraTeam, answer => Take(answer?.cardDataIds), OnShowErrorPopup);
    }

    public void OnRecommend(DeckRecommendType recommendType, DeckRecommendPopup deckRecommendPopup) =>
        DeckApi.GetRecommendDeckData((int)recommendType, answer =>
        {
            Take(answer?.cardDataIds);
            // The result is told after the popup has gone, with the label of the chosen kind in
            // front of the server's message. A null message adds nothing.
            OnHidePopup(deckRecommendPopup, () => Say(recommendLabels[(int)recommendType] + answer?.message));
        }, OnShowErrorPopup);

    protected override IEnumerator Begin()
    {
        var load = new DeckLoad(this, GiveUp);
        yield return load.All(initial.deckDataId);
        // loaded stays unset, so nothing below may run after a failed load. The loader was given
        // GiveUp for that case.
        if (load.HasFailed) yield break;
        loaded = load;
        // Later lookups search this list, so it must be filled before the slots are turned into
        // cards.
        cardModelList = CardListControllerExtension.RefineDeckCard(load.Cards);
        subDeckTeamIdDic = load.Slots.SubDecks(cardModelList);
        titleText.Content = isMainDeck ? DeckConfig.NormalDeckText : DeckConfig.SubDeckText;
        BeginStatus();
        ShowCandidates();
        // Shows the stored deck as the first choice. It comes after ShowCandidates, which gives
        // the list its cards, and after BeginStatus, whose starting totals the calculation inside
        // would overwrite.
        Select(Stored());
        StartTransitionInAnimation();
    }

    /// <summary>
    /// A main deck offers the whole candidate list and tells it which cards are in sub decks. A sub
    /// deck offers the team's cards that no other part of this deck holds.
    /// </summary>
    void ShowCandidates()
    {
        var setting = isMainDeck
            ? Arrange.Open(CardListSettingMstId.Deck, refineTypes)
            : Arrange.Open(CardListSettingMstId.SubDeck, subDeckRefineTypes);
        Arrange.DeckType = isMainDeck ? DeckType.MainDeck : DeckType.SubDeck;
        // Counts materials too, as the player's maximum is for cards owned, not for those on
        // offer.
        Arrange.SetCardCount(loaded.Cards.Count, loaded.User.MaxCard);
        if (isMainDeck)
        {
            List.SetSubDeckCardDataId([.. loaded.Slots.Where(static slot => slot.IsSubDeck).Select(static slot => slot.CardDataId)]);
            List.SetCardList(cardModelList, setting, userModel: loaded.User);
            return;
        }
        // The team's own stored cards are taken out of this set so that they stay on offer. If the
        // main deck has A, another team B and this team C, the set is A and B, and C can still be
        // dropped and picked again.
        var elsewhere = loaded.Slots.CardsIn(cardModelList).Except(Stored()).ToHashSet();
        List.SetIsSubDeckSelectList();
        List.SetCardList(cardModelList.FindAll(card => card.IsTeam((int)initial.qiraTeam) && !elsewhere.Contains(card)), setting,
            userModel: loaded.User);
    }

    /// <summary>The cards that this part of the deck had when the scene began.</summary>
    List<CardModel> Stored() => isMainDeck ? loaded.Slots.MainDeck(cardModelList) : loaded.Slots.SubDecks(cardModelList)[initial.qiraTeam];

    /// <summary>Adding to the main deck doesn't look at the sub decks: the server makes room there when the player saves.</summary>
    string? ReasonAgainst(CardModel card)
    {
        // The limit is the player's own; the ceiling just decides which text explains a full deck.
        var (limit, ceiling) = isMainDeck
            ? (loaded.User.MaxDeckCardNum, DeckConfig.MaxDeckCardCount)
            : (loaded.User.MaxTeamSubDeckCardNum, DeckConfig.MaxSubDeckCardCount);
        // With a limit of 12 under a ceiling of 20, the 13th card is refused with the text about
        // the level, naming 13. At a limit of 20 the other text names 21.
        if (selectCardModelList.Count >= limit)
            return Fill(limit < ceiling ? DeckConfig.ErrorEditCardNumMessage2 : DeckConfig.ErrorEditCardNumMessage1, limit + 1);
        // The cost may reach the limit exactly: with 90 chosen and a limit of 100, a card of 10
        // fits and one of 11 doesn't.
        if (selectCardModelList.Sum(static chosen => chosen.DeckCost) + card.DeckCost > loaded.User.DeckCost)
            return DeckConfig.ErrorEditDeckCostMessage;
        if (selectCardModelList.Exists(IsCopy)) return DeckConfig.ErrorEditSameCardMessage;
        // For a sub deck the stored main deck counts as well, so the same card can't be in both.
        return !isMainDeck && loaded.Slots.MainDeck(cardModelList).Exists(IsCopy) ? DeckConfig.ErrorEditSameMainDeckCardMessage : null;

        // Compares the unique id, so two cards the player owns separately can still be copies of
        // each other.
        bool IsCopy(CardModel other) => other.CardUniqueId == card.CardUniqueId;
    }

    /// <summary>
    /// Replaces the whole choice and keeps the server's order. Ids without a candidate are left
    /// out, and a null list empties the choice.
    /// </summary>
    void Take(int[]? recommended) =>
        Select((recommended ?? []).Select(id => cardModelList.Find(card => card.CardDataId == id)).OfType<CardModel>());

    void Select(IEnumerable<CardModel> cards)
    {
        // The argument may be a query over the current list, so it is read to the end into a new
        // list before the field changes.
        selectCardModelList = [.. cards];
        List.SetCountValueView(selectedCardDataIdList);
        // a sub deck may be empty
        deckSetButton.Interactable = !isMainDeck || selectCardModelList.Count > 0;
        if (isMainDeck) CalcDeckStatus();
        else CalcSubDeckStatus();
    }
}
