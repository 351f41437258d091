using System.Collections;
using Duzoru.Controller.Common;
using Engine;
using LumoCommon;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Common;

/// <summary>
/// A scene's open popups, the newest on top, each with a mask behind it. Scenes open and close popups through their
/// controller, which keeps the player's fingers away while one moves.
/// </summary>
public sealed class PopupList : SceneSingleton<PopupList>
{
    const float MaskFade = 0.15f;

    /// <summary>Those on their way out, with what is to happen then.</summary>
    readonly Dictionary<PopupView, Action?> closing = [];

    /// <summary>Of the popup that has closed last. It may be gone.</summary>
    Node? lastMask;

    /// <summary>What the masks are copies of.</summary>
    [Authored(Optional = true)] Image? pagePopupMask;

    [Authored(Optional = true)] PopupView[] pagePopupList = [];

    Node Container => Node;

    [Spare] public PopupView[] PagePopupList() => pagePopupList;

    public IReadOnlyList<PopupView> CurrentPopupList =>
        [.. Container.Children.Select(static child => child.Get<PopupView>()).OfType<PopupView>()];

    /// <summary>The one on top.</summary>
    public PopupView? Popup => CurrentPopupList.LastOrDefault();

    /// <summary>Also finds a popup by a part of its name, and one that is hidden for now.</summary>
    public bool IsActivePopup(string popupName) =>
        CurrentPopupList.Any(popup => popup.Node.Name.Contains(popupName, StringComparison.Ordinal));

    internal bool IsClosing(PopupView popup) => closing.ContainsKey(popup);

    public void Init(Action? callback)
    {
        pagePopupMask ??= Container.FindDown<PopupBackgroundMask>(inactiveToo: true)?.Get<Image>();
        Run(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Until(static () => LocalImageAssetProvider.Provided != null);
            if (pagePopupMask != null) pagePopupMask.Sprite = LocalImageAssetProvider.Provided!.GetPopupMaskImage();
            callback?.Invoke();
        }
    }

    /// <summary>Adds templates; one that is known already keeps its place.</summary>
    public void Add(IEnumerable<PopupView?> additivePopupList) =>
        pagePopupList = [.. pagePopupList.Concat(additivePopupList).OfType<PopupView>().Distinct()];

    /// <returns>Whether a popup opened. Only then is the action called, when it has come to rest.</returns>
    public bool Show(string name, Action? action) => Open(name, popup => popup.Show(Container, action));

    public bool Show<T>(string name, T data, Action? action) => Open(name, popup => popup.Show(Container, data, action));

    /// <summary>One that is closed twice goes once, and both hear of it.</summary>
    public void Hide(PopupView popupView, Action? action)
    {
        if (closing.TryAdd(popupView, action)) popupView.Hide(() => Remove(popupView));
        else closing[popupView] += action;
    }

    public PopupView? Create(string name)
    {
        if (Array.Find(pagePopupList, template => template.Node.Name == name) is not { } template) return null;
        var popup = template.Node.Copy(Container);
        popup.Name = name;
        popup.Active = false;
        return popup.Get<PopupView>();
    }

    /// <summary>Catches every tap beside the popup that it belongs to.</summary>
    public Image? CreateMask()
    {
        if (pagePopupMask?.Node.Copy(Container) is not { } mask) return null;
        mask.Active = true;
        var image = mask.Get<Image>()!;
        // a popup may open in its scene's first frame, before Init has dressed the original; bare, the mask would be a white wall
        image.Sprite ??= LocalImageAssetProvider.Provided?.GetPopupMaskImage();
        return image;
    }

    public Node? GetMask(PopupView popup) =>
        Container.Children.ElementAtOrDefault(popup.Node.Index - 1) is { } before && before.Get<PopupBackgroundMask>() != null
            ? before
            : null;

    public void SetupMaskColor(Image mask, PopupView.PopupMaskType maskType)
    {
        mask.Enabled = true;
        mask.Color = GetRgbColor(maskType switch
        {
            PopupView.PopupMaskType.HalfAlpha => TextColor.HalfAlpha,
            PopupView.PopupMaskType.Clear => TextColor.Alpha,
            _ => TextColor.White,
        });
    }

    /// <summary>Only the popup in front has its canvases on.</summary>
    public void SetupPopupElementVisibility(PopupView? frontestPopup)
    {
        frontestPopup?.EnableCanvasParticleObjects();
        foreach (var popup in CurrentPopupList)
            if (popup != frontestPopup) popup.DisableCanvasParticleObjects();
    }

    bool Open(string name, Action<PopupView> show)
    {
        // but what the player reads on a page may be the way to a newer game
        if (name != BaseController.CommonWebViewPopupWithTitlePartsName && BaseController.Instance?.IsOpenServiceErrorPopup() == true)
            return false;
        var below = Popup;
        var mask = CreateMask();
        if (Create(name) is not { } popup)
        {
            Log.Error($"{Path} doesn't list the popup {name}");
            mask?.Node.DestroyNow();
            return false;
        }
        lastMask?.DestroyNow();
        below?.OnPopupSuspend();
        SetupPopupElementVisibility(popup);
        if (mask != null) SetupMaskColor(mask, popup.PopupMask);

        show(popup);
        if (popup.WasShown)
        {
            // a finger that has opened it by resting would drag what lies behind it, and one that clicks twice would answer it unread
            World.Pointer.Interrupt(popup.Node);
            return true;
        }

        Log.Error($"{name} can't be opened with the data that it was given");
        Remove(popup);
        return false;
    }

    void Remove(PopupView closed)
    {
        var below = Container.Children.Take(closed.Node.Index).Select(static child => child.Get<PopupView>())
            .LastOrDefault(static popup => popup != null);
        var mask = lastMask = GetMask(closed);
        below?.OnPopupResume();
        SetupPopupElementVisibility(below);
        // a popup that this opens comes above the closing one, which then goes from under it
        while (closing.GetValueOrDefault(closed) is { } action)
        {
            closing[closed] = null;
            action();
        }
        closing.Remove(closed);
        closed.Node.DestroyNow();
        if (mask.IsAlive()) FadeOut(mask.Get<Image>()!);
    }

    /// <summary>
    /// Slowly at first: the next popup often comes a few frames later, when the server has answered, and the screen would flash.
    /// </summary>
    static void FadeOut(Image mask)
    {
        mask.CatchesTaps = false;
        mask.FadeTo(0, MaskFade).Ease(Ease.InExpo).OnComplete(mask.Node.Destroy);
    }
}

/// <summary>Marks the picture that popups lay behind them.</summary>
public sealed class PopupBackgroundMask : Component;
