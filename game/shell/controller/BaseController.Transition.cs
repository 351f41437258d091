using System.Collections;
using Duzoru.Config;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Engine;
using Zephan.Reflector;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    const string SceneMissing = "この画面は見つかりませんでした";

    bool isBackStartLock;

    /// <summary>The scene that this one makes room for.</summary>
    SceneLoad? asyncOperation;

    /// <summary>Runs before every transition: scenes stop what they have going.</summary>
    public virtual void PreTransitionSceneAction() { }

    /// <summary>Runs when the next scene stands in its place. What was to be seen until then goes here.</summary>
    protected virtual void PostTransitionSceneAction() { }

    /// <summary>
    /// What the player is asked, or what is saved, before she leaves, whichever way she takes. The way to the title passes it by:
    /// errors lead there.
    /// </summary>
    /// <param name="leave">Not called if she stays.</param>
    protected virtual void BeforeLeaving(Action leave) => leave();

    public void OnTransitionSceneStart(SceneType type) => OnTransitionSceneStart(type.ToString());

    public virtual void OnTransitionSceneStart(string sceneName) =>
        Leave(sceneName, scene => TransitionSequence(new(scene, new()), TransitionTime, isRecorded: true, null));

    public virtual void OnTransitionSceneStart<T>(string sceneName, BaseInitialData? data, Action? callback, float time)
        where T : BaseController =>
        Leave(sceneName, scene => TransitionSequence(new(scene, data), time, isRecorded: true, () =>
        {
            HandOver<T>(data);
            callback?.Invoke();
        }));

    /// <summary>Leads to a scene that begins with something.</summary>
    public void GoTo(SceneType scene, BaseInitialData? data) => GoTo(scene.ToString(), data);
    public void GoTo(string scene, BaseInitialData? data) => OnTransitionSceneStart<BaseController>(scene, data, null, TransitionTime);

    /// <summary>Goes back to the scene before. Where there is none, the player is asked whether to quit.</summary>
    public virtual void OnTransitionSceneBackStart()
    {
        if (isBackStartLock || asyncOperation != null) return;
        if (SceneBefore == null)
        {
            OnShowAppQuitPopup();
            return;
        }
        BeforeLeaving(() =>
        {
            if (isBackStartLock || asyncOperation != null) return;
            isBackStartLock = true;
            RemoveLastInitialData();
            queueDatas.RemoveAll(static entry => noBackSceneList.Contains(entry.scene));
            var before = queueDatas[^1];
            // at once: what a tap opened now would go with this scene
            EventMask.Instance?.Show(MaskType.Transition);
            Run(PrepareTransition(() =>
            {
                PreTransitionSceneAction();
                isBackStartLock = false;
                Run(TransitionSequence(before, TransitionTime, isRecorded: false, () => HandOver<BaseController>(before.initial)));
            }));
        });
    }

    /// <summary>For a way back: an open popup goes before the scene does.</summary>
    protected void ClosePopupOr(Action leave)
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else leave();
    }

    /// <summary>Loads a scene that becomes a part of this one.</summary>
    public virtual void OnAddSceneStart(string sceneName, Action? callback)
    {
        Run(Steps());
        IEnumerator Steps()
        {
            yield return World.Load(sceneName);
            callback?.Invoke();
        }
    }

    public void StartTransitionInAnimation()
    {
        pageParts?.Get<Animator>()?.SetBool("TransitionIn", true);
        if (IsLoadCommonScene) EventMask.Instance?.Hide(MaskType.Transition);
    }

    public void StartTransitionOutAnimation() => pageParts?.Get<Animator>()?.SetBool("TransitionOut", true);

    void Leave(string sceneName, Func<string, IEnumerator> change)
    {
        if (asyncOperation != null) return;
        if (DebugScenes.IsClosed(sceneName))
        {
            OnTransitionSceneStart(SceneType.MyPage);
            return;
        }
        sceneName = SceneNames.Resolve(sceneName);
        if (!World.Files.HasScene(sceneName))
        {
            Log.Warning($"{Path}: there is no scene \"{sceneName}\"");
            OnShowOkPopup(SceneMissing, null, null);
            return;
        }
        if (sceneName == nameof(SceneType.Login)) Go();
        else BeforeLeaving(Go);

        void Go()
        {
            if (asyncOperation != null) return;
            EventMask.Instance?.Show(MaskType.Transition);
            FooterCanvas.Instance?.OnLeave(sceneName);
            MemberVoices.StopAll();
            PreTransitionSceneAction();
            Run(PrepareTransition(() => Run(change(sceneName))));
        }
    }

    /// <summary>Lets go of what belongs to this scene alone, before the next one comes.</summary>
    IEnumerator PrepareTransition(Action next)
    {
        LeaveChat();
        yield return null;
        footerExtension?.StopFooterPolling();
        ReflectorConnector.Instance.Close();
        Ties.ReleasePictures();
        next();
    }

    IEnumerator TransitionSequence(QueueData target, float time, bool isRecorded, Action? entered)
    {
        if (asyncOperation != null) yield break;
        if (isRecorded) Remember(target);
        StartTransitionOutAnimation();
        var load = asyncOperation = World.Load(target.scene, letIn: false);
        yield return Wait.Seconds(time);
        // before the next scene may raise it for itself: whoever raised it in this one won't be there to lower it
        EventMask.Instance?.Hide(MaskType.Scene);
        load.LetIn = true;
        yield return load;

        if (load.Failed)
        {
            Stay(isRecorded);
            yield break;
        }
        Busy.LeaveScene();
        if (target.scene == nameof(SceneType.Login)) Busy.EndSession();
        World.MakeMain(load.Scene!);
        foreach (var popup in popupParts?.CurrentPopupList ?? []) popup.OnSceneLeave();
        PostTransitionSceneAction();
        // ends this routine too, but only after this step
        World.Unload(Scene!);
        entered?.Invoke();
    }

    static void HandOver<T>(BaseInitialData? data) where T : BaseController
    {
        if (data != null) World.Current.Find<T>()?.Initialize(data);
    }

    /// <summary>The next scene couldn't be made: this one comes in again.</summary>
    void Stay(bool isRecorded)
    {
        asyncOperation = null;
        if (isRecorded) RemoveLastInitialData();
        if (queueDatas.LastOrDefault()?.scene != SceneName) Remember(new(SceneName, new()));
        pageParts?.Get<Animator>()?.SetBool("TransitionOut", false);
        StartTransitionInAnimation();
        if (IsViewFooter) FooterCanvas.Instance?.OnSceneTransition(SceneName);
        OnShowOkPopup(SceneMissing, null, null);
    }
}
