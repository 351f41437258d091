/*
 * Shows one deck with its main side and its sub side, one of them visible at a time. state says
 * which deck, side and team are on show, and loaded holds what the server and the tables gave for
 * it. Begin and UpdateModel both go through AsyncUpateModel, which loads everything again and
 * fills both sides, so switching sides needs no request. Card lists and totals are refreshed by
 * loading again, not by patching them.
 */
using System.Collections;
using Duzoru.Config.Deck;
using Duzoru.Controller.Common;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Deck;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Deck;

/// <summary>Shows one deck, its main deck or its sub decks, and leads to everything that changes it.</summary>
public sealed partial class DeckEditController
    : DeckSceneController, IDeckEventHandler, IDeckStatusViewEventHandler, ICardInfoTypeEventHandler, ICardViewClickEventHandler
{
    /// <param name="index">The deck's number in the list, from 1.</param>
    public sealed record InitialData(
        int index, int deckDataId, int deckCount, DeckType deckType = DeckType.MainDeck, QiraTeam qiraTeam = QiraTeam.TeamRowan)
        : BaseInitialData;

    static readonly Popup<DeckStatusPopupView.InitData> Status = new(nameof(DeckStatusPopupView));
    static readonly Popup<CardInfoTypePopupParts.InitData> InfoType = new(DeckConfig.CardInfoTypePopupParts);

    [Authored] MainDeckEditParts mainDeckEditParts = null!;
    [Authored] SubDeckEditParts subDeckEditParts = null!;

    /// <summary>Which deck is shown, and which side of it; the history gets it when the scene is left.</summary>
    InitialData state = new(0, 0, 0);

    /// <summary>
    /// Replaced as a whole after a load that worked; a failed one leaves the earlier data in place.
    /// </summary>
    DeckLoad loaded = null!;

    /// <summary>
    /// Null while another scene's controller is the current one.
    /// </summary>
    public static new DeckEditController? Instance => BaseController.Instance as DeckEditController;

    /// <summary>
    /// Data of another type leaves state as it is. With the defaults the deck number is 0, and
    /// Begin then leaves for DeckTop.
    /// </summary>
    public override void Initialize(BaseInitialData data) => state = data as InitialData ?? state;

    /// <summary>
    /// The action runs after the views are filled, and not at all if the load fails.
    /// </summary>
    public void UpdateModel(Action? action) => Run(AsyncUpateModel(action));
    /// <summary>
    /// Changes state alone and doesn't move the tabs; OnChangeTab does both.
    /// </summary>
    public void UpdateQiraTeam(QiraTeam team) => state = state with { qiraTeam = team };
    /// <summary>
    /// Which card was tapped makes no difference: any of them opens the card selection for the side
    /// and team on show.
    /// </summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view) => OnEditDeck();
    /// <summary>
    /// Passes no earlier totals, unlike the card selection, as there is no unsaved choice to
    /// compare.
    /// </summary>
    public void OnDeckStatusView(int deckDataId) => Open(Status, new(loaded.Deck, loaded.JobBonus));
    public void OnClickMiniTutorialButton() => MiniTutorialManager.Instance?.ShowPopup(MiniTutorialManager.MiniTutorialType.SubDeck, null);
    public void ShowCardInfoTypePopup(DeckType type) => Open(InfoType, new(SettingOf(type).InfoType, type));

    /// <summary>
    /// Flips the side and shows it with the data already loaded. The team is kept for the next
    /// visit to the sub side.
    /// </summary>
    public void OnViewChangeDeck()
    {
        state = state with { deckType = state.deckType == DeckType.MainDeck ? DeckType.SubDeck : DeckType.MainDeck };
        SetDeckView();
    }

    public void OnChangeTab(QiraTeam team)
    {
        // A repeated call for the current team ends here, so the selector isn't moved again.
        if (team == state.qiraTeam) return;
        UpdateQiraTeam(team);
        subDeckEditParts.UpdateSnapSelector(team);
    }

    public void OnClickCardInfoType(CardInfoType cardInfoType, PopupView popupView)
    {
        OnHidePopup(popupView, null);
        var setting = SettingOf(state.deckType);
        // Changes one value of the stored setting and writes it back, so the main side and the sub
        // side each keep their own info type.
        setting.InfoType = cardInfoType;
        CardListSettingModelRepository.Instance.SetCardListSettingModel(setting);
        (state.deckType == DeckType.MainDeck ? mainDeckEditParts : (DeckEditParts)subDeckEditParts).SetCardInfoType(cardInfoType);
    }

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == InfoType.Name) Open(InfoType, new(SettingOf(state.deckType).InfoType, DeckType.MainDeck), action);
        else if (pagePopupName == Naming.Name) Open(Naming, new(loaded.Deck.DeckName), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        // Done before any transition, so that the way back restores the side and team on show.
        KeepPlace(state);
        if (sceneName != nameof(SceneType.DeckSkillList)) base.OnTransitionSceneStart(sceneName);
        else GoTo(SceneType.DeckSkillList, new DeckSkillListController.InitialData(state.index, state.deckDataId));
    }

    public override void OnTransitionSceneBackStart()
    {
        // Going back from the sub side leads to the main side first; a second time leaves the
        // scene.
        if (state.deckType == DeckType.SubDeck) OnViewChangeDeck();
        else base.OnTransitionSceneBackStart();
    }

    protected override IEnumerator Begin()
    {
        // Number 0 means that there is no deck to show, as when the creation of one brought no
        // answer.
        if (state.deckDataId == 0)
        {
            OnTransitionSceneStart(SceneType.DeckTop);
            yield break;
        }
        // Both sides are set up once here, because the load below fills both, and UpdateModel
        // repeats that load without setting them up again.
        mainDeckEditParts.Init();
        subDeckEditParts.Init();
        yield return AsyncUpateModel(StartTransitionInAnimation);
    }

    IEnumerator AsyncUpateModel(Action? action)
    {
        var load = new DeckLoad(this, GiveUp);
        yield return load.All(state.deckDataId);
        // Returns before loaded changes, so the scene never works with a half-loaded deck.
        if (load.HasFailed) yield break;
        loaded = load;
        SetDeckView();
        SetMainDeckView();
        // A player whose limit is 0 has no places in sub decks yet, so that side isn't filled.
        if (load.User.MaxTeamSubDeckCardNum > 0) UpdateSubDeckView(load.Slots.SubDecks(load.Cards));
        action?.Invoke();
    }

    void SetDeckView()
    {
        mainDeckEditParts.Node.Active = state.deckType == DeckType.MainDeck;
        subDeckEditParts.Node.Active = state.deckType == DeckType.SubDeck;
        // Follows the switch above, so the badge tween is reloaded on the side that has just
        // become visible.
        if (mainDeckEditParts.Node.Active) mainDeckEditParts.ReloadMainDeckCardBonusBadgeTween();
        else subDeckEditParts.ReloadSubDeckCardBonusBadgeTween();
    }

    void SetMainDeckView()
    {
        mainDeckEditParts.SetView(loaded.Deck, loaded.Slots, loaded.User, loaded.JobBonus);
        mainDeckEditParts.SetMainDeckView(state.deckDataId);
        // The cards come from the slots of the main deck, looked up among the player's cards.
        mainDeckEditParts.SetDeckCard(loaded.Slots.MainDeck(loaded.Cards), SettingOf(DeckType.MainDeck).InfoType);
    }

    void UpdateSubDeckView(Dictionary<QiraTeam, List<CardModel>> subDeckTeamIdDic)
    {
        // Finds the level at which each further place opens: rows with more places than at the
        // start are grouped by their number of places, and the lowest level of each group is
        // taken. If the start were 3 places, levels 10 and 11 with 4 places and level 20 with 5
        // would give 10 and 20. The order follows the first row of each group, so it rises if the
        // table does.
        var releaseLevels = UserLevelupMstModelRepository.Instance.GetAll()
            .Where(static row => row.MaxTeamSubDeckCardNum > SubDeckEditParts.FirstPlaces)
            .GroupBy(static row => row.MaxTeamSubDeckCardNum, static (_, rows) => rows.Min(static row => row.Level));
        subDeckEditParts.SetView(loaded.Deck, loaded.Slots, loaded.User, state.qiraTeam);
        subDeckEditParts.SetSubDeckView(subDeckTeamIdDic);
        subDeckEditParts.SetTeamUI(state.qiraTeam);
        subDeckEditParts.SetDeckCard(subDeckTeamIdDic, SettingOf(DeckType.SubDeck).InfoType, [.. releaseLevels]);
    }

    /// <summary>
    /// A type other than SubDeck gets the main deck's setting. These are the settings that the card
    /// selection opens its list with, so an info type chosen here is stored for the same kind of
    /// deck.
    /// </summary>
    static CardListSettingModel SettingOf(DeckType type) => CardListSettingModelRepository.Instance.GetByCardListSettingMstId(
        type == DeckType.SubDeck ? CardListSettingMstId.SubDeck : CardListSettingMstId.Deck, initRefine: false);
}
