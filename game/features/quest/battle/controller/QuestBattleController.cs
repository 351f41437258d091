using System.Collections;
using Duzoru.AssetBundle.Enemy;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Battle;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.Manager.QuestBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Tips;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon.Manager.Sound;
using LumoCommon.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.QuestBattle;

/// <summary>
/// The scene of a quest battle. It decides nothing: it sets the screen up, hands what happens to the battle's current state, and
/// clears away. Whoever leads here has filled the snapshot; the first state adds the stage and the HUD as scenes of their own.
/// </summary>
public sealed partial class QuestBattleController : BattleController<QuestBattleChat>
{
    public sealed record InitialData(QuestStartType questStartType) : BaseInitialData;

    [Authored] BattleStateMachine states = null!;

    public static new QuestBattleController? Instance => BaseController.Instance as QuestBattleController;

    /// <summary><see cref="QuestStartType.None"/> when the scene is shown alone, which starts a battle of its own.</summary>
    public QuestStartType QuestStartType { get; private set; }

    /// <summary>The tutorial's step, if this battle is one.</summary>
    public TutorialManager.TutorialType TutorialType { get; private set; } = TutorialManager.TutorialType.Undefined;

    public bool IsShowTutorialPopup { get; set; }
    public QuestBattleSession Session { get; } = new();
    public QuestBattleActionBehaviour ActionBehaviour { get; private set; } = null!;
    public QuestBattleFsmBase? Behaviour => states.Current as QuestBattleFsmBase;
    public PopupList? PopupParts => popupParts;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>The battle fetches what it needs behind its own loading screen.</summary>
    public static void LoadResourcePreTransition(int deckDataId) { }

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) QuestStartType = start.questStartType;
    }

    public bool IsTeamBurstExecute() => Session.IsTeamBurstExecute;

    /// <summary>When the HUD stands.</summary>
    public IEnumerator ChatInit() => StartChat(QuestBattleUiManager.Instance!.BattleChatTop);

    /// <summary>From here on popups open in the HUD's list, which also knows the battle's own.</summary>
    public void SetupPopupMap()
    {
        var lists = PartOfBattle(SceneType.QuestPlayBattleUI)?.Roots.Select(root => root.FindDown<PopupList>(inactiveToo: true));
        if (lists?.OfType<PopupList>().FirstOrDefault() is not { } hud) return;
        if (popupParts?.Popup == null) popupParts?.Node.DestroyNow();
        popupParts = hud;
        hud.Init(null);
        AddPopupViewList(PopupManager.Instance!.GetPopupViewList());
    }

    /// <summary>Runs before each way out.</summary>
    public override void PreTransitionSceneAction()
    {
        base.PreTransitionSceneAction();
        PrepareTransition(null);
    }

    /// <summary>The battle stands still.</summary>
    public void PrepareTransition(Action? callback)
    {
        states.Halt();
        ActionBehaviour?.StopAll();
        chat?.Leave();
        QuestBattleFsmBase.ClearSocketEvent();
        Session.Socket?.Close();
        callback?.Invoke();
    }

    protected override void PostTransitionSceneAction()
    {
        foreach (var part in new[] { SceneType.QuestPlayBattleStage, SceneType.QuestPlayBattleUI })
            if (PartOfBattle(part) is { } scene) World.Unload(scene);
        QuestBattleResourceCacheManager.Instance.Clear();
        EnemySkeletonAssetLoader.Instance.ReleaseCacheAll();
    }

    // not before the start: at a reload this is created while the old battle still stands, and only then told how it begins
    protected override void OnStarted() => Run(Begin());

    protected override void OnSuspended(bool suspended)
    {
        base.OnSuspended(suspended);
        Behaviour?.OnFocusChanged(hasFocus: !suspended);
        Behaviour?.OnPauseChanged(isPaused: suspended);
    }

    Scene? PartOfBattle(SceneType part) => World.Scenes.FirstOrDefault(scene => scene.Name == part.ToString());

    IEnumerator Begin()
    {
        World.Device.KeepAwake = true;
        ActionBehaviour = Node.Add<QuestBattleActionBehaviour>();
        while (!IsLoadCommonScene) yield return null;
        LoadingScreenView.Instance!.Show(TipsType.Quest);
        while (!SoundManager.Instance!.IsReady) yield return null;
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step =>
        {
            if (step is >= TutorialManager.TutorialType.QuestPlay1 and <= TutorialManager.TutorialType.QuestPlay3) TutorialType = step;
        }, onError: null);
        states.Begin();
    }
}
