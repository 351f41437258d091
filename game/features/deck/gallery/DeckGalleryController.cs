/*
 * Puts deck panels and popups on show with the player's own guild battle deck and some sample
 * figures. Begin finds that deck, loads it through DeckLoad and fills five panels, each in another
 * state, and a single card. The click handlers then open popups, partly from the same loaded data,
 * so they depend on Begin having run through. Unlike the top scene, a click on a deck here opens
 * its details and doesn't change the scene.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Config.Deck;
using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Net.Http.Deck;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;

namespace Duzoru.Controller.Deck;

/// <summary>Shows what no scene of decks opens itself: the panels for quests with a deck's details, and two small parts.</summary>
public sealed class DeckGalleryController : DeckSceneController, IDeckTopItemEventHandler, IDeckStatusViewEventHandler,
    IDeckCardInfoTypeChangeEventHandler, ICardInfoTypeEventHandler, ICardViewClickEventHandler
{
    const int SampleLove = 30, SampleBonus = 45;

    static readonly Popup<DeckDetailPopupData> Details = new("DeckDetailPopup");
    static readonly Popup<DeckStatusPopupView.InitData> Status = new(nameof(DeckStatusPopupView));
    static readonly Popup<CardInfoTypePopupParts.InitData> InfoType = new(DeckConfig.CardInfoTypePopupParts);
    static readonly Popup<SubDeckEditDonePopup.SubDeckEditDoneInitData> SubDeckDone = new(nameof(SubDeckEditDonePopup));

    [Authored] DeckQuestParts plain = null!, locked = null!, loved = null!, favoured = null!, both = null!;
    [Authored] DeckCardParts card = null!;

    /// <summary>
    /// Set in Begin once a guild battle deck is found; the handlers read it without a null check.
    /// </summary>
    DeckLoad loaded = null!;

    public void OnClickDeckTopItemButton(int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList) =>
        Open(Details, new(index, deckDataId, isViewBonusIcon, questEventCardSeriesBonusMstIdList));

    public void OnDeckStatusView(int deckDataId) => Open(Status, new(loaded.Deck, loaded.JobBonus));

    public void ShowCardInfoTypePopup(DeckDetailPopupView popupView) => Open(InfoType, popupView.CreateCardInfoTypePopupInitData());

    /// <summary>
    /// The detail popup is looked up only when the type popup has been hidden, and nothing happens
    /// if none is found.
    /// </summary>
    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView) =>
        OnHidePopup(popupView, () => World.Find<DeckDetailPopupView>()?.SetCardInfoType(cardInfoType));

    /// <summary>The single card stands for a team that has just been saved.</summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        card.SelectCard(1);
        // Team ids run from 1 to 5, so attack goes from 30,000 to 10,000, 20,000, 30,000, 40,000
        // and 50,000: two teams lose, the third stays level and two gain.
        TeamSubDeckPower[] teams = [.. Enum.GetValues<QiraTeam>().Select(static team => new TeamSubDeckPower
        {
            teamId = (int)team,
            beforeSubDeckTotalAttack = 30_000,
            afterSubDeckTotalAttack = 10_000 * (int)team,
        })];
        // UnselectCard goes along as a callback, the counterpart of the SelectCard above.
        Open(SubDeckDone, new(card.UnselectCard, null, loaded.Deck, [], teams, null, QiraTeam.TeamMaple));
    }

    protected override IEnumerator Begin()
    {
        DeckModel? deck = null;
        yield return DeckModelRepository.Instance.GetGvgDeckDataModel(found => deck = found, GiveUp);
        // Without a guild battle deck the error handler has been called, and there is nothing to
        // show.
        if (deck == null) yield break;
        yield return (loaded = new(this, GiveUp)).All(deck.DeckDataId);
        if (loaded.HasFailed) yield break;

        foreach (var (i, panel) in new[] { plain, locked, loved, favoured, both }.Index())
        {
            panel.SetView(i, loaded.Deck, loaded.User, loaded.JobBonus);
            // loved and both get 30, the other three 0; only locked gets the highest int as its
            // last value.
            panel.SetQuestView(panel == loved || panel == both ? SampleLove : 0, 0, [], false, panel == locked ? int.MaxValue : 0);
            if (panel == favoured || panel == both) panel.SetEventQuestBonusParts(SampleBonus);
            panel.StartTween();
        }
        // MainDeck sorts by slot index, so this is the card in the lowest main slot that has a
        // known card.
        var first = loaded.Slots.MainDeck(loaded.Cards)[0];
        card.SetCardStatus(new() { cardDataId = first.CardDataId, attack = first.Attack, defence = first.Defence });
        StartTransitionInAnimation();
        // Loaded after the transition has started, so the scene doesn't wait for the picture.
        yield return CardAssetLoader.Instance.LoadCardSSprite(first.CardMst, card.SetCardImage);
    }
}
