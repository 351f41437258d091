using System.Numerics;
using Duzoru.Controller.Common;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common;

/// <summary>
/// What stands on the root of every popup's template. An instance serves once: it is made when the popup opens and
/// destroyed when it has closed. Override <see cref="Show{T}"/> to read the data, then call the base.
/// </summary>
public abstract class PopupView : Component
{
    public enum PopupMaskType { Default = 0, Clear = 1, HalfAlpha = 2 }

    const float ShowTime = 0.18f, HideTime = 0.2f, HideFade = 0.13f;

    float fadeDuration = 0.12f;

    /// <summary>The objects of its canvases and particles, as they were found when the popup first changed its place.</summary>
    Node[]? layers;

    [Authored(Optional = true)] PopupMaskType popupMask;

    /// <summary>What the back key may press, the first that can be pressed.</summary>
    [Authored(Optional = true)] Button?[] backKeyButtonList = [];

    protected Vector3 AppearDisappearSize = new(0.5f);

    /// <summary>The seconds of the growing or shrinking that was begun last.</summary>
    protected float AppearDisappearSpeed { get; private set; } = 0.1f;

    public PopupMaskType PopupMask => popupMask;

    /// <summary>Off when the popup couldn't do anything with its data.</summary>
    internal bool WasShown { get; private set; }

    public virtual void Show<T>(Node container, T data, Action? action) => DoShow(container, action);

    public virtual void Show(Node container, Action? action) => DoShow(container, action);

    public virtual void Hide(Action? action) => PopupAnimation(action, show: false);

    /// <summary>Another popup opened above this one.</summary>
    public virtual void OnPopupSuspend() { }

    /// <summary>The popup above this one closed.</summary>
    public virtual void OnPopupResume() { }

    /// <summary>The scene is about to go, and the popup with it: what it has borrowed must go back now.</summary>
    public virtual void OnSceneLeave() { }

    public virtual void Close() => BaseController.Instance?.OnHidePopup(this, null);

    public virtual void DoShow(Node container, Action? action)
    {
        WasShown = true;
        Node.SetParent(container);
        Node.Scale = AppearDisappearSize;
        Node.Active = true;
        PopupAnimation(action, show: true);
    }

    public virtual void PopupAnimation(Action? action, bool show)
    {
        var group = Get<Group>() ?? Node.Add<Group>();
        group.CatchesTaps = true;
        if (show) group.Alpha = 0;
        else fadeDuration = HideFade;

        AppearDisappearSpeed = show ? ShowTime : HideTime;
        var size = show ? Vector3.One : AppearDisappearSize;
        new Sequence()
            .Append(group.FadeTo(show ? 1 : 0, fadeDuration).Ease(show ? Ease.InExpo : Ease.OutExpo))
            .Join(Node.ScaleTo(size, AppearDisappearSpeed).Ease(Ease.Linear).OnComplete(() => action?.Invoke()));
    }

    /// <summary>For scenes that hand the back key on to their popup.</summary>
    public virtual void OnClickAndroidBackKey() => ClickBackKeyEvent();

    public void ClickBackKeyEvent()
    {
        var button = backKeyButtonList.FirstOrDefault(static button => button is { Node.Active: true, Enabled: true, Interactable: true });
        button?.Node.Tell<ITapHandler>(handler => handler.OnPointerClick(World.Pointer));
    }

    public void EnableCanvasParticleObjects() => SetLayersActive(true);
    public void DisableCanvasParticleObjects() => SetLayersActive(false);

    /// <summary>The title's own sounds may not be there yet.</summary>
    protected void SilenceInTitle(params ReadOnlySpan<HidePagePopupButton?> buttons)
    {
        if (Scene?.Name != nameof(SceneType.Login)) return;
        foreach (var button in buttons) button?.Get<SoundEventTrigger>()?.Destroy();
    }

    void SetLayersActive(bool active)
    {
        layers ??= [.. Node.FindAllDown<Component>(inactiveToo: true)
            .Where(static part => part is Canvas or ParticleSystem)
            .Select(static part => part.Node)];
        foreach (var layer in layers)
            if (layer.IsAlive()) layer.Active = active;
    }
}
