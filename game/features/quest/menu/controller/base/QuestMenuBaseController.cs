using System.Collections;
using Duzoru.Config.QuestMenu;
using Duzoru.EventHandler.Quest;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Tutorial;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan.Http;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestMenu;

/// <summary>
/// The top, the maps and the stage list: the scenes that the tutorial leads through, with the header of boosts, helpers and
/// difficulty. Each derives its own <see cref="Begin"/>, which runs once the player and her step of the tutorial are known.
/// </summary>
public abstract partial class QuestMenuBaseController : QuestSceneController, IQuestMenuDifficultyEventHandler
{
    /// <summary>The area whose stages are shown, and the event that it belongs to.</summary>
    public sealed record InitialData(int questAreaMstId = QuestMenuConfig.QuestFirstAreaMstId, int questEventMstId = 0) : BaseInitialData
    {
        internal QuestMenuBoostItemPopupData boostItemBridgeData { get; } = new();
        internal QuestMenuJoinStruggleSettingData joinStruggleBridgeData { get; } = new();
    }

    static readonly Popup<MiniConversationPopup.MiniConversationPopupData> GuidePopup = new(nameof(MiniConversationPopup));

    protected InitialData initialData = new();
    protected UserModel userModel = null!;
    protected LastViewQuestMapValue lastViewAreaMapValue = new();
    protected QuestMapGroupLv questMapGroupLv = QuestMapGroupLv.Normal;
    protected TutorialType tutorialType = TutorialType.Undefined;

    /// <summary>The level on show as the panel numbers it: 0 where there is no harder one to change to.</summary>
    protected int difficulty = 1;

    [Authored] QuestMenuBoostItemStatusPanelParts boostItemStatusPanelParts = null!;
    [Authored] QuestMenuJoinStruggleStatusPanel joinStruggleStatusPanel = null!;
    [Authored(Optional = true)] protected DifficultyPanelParts? difficultyPanelParts;
    [Authored] Node backButton = null!;

    public bool IsTutorial => tutorialType is not (TutorialType.Finish or TutorialType.Undefined);

    public override void Initialize(BaseInitialData data) => initialData = data as InitialData ?? new();

    /// <summary>Nobody strays from the tutorial, and an open popup goes before the scene.</summary>
    public override void OnTransitionSceneBackStart()
    {
        if (!IsTutorial) ClosePopupOr(GoBack);
    }

    public void OnChangeDifficulty()
    {
        ChangeDifficulty();
        lastViewAreaMapValue.mapGroupLv = (int)questMapGroupLv;
        UpdateDifficultyView();
        UpdateDifficultyPanel();
    }

    protected override void OnStarted() => Run(StartUp());

    protected abstract IEnumerator Begin();

    protected virtual void ChangeDifficulty() => SetLevel((QuestMapGroupLv)(difficulty % (int)QuestMapGroupLv.Extra + 1));
    protected virtual void UpdateDifficultyView() { }

    protected void SetLevel(QuestMapGroupLv level) => (questMapGroupLv, difficulty) = (level, (int)level);
    protected void UpdateDifficultyPanel() => difficultyPanelParts?.SetData(difficulty);
    protected void GoBackInHistory() => base.OnTransitionSceneBackStart();

    protected void SaveLastViewQuestMapValue()
    {
        if (!IsTutorial) Kvs.Instance.SetData(lastViewAreaMapValue);
    }

    protected void SetQuestHeaderActive(bool isActive)
    {
        boostItemStatusPanelParts.Node.Active = joinStruggleStatusPanel.Node.Active = isActive;
        difficultyPanelParts?.Node.Active = isActive;
    }

    /// <summary>A pupil has no way back: her step begins again instead.</summary>
    protected void GiveUpOrRepeat(IEnumerable<NubboResError> errors)
    {
        if (IsTutorial) OnShowErrorPopup(errors, TutorialManager.Instance!.TutorialTransition, null);
        else GiveUp(errors);
    }

    /// <summary>The guide says a group of her lines, points at the target, and waits until it is pressed.</summary>
    protected IEnumerator Guide(int group, Node? target, Action? shown = null)
    {
        List<TutorialMiniStoryMstModel> lines = [];
        EventMask.Instance?.Show(MaskType.Scene);
        yield return TutorialMiniStoryMstModelRepository.Instance.GetByTutorialMstId((int)tutorialType,
            all => lines = all.FindAll(line => line.Group == group));
        if (lines.Count > 0) Open(GuidePopup, new(lines, target, isWaiting: true), shown);
        else EventMask.Instance?.Hide(MaskType.Scene);
    }

    /// <summary>For pagers of maps and decks.</summary>
    internal static void PlayFlickOn(ScrollSnapSelector pages) => pages.onBeginDragDelegate += () =>
    {
        if (pages.HorizontalPages > 1) SoundManager.Flick();
    };

    IEnumerator StartUp()
    {
        yield return SetStage();
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step => tutorialType = step, onError: null);
        if (!IsTutorial) lastViewAreaMapValue = Kvs.Instance.GetDataSync<LastViewQuestMapValue>() ?? new();
        SetLevel((QuestMapGroupLv)lastViewAreaMapValue.mapGroupLv);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUpOrRepeat);
        if (userModel == null) yield break;

        CheckTutorialView();
        InitBoostItemPlate();
        InitJoinStruggleSettingPanel();
        yield return Begin();
    }

    void CheckTutorialView()
    {
        if (IsTutorial) ShowMaskHeaderAndFooter();
        SetQuestHeaderActive(!IsTutorial);
        backButton.Active = !IsTutorial;
    }
}
