/*
 * Fills the scene that lists the player's decks and answers its buttons. Begin loads decks, guild,
 * user and job bonus, builds a row for each deck, starts the transition and then runs the
 * explanations. The handlers work on the fields that Begin has filled, so they see guild and decks
 * as they were on entry. A change on the server isn't patched into the list: its answer leads to
 * Reload, which enters the scene anew.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Deck;
using Duzoru.Config.Guild;
using Duzoru.EventHandler.Deck;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Deck;
using Duzoru.Model.Guild;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.Net.Http.Deck;
using Duzoru.Net.Http.TeamChange;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Deck;

/// <summary>The player's decks: she opens one, makes another, or chooses the one for guild battles.</summary>
public sealed class DeckTopController
    : DeckSceneController, IDeckTopItemEventHandler, IDeckStatusViewEventHandler, IDeckEditSetGvgEventHandler
{
    static readonly Popup<DeckStatusPopupView.InitData> Status = new(nameof(DeckStatusPopupView));
    static readonly Popup<ForceUpdateSubDeckPopupView.InitData> TeamChange = new("ForceUpdateSubDeckPopup");

    [Authored] Text deckCountText = null!;
    [Authored] Node content = null!, createDeckButton = null!;
    [Authored] DeckTopItemParts deckTopItemTemplate = null!;

    UserModel? userModel;
    GuildDataModel? guildDataModel;
    JobBonusModel? jobBonusModel;
    List<DeckModel> deckModelList = [];

    protected override SceneType WayOut => SceneType.CardMenu;

    public void OnClickDeckTopItemButton(int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList)
    {
        // With three decks, an id of 0 opens card selection with 4, 0 and 4, the new deck being
        // counted already; the editor gets the plain count of 3.
        var count = deckModelList.Count;
        if (deckDataId != 0) GoTo(SceneType.DeckEdit, new DeckEditController.InitialData(index, deckDataId, count));
        else GoTo(SceneType.DeckCardSelect, new DeckCardSelectController.InitialData(count + 1, 0, count + 1));
    }

    public void OnDeckStatusView(int deckDataId)
    {
        // Find gives null for an id that isn't in the list, and the popup is then opened with that
        // null.
        if (deckDataId >= 1) Open(Status, new(deckModelList.Find(deck => deck.DeckDataId == deckDataId), jobBonusModel));
    }

    public void OnSetGvgDeck(int deckId)
    {
        // Asked before the request, so that a locked deck choice never goes out; the player gets
        // the message instead.
        if (RefusesForLock(guildDataModel, DeckConfig.ErrorGvgBattleStartMessage2)) return;
        DeckApi.UpdateIsGvgDeck(deckId, answer => Say(answer?.message, Reload), OnShowErrorPopup);
    }

    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.CardMenu);

    protected override IEnumerator Begin()
    {
        DeckDataListRes? decks = null;
        // Shared by all the loads below, so that several failures lead to only one GiveUp.
        var hasFailed = false;
        // Called before the other loads and awaited after them, so the request needn't wait for
        // theirs to end.
        var decksCall = DeckApi.GetDeckDataList(answer => decks = answer, Fail);
        yield return this.RunAll(
            JobBonusModelRepository.Instance.GetJobBonusModel(bonus => jobBonusModel = bonus, Fail),
            GuildDataModelRepository.Instance.GetGuildDataModel(guild => guildDataModel = guild, user => userModel = user, Fail));
        yield return decksCall;
        // A missing guild is no reason to stop: guildDataModel may stay null, and the lock then
        // counts as open.
        if (jobBonusModel == null || decks == null || userModel == null) yield break;

        deckModelList = DeckModelRepository.Instance.GetByDeckRecordList(decks.deckDataList ?? []);
        ShowDecks(userModel);
        StartTransitionInAnimation();
        var decksExplained = Run(Explain(MiniTutorialManager.MiniTutorialType.Deck));
        if (userModel.MaxTeamSubDeckCardNum > 0)
        {
            // The explanation of decks was started above without waiting; here it must be closed
            // before the one for sub decks opens.
            yield return decksExplained;
            yield return Explain(MiniTutorialManager.MiniTutorialType.SubDeck);
            if (!decks.isForceUpdateSubDeck) ShowForceUpdateSubDeckPopup();
        }
        // the explanation of decks doesn't keep the favourite from speaking, only that of sub decks does
        Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.DeckTopTransition);

        void Fail(IEnumerable<NubboResError> errors)
        {
            if (!hasFailed) GiveUp(errors);
            hasFailed = true;
        }
    }

    void ShowDecks(UserModel user)
    {
        deckCountText.Content = $"{deckModelList.Count}/{user.MaxDeckNum}";
        // Index counts from 0 while names and row numbers count from 1, so the first row is Deck1.
        foreach (var (i, deck) in deckModelList.Index())
        {
            var row = deckTopItemTemplate.Node.Copy(content).Get<DeckTopItemParts>()!;
            row.Node.Name = $"Deck{i + 1}";
            row.SetView(i + 1, deck, user, jobBonusModel);
            row.SetGuildBattleButton();
        }
        createDeckButton.MoveToFront();
        // With a limit of 5, four decks leave the button shown and five hide it.
        createDeckButton.Active = deckModelList.Count < user.MaxDeckNum;
    }

    /// <summary>One after the other, so that none lies under the next.</summary>
    static IEnumerator Explain(MiniTutorialManager.MiniTutorialType type)
    {
        // Without a manager nothing would ever set isRead, so the wait below must not be reached.
        if (MiniTutorialManager.Instance is not { } explanations) yield break;
        var isRead = false;
        explanations.ShowMiniTutorialPopup(type, () => isRead = true);
        yield return Wait.Until(() => isRead);
    }

    void ShowForceUpdateSubDeckPopup()
    {
        // True from the start of matching or while decks are locked, but only for a player whose
        // guild has an id above 0.
        var isMatchingGvg = guildDataModel is { GuildDataId: > 0 } && (GuildConfig.IsMatchingStart() || IsLocked(guildDataModel));
        Open(TeamChange, new(isMatchingGvg, ChangeTeams));
    }

    /// <summary>
    /// Success and failure both end in Reload, handed on as the follow-up of the message or of the
    /// error popup.
    /// </summary>
    void ChangeTeams() =>
        TeamChangeApi.UpdateAllSubDeck(answer => Say(answer?.message, Reload), errors => OnShowErrorPopup(errors, Reload, null));

    void Reload() => OnTransitionSceneStart(SceneType.DeckTop);
}
