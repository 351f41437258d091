/*
 * Handles how the player leaves the card selection. OnClickDeckSet picks one of three saves, and
 * each of them ends in Finish, which marks the edit as done and opens a result popup whose
 * callback leads to the edit scene through ShowDeck. The other way is back, where BeforeLeaving
 * asks first if the choice differs from the stored cards. isFinishDeckEdit joins the two: once it
 * is set, going back does nothing.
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

namespace Duzoru.Controller.Deck;

// The two ways out: by saving, and by dropping the choice after a question.
public sealed partial class DeckCardSelectController : IDeckSetEventHandler
{
    static readonly Popup<DeckEditDonePopup.DeckEditDoneInitData> Done = new(nameof(DeckEditDonePopup));
    static readonly Popup<DeckBatchCompletePopupView.InitData> SubDeckDone = new(DeckConfig.DeckBatchCompletePopup);

    /// <summary>The server has the choice. From then on the only way out is the result's popup.</summary>
    bool isFinishDeckEdit;

    /// <summary>Another order alone is no change.</summary>
    bool WouldLoseChanges =>
        !isFinishDeckEdit && loaded != null && !selectCardModelList.ToHashSet().SetEquals(Stored());

    /// <summary>
    /// The order of the cases matters. A sub deck goes first because it may be saved empty, while a
    /// new deck and a main deck need at least one card.
    /// </summary>
    public void OnClickDeckSet()
    {
        var guild = GuildDataModelRepository.Instance.GetOwnGuildDataModelFromCache();
        // The lock is asked about just for a deck that the guild battle uses, and before anything
        // is sent.
        if (loaded.Deck.IsGvg && RefusesForLock(guild, DeckConfig.ErrorGvgBattleStartMessage1)) return;
        if (!isMainDeck) SaveSubDeck();
        else if (selectCardModelList.Count == 0) Say(DeckConfig.ErrorNotSelectCardMessage);
        else if (isCreateMode) Create();
        else SaveMainDeck();
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName == nameof(SceneType.DeckSkillList))
            GoTo(SceneType.DeckSkillList, new DeckSkillListController.InitialData(initial.index, initial.deckDataId));
        else if (sceneName == nameof(SceneType.DeckEdit))
            GoTo(SceneType.DeckEdit, new DeckEditController.InitialData(initial.index, initial.deckDataId, initial.deckCount));
        else base.OnTransitionSceneStart(sceneName);
    }

    public override void OnTransitionSceneBackStart()
    {
        // After saving, the result popup's callback has to do the leaving, as it alone tidies the
        // history and passes on the deck's number.
        if (!isFinishDeckEdit) base.OnTransitionSceneBackStart();
    }

    /// <summary>The key reaches this scene under an open popup too.</summary>
    public override void OnPressAndroidBackKey()
    {
        if (!isFinishDeckEdit) ClosePopupOr(OnTransitionSceneBackStart);
    }

    /// <summary>
    /// With unsaved changes, leave is handed to the question as its confirm action; otherwise it
    /// runs at once.
    /// </summary>
    protected override void BeforeLeaving(Action leave)
    {
        if (WouldLoseChanges) OnShowConfirmPopup(DeckConfig.DeckUpdateConfirmMessage, leave, null, null);
        else leave();
    }

    void Create() => DeckApi.CreateDeck([.. selectedCardDataIdList], answer =>
    {
        Rdb.Instance.RegistrationDataAtLocalDB(answer?.cardDataList);
        // Must come before the popup closes, since ShowDeck reads initial to know which deck to
        // open. It also ends create mode, as the number is no longer 0.
        initial = initial with { deckDataId = answer?.deckDataId ?? 0, deckType = DeckType.MainDeck, qiraTeam = QiraTeam.TeamRowan };
        // Forgets one scene, this one, as a new deck has no edit scene behind it. The saves of an
        // existing deck forget two, this scene and the edit scene that led here, because ShowDeck
        // adds a fresh one.
        Finish(Done, new(answer?.message ?? "", () => ShowDeck(forgottenScenes: 1), null, prevDeckStatus, false));
    }, OnShowErrorPopup);

    void SaveMainDeck() => DeckApi.UpdateDeckCardData(initial.deckDataId, selectedCardDataIdList, answer =>
    {
        var hasTakenSupporters = answer?.isConvertSubDeckCardData == true;
        Finish(Done, new(answer?.message ?? "", () => ShowDeck(forgottenScenes: 2), null, prevDeckStatus, hasTakenSupporters));
    }, OnShowErrorPopup);

    void SaveSubDeck() => DeckApi.UpdateSubDeckCardData(initial.deckDataId, selectedCardDataIdList, (int)initial.qiraTeam, answer =>
    {
        const DeckBatchCompletePopupView.ViewType oneTeam = DeckBatchCompletePopupView.ViewType.Normal;
        Finish(SubDeckDone, new(answer?.teamSubDeckPowerList, oneTeam, initial.qiraTeam, () => ShowDeck(forgottenScenes: 2)));
    }, OnShowErrorPopup);

    /// <summary>
    /// The flag is set before the popup opens, so that the back key can't leave while the result is
    /// showing.
    /// </summary>
    void Finish<TData>(Popup<TData> result, TData data)
    {
        isFinishDeckEdit = true;
        Open(result, data);
    }

    /// <param name="forgottenScenes">So many leave the history, this one first.</param>
    void ShowDeck(int forgottenScenes)
    {
        for (var i = 0; i < forgottenScenes; i++) RemoveLastInitialData();
        GoTo(SceneType.DeckEdit,
            new DeckEditController.InitialData(initial.index, initial.deckDataId, initial.deckCount, initial.deckType, initial.qiraTeam));
    }
}
