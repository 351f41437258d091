using System.Collections;
using Duzoru.ControllerExtension.Footer;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Login;
using Duzoru.EventHandler.Transfer;
using Duzoru.View.Common;
using Engine;
using Zephan.Analytics;

namespace Duzoru.Controller.Common;

/// <summary>
/// Every scene has one of these, on an object of its own. It brings the scene in, leads to others and back, opens popups,
/// and hears of every button: a button hands its tap to whatever component of this object understands it.
/// </summary>
/// <remarks>
/// A file for each subject: Transition (to other scenes and back), History (which scenes the way back knows), Popups, Messages
/// (popups that say or ask something), Service (those that lead to the title), WebView, Bars, Sound, Stage, BackKey. What needs a
/// feature lies in that feature's folder: Chat, Header (in guild), Conversation (in story); Debug lies in game/debug.
/// </remarks>
public abstract partial class BaseController : Component, ITransitionSceneStartEventHandler, ITransitionInitialize, IFooterEventHandler,
    IPopupShowEventHandler, IPopupHideEventHandler, IStoreOpenEventHandler, IOfficialSiteEventHandler,
    ITransferAgreeEventHandler, ICoroutineEventHandler
{
    public const float TransitionTime = 0.25f;

    /// <summary>What comes in and goes out with the scene: its animator knows "TransitionIn" and "TransitionOut".</summary>
    [Authored(Optional = true)] protected Node? pageParts;

    [Authored(Optional = true)] protected PopupList? popupParts;

    /// <summary>For scenes made for the usual shape of a screen: on a taller one, belts cover the rest.</summary>
    [Authored(Optional = true)] bool isShowBelt;

    /// <summary>Keeps the footer's marks up to date. Battles and their like do without.</summary>
    protected FooterControllerExtension? footerExtension;

    /// <summary>The scene that is being played. While one follows another, the old one until it has gone.</summary>
    public static BaseController? Instance
    {
        get
        {
            var scenes = SceneSession.Instance;
            if (!scenes.Controller.IsAlive()) scenes.Controller = World.Current.Find<BaseController>();
            return scenes.Controller;
        }
    }

    /// <summary>Whether the bars and popups that all scenes share are there.</summary>
    public static bool IsLoadCommonScene
    {
        get => SceneSession.Instance.IsLoadCommonScene;
        set => SceneSession.Instance.IsLoadCommonScene = value;
    }

    public virtual bool IsViewHeader => true;
    public virtual bool IsViewFooter => true;

    /// <summary>Off for scenes that let themselves in with <see cref="StartTransitionInAnimation"/> once they are ready.</summary>
    public virtual bool IsAutoTransition => true;

    /// <summary>Receives what the scene was entered with.</summary>
    public virtual void Initialize(BaseInitialData data) { }

    public virtual void OnEnterState(string previousStateName, string currentStateName) { }
    public virtual void OnEnterState(Animator animator, StateInfo state, int layer) { }
    public virtual void OnExitState(Animator animator, StateInfo state, int layer) { }

    protected override void OnCreated()
    {
        if (!Config.AppDefine.Holds<Config.AppDefine.FooterPollingOffSceneType>(SceneName))
        {
            footerExtension = Node.Add<FooterControllerExtension>();
            footerExtension.StartFooterPolloing(null);
        }
        if (IsAutoTransition) StartTransitionInAnimation();
        if (queueDatas.Count == 0 && SceneName != nameof(Config.AppDefine.SceneType.Login)) queueDatas.Add(new(SceneName, new()));
        if (IsLoadCommonScene) JoinCommonScene();
        else Run(LoadCommonScene());
        ZephanAnalytics.Instance.Tracker?.LogScreen(SceneName);
    }

    protected override void OnDestroyed()
    {
        // a popup that was still moving can't lower it any more
        if (isPopupMoving) World.Find<EventMask>()?.Hide(MaskType.Scene);
    }

    /// <summary>What a failed routine has covered nobody else would uncover, and then no button led away from here.</summary>
    protected override void OnRoutineFailed()
    {
        if (asyncOperation != null) return;
        EventMask.Instance?.Hide(MaskType.Transition);
        EventMask.Instance?.Hide(MaskType.Scene);
    }

    /// <summary>Hands an event to the scene: each component on the controller's own object that understands it is told.</summary>
    public static void Tell<T>(Action<T> call) where T : class => Instance?.Node.Tell(call);

    public void StartCoroutineFromController(IEnumerator routine) => Run(routine);

    /// <summary>For a scene object that carries several controllers: one takes over from the others.</summary>
    public T SwitchController<T>() where T : BaseController
    {
        foreach (var controller in Node.GetAll<BaseController>()) controller.Enabled = controller is T;
        var chosen = Get<T>()!;
        SceneSession.Instance.Controller = chosen;
        return chosen;
    }

    string SceneName => Scene!.Name;

    IEnumerator LoadCommonScene()
    {
        yield return null;
        const string common = nameof(Config.AppDefine.SceneType.Common);
        var load = World.Load(common);
        yield return load;
        // its objects have made themselves lasting by now
        if (load.Scene is { } scene) World.Unload(scene);
        IsLoadCommonScene = true;
        JoinCommonScene();
    }

    void JoinCommonScene()
    {
        popupParts?.Init(null);
        SetupBars();
        if (PopupManager.Instance is { } shared) AddPopupViewList(shared.GetPopupViewList());
        PlayBgm();
    }
}
