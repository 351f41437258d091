/*
 * Holds the actions of the edit scene that change a deck on the server, or lead to where its cards
 * are changed. An action typically closes its popups, checks what the client can know, such as the
 * guild battle lock or the number of decks, and then calls DeckApi. Afterwards the scene catches
 * up in one of three ways: UpdateModel loads the deck again in place, Reload enters the scene
 * anew, or the player is sent to DeckTop.
 */
using Duzoru.Config.Deck;
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Deck;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Deck;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.Controller.Deck;

// Everything here that changes the deck on the server.
public sealed partial class DeckEditController : IDeckEditCardEventHandler, IDeckEditCopyEventHandler, IDeckEditDeleteEventHandler,
    IDeckEditNameEventHandler, IDeckEditSetGvgEventHandler
{
    static readonly Popup<DeckMenuPopup.InitData> Menu = new(DeckConfig.DeckMenuPopup);
    static readonly Popup<DeckEditNamePopup.InitData> Naming = new(nameof(DeckEditNamePopup));
    static readonly Popup<DeckBatchCompletePopupView.InitData> BatchDone = new(DeckConfig.DeckBatchCompletePopup);

    public void OnClickDeckMenuPopup() => Open(Menu, new(loaded.Deck));

    public void OnEditDeck()
    {
        // Notes the side and team on show in the history, so that coming back here finds the same
        // view.
        UpdateCurrentInitialData(state);
        if (IsMatchingGvg()) return;
        GoTo(SceneType.DeckCardSelect,
            new DeckCardSelectController.InitialData(state.index, state.deckDataId, state.deckCount, state.deckType, state.qiraTeam));
    }

    public void OnDeckCopy() => OnHidePopupAll(() =>
    {
        // A player at her limit is refused here, without a request: with 5 decks of 5 the text
        // names 5.
        if (state.deckCount >= loaded.User.MaxDeckNum)
        {
            Say(Fill(DeckConfig.ErrorDeckCopyMessage, loaded.User.MaxDeckNum));
            return;
        }
        DeckApi.CopyDeck(state.deckDataId, answer =>
        {
            // Keeps the count right without loading again, so a second copy meets the limit check
            // with the new number.
            state = state with { deckCount = state.deckCount + 1 };
            Say(answer?.message);
        }, OnShowErrorPopup);
    });

    public void OnDeleteDeck() => OnHidePopupAll(() =>
    {
        // A deck used in the guild battle can't be deleted at any time, not just while the lock
        // holds. Others need the player's yes first.
        if (loaded.Deck.IsGvg) Say(DeckConfig.ErrorDeckDeleteGvgMessage);
        else OnShowConfirmPopup(DeckConfig.DeckDeleteConfirmMessage, Delete, null, null);
    });

    /// <summary>After a refusal the popup is still there, with what the player has typed.</summary>
    public void OnEditDeckName(string? deckName, PopupView popupView)
    {
        if (string.IsNullOrEmpty(deckName)) Say(DeckConfig.ErrorEditDeckNameMessage);
        else DeckApi.RenameDeck(state.deckDataId, deckName,
            answer => OnHidePopup(popupView, () => UpdateModel(() => Say(answer?.message))), OnShowErrorPopup);
    }

    public void OnSetGvgDeck(int deckId) => OnHidePopupAll(() =>
    {
        // The lock is checked on the deck on show, while deckId comes from the caller.
        if (!IsMatchingGvg()) DeckApi.UpdateIsGvgDeck(deckId, answer => Say(answer?.message, Reload), OnShowErrorPopup);
    });

    public void OnClickSetRecommendAll()
    {
        if (IsMatchingGvg()) return;
        // The popup opens after the deck has been loaded again, so the scene behind it already has
        // the new cards. If that load fails, the popup doesn't open.
        DeckApi.SetRecommendAllSubDeck(state.deckDataId, answer => UpdateModel(() =>
        {
            Open(BatchDone, new(answer?.teamSubDeckPowerList, DeckBatchCompletePopupView.ViewType.Batch, QiraTeam.TeamRowan, null));
        }), OnShowErrorPopup);
    }

    public void OnClickResetAll()
    {
        // The lock is checked before the question, so the player isn't asked to confirm something
        // that would be refused.
        if (!IsMatchingGvg()) OnShowConfirmPopup(DeckConfig.ResetSubDeckConfirmMessage, ResetAll, null, null);
    }

    /// <summary>Tells the player so when the lock holds. Only a deck that the guild battle has can be locked.</summary>
    bool IsMatchingGvg() => (loaded.Deck.IsGvg || loaded.Deck.IsGvgCurrentSet)
        && RefusesForLock(GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache(), DeckConfig.ErrorGvgBattleStartMessage2);

    void Delete() => DeckApi.DeleteDeck(state.deckDataId, answer =>
    {
        Rdb.Instance.RegistrationDataAtLocalDB(answer?.cardDataList);
        // Leaves when the message is closed, because the deck this scene shows no longer exists.
        Say(answer?.message, () => OnTransitionSceneStart(SceneType.DeckTop));
    }, OnShowErrorPopup);

    void ResetAll() => DeckApi.ResetSubDeck(state.deckDataId, answer =>
    {
        if (answer is { success: true }) Say(DeckConfig.ResetSubDeckCompleteMessage, () => UpdateModel(null));
    }, OnShowErrorPopup);

    /// <summary>In this visit's place, so that the way back doesn't lead through it once more.</summary>
    void Reload()
    {
        // Must come before GoTo, which would otherwise leave two visits to this deck in the
        // history.
        RemoveLastInitialData();
        // Keeps the side on show but goes back to the first team tab.
        GoTo(SceneType.DeckEdit, state with { qiraTeam = QiraTeam.TeamRowan });
    }
}
