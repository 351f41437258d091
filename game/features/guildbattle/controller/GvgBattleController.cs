using System.Collections;
using Duzoru.Controller.Battle;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.Controller.GvgBattle;

public enum GvgControllerState { Default = 0, Init, Field, Siege, Recovery, Result }

public enum AttackMode { UserDriven = 0, Auto }

public enum CounterVisibility { Visible = 0, Invisible }

/// <summary>
/// The scene of a guild battle. It decides nothing: it hands what happens to the battle's current state, and clears away. Whoever
/// leads here has filled the holder; the first state adds the stage and the HUD as scenes of their own.
/// </summary>
public sealed partial class GvgBattleController : BattleController<GvgBattleChat>
{
    [Authored] BattleStateMachine states = null!;

    public static new GvgBattleController? Instance => BaseController.Instance as GvgBattleController;

    public GvgBattleSession Session { get; } = new();
    public GvgBattleFsmBase? Behaviour => states.Current as GvgBattleFsmBase;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>Nothing before it has come, and once the battle is being left.</summary>
    GvgBattleUiManager? Ui { get; set; }

    /// <summary>Begins to fetch pictures while the scene before is still going out.</summary>
    public static void LoadResourcePreTransition()
    {
        var cache = GvgBattleResourceCacheManager.Instance;
        cache.Clear();
        if (GvgBattleModelRepository.Instance.FindCurrent() == null) return;
        var favourite = GvgBattleNow.OwnGuild.FavoriteQiraMember;
        cache.Run(cache.DeckCardAssetLoad(null));
        cache.LoadQiraMemberL(favourite, static _ => { });
        cache.LoadQiraMemberL(GvgBattleNow.EnemyGuild.FavoriteQiraMember, static _ => { });
        cache.LoadQiraMemberEmotion(favourite, EmotionType.Sad, static _ => { });
        cache.LoadQiraMemberEmotion(favourite, EmotionType.Glad, static _ => { });
        cache.LoadQuizPicturesInTurn();
    }

    public IEnumerator ChatInit(Action? callback)
    {
        yield return StartChat(Ui!.BattleChatTop);
        callback?.Invoke();
    }

    /// <summary>From here on popups open in the HUD's list, which also knows the battle's own.</summary>
    public void SetupPopupMap()
    {
        Ui = GvgBattleUiManager.Instance!;
        if (popupParts?.Popup == null) popupParts?.Node.DestroyNow();
        popupParts = Ui.Node.FindDown<PopupList>()!;
        popupParts.Init(null);
        AddPopupViewList(PopupManager.Instance!.GetPopupViewList());
    }

    /// <summary>No popup lies over the quiz.</summary>
    public override void OnShowPopup<T>(string pagePopupName, T data, Action? action)
    {
        base.OnShowPopup(pagePopupName, data, action);
        Ui?.QuizEnd();
    }

    public void CloseSkillDetailPopup() => popupParts?.Node.FindDown<GvgBattleSkillDetailPopupView>()?.Close();

    /// <summary>The way back is the menu's to offer.</summary>
    public override void OnTransitionSceneBackStart()
    {
        if (Behaviour is GvgBattleInitializeFsm || Ui is not { } ui) return;
        if (ui.IsMenuButtonInteractable() && !ui.IsQuizViewActive()) OnShowPopup("MenuPopup", null);
    }

    public override void OnPressAndroidBackKey()
    {
        if (popupParts?.Popup is { } popup) popup.OnClickAndroidBackKey();
        else if (chat?.GoBack() != true) OnTransitionSceneBackStart();
    }

    /// <summary>Runs before each way out: the battle stands still.</summary>
    public override void PreTransitionSceneAction()
    {
        base.PreTransitionSceneAction();
        Ui = null;
        states.Halt();
        chat?.Leave();
        GvgBattleFsmBase.ClearSocketEvent();
        Session.Socket?.Close();
    }

    protected override void PostTransitionSceneAction()
    {
        foreach (var part in new[] { SceneType.GvgBattleUI, SceneType.GvgBattleStage, SceneType.GvgBattleStageKestra })
            if (World.Scenes.FirstOrDefault(scene => scene.Name == part.ToString()) is { } scene) World.Unload(scene);
        GvgBattleResourceCacheManager.Instance.Clear();
        GvgBattleDataManager.Instance.Clear();
    }

    protected override void OnStarted() => Run(Begin());

    /// <summary>On auto the server has played the player's cards while the window was put away.</summary>
    protected override void OnSuspended(bool suspended)
    {
        base.OnSuspended(suspended);
        if (!suspended && Ui != null) Behaviour?.FetchHand();
    }

    IEnumerator Begin()
    {
        World.Device.KeepAwake = true;
        while (!IsLoadCommonScene || !SoundManager.Instance!.IsReady) yield return null;
        states.Begin();
    }
}
