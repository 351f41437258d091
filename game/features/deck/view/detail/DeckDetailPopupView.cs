/*
 * Shows one deck read-only in a popup: heading, totals, role and cards. Show fetches the card list
 * setting, opens the popup and, from the callback of the base class, starts Load. Load waits for
 * DeckLoad to gather the deck, user, job bonus, slots and cards, then UpdateView hands them to the
 * parts and builds the grid before SetDeckCard fills it. The setting is kept in a field, because
 * the popup for choosing the card info type reads it and SetCardInfoType writes it back.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using Zephan.Http;

namespace Duzoru.View.Deck;

/// <param name="index">The deck's number in the heading; 0 for the recommended one.</param>
public sealed record DeckDetailPopupData(int index, int deckDataId, bool isViewBonusIcon, List<int>? questEventCardSeriesBonusMstIdList);

/// <summary>Lets the player look into one of her decks before a quest.</summary>
public sealed class DeckDetailPopupView : PopupView, IReads<DeckDetailPopupData>
{
    [Authored] DeckDetailWindowParts deckDetailWindowParts = null!;
    [Authored] DeckStatusParts deckStatusParts = null!;
    [Authored] DeckStatusViewButton deckStatusViewButton = null!;
    [Authored] DeckCardGrid grid = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger deckRoleTypeViewChanger = null!;
    [Authored] Text deckRoleTypeText = null!;

    CardListSettingModel cardListSettingModel = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call here: no popup opens and the action isn't run.
        if (data is not DeckDetailPopupData deck) return;
        // Must be set before the popup opens, since CreateCardInfoTypePopupInitData and
        // SetCardInfoType use it without a null check.
        cardListSettingModel =
            CardListSettingModelRepository.Instance.GetByCardListSettingMstId(CardListSettingMstId.Deck, initRefine: true);
        deckStatusViewButton.SetView(deck.deckDataId);
        base.Show(container, data, () =>
        {
            Run(Load(deck));
            action?.Invoke();
        });
    }

    public void AskCardInfoType() => BaseController.Tell<IDeckCardInfoTypeChangeEventHandler>(scene => scene.ShowCardInfoTypePopup(this));

    public CardInfoTypePopupParts.InitData CreateCardInfoTypePopupInitData() => new(cardListSettingModel.InfoType, DeckType.MainDeck);

    /// <summary>
    /// The choice goes into the repository as well as onto the tiles, which only change their view
    /// and aren't built again.
    /// </summary>
    public void SetCardInfoType(CardInfoType cardInfoType)
    {
        cardListSettingModel.InfoType = cardInfoType;
        CardListSettingModelRepository.Instance.SetCardListSettingModel(cardListSettingModel);
        grid.Tiles.ForEach(tile => tile.ChangeView(cardInfoType));
    }

    IEnumerator Load(DeckDetailPopupData data)
    {
        var load = new DeckLoad(this, GiveUp);
        yield return load.All(data.deckDataId, areCardsDownloaded: true);
        // After a failed load the models may be missing, so the parts are left untouched.
        if (!load.HasFailed) UpdateView(data.index, load);
    }

    void UpdateView(int index, DeckLoad load)
    {
        deckDetailWindowParts.Initialize(index, load.Deck, load.User);
        deckStatusParts.Initialize(load.Deck, load.JobBonus);
        deckRoleTypeViewChanger.Current = load.Deck.RoleType;
        deckRoleTypeText.Content = DeckWords.Role(load.Deck.RoleType, none: "");
        // The tiles must exist before SetDeckCard walks over them. With ten places to a page, a
        // limit of 12 gives (12 / 10 + 1) * 10 = 20 places, unless MaxDeckCardCount is lower.
        grid.Build(DeckCardGrid.PlacesShownFor(load.User.MaxDeckCardNum));
        SetDeckCard(load.Slots.MainDeck(load.Cards), CardInfoType.LevelCost);
    }

    void SetDeckCard(List<CardModel> cardModelList, CardInfoType cardInfoType)
    {
        var (cards, events) = (cardModelList.StrongestFirst(), CardEvents.Now());
        foreach (var (i, tile) in grid.Tiles.Index())
        {
            tile.SetInvalidButton(true);
            // Places past the last card are shown closed; the null level leaves out the text about
            // when they open.
            if (i >= cards.Count)
            {
                tile.ShowClosedPlace(releaseLevel: null);
                continue;
            }
            tile.ShowCard(cards[i], cardInfoType);
            tile.HideLockBadges();
            // Lights the badge on each favoured card, while the deck's editor lights it on the
            // best one alone.
            if (events.HasQuestBonus(cards[i])) tile.SetQuestEventCardBonusBadgeImage(isActive: true, isDeck: true);
        }
    }

    void GiveUp(IEnumerable<NubboResError> errors) => BaseController.Instance?.OnShowErrorPopup(errors, Close, null);
}
