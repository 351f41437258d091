/*
 * Swaps the background by running the old page's exit and the new page's entrance side by side,
 * then destroying the old one. Add takes over the page it is given, settles any change still under
 * way, and starts Switch. Between changes only currentPageParts is set; during one, nextPageParts
 * holds the page that is coming in. A newer Add stops the running Switch, so the callback of the
 * older one is not called.
 */
using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>Holds the background behind all scenes, and moves from one to the next.</summary>
public sealed class BackCanvas : SceneSingleton<BackCanvas>
{
    const string TransitionIn = "TransitionIn", TransitionOut = "TransitionOut";

    // wide enough that a background made for the usual shape covers a tall screen
    static readonly Vector3 tallScale = new(1.25f);

    /// <summary>
    /// Set only while a change runs; Switch moves it to currentPageParts at the end.
    /// </summary>
    Node? nextPageParts;
    Routine? asyncAddCoroutine;

    [Authored(Optional = true)] Node? currentPageParts;

    public Routine? AsyncAddCoroutine
    {
        get => asyncAddCoroutine;
        // Stops the former routine, so two changes never work on the same two fields at once.
        set
        {
            asyncAddCoroutine?.Stop();
            asyncAddCoroutine = value;
        }
    }

    protected override void OnStarted() => currentPageParts?.Get<Animator>()?.SetBool(TransitionIn, true);

    /// <summary>Shows a background in place of the one before; the same one again changes nothing.</summary>
    public void Add(Node? page, Action? callback)
    {
        if (page != null)
        {
            // Instances carry the suffix "(Clone)". Without removing it, "Forest(Clone)" would not
            // match a current page named "Forest".
            page.Name = page.Name.Replace("(Clone)", "", StringComparison.Ordinal);
            if (currentPageParts.IsAlive() && currentPageParts.Name == page.Name)
            {
                // The new instance is not needed, so it is destroyed here, and the callback runs
                // at once without any animation.
                page.Destroy();
                callback?.Invoke();
                return;
            }
            page.SetParent(Node);
        }
        // Both alive means that the last change was cut short. Its old page goes now and its new
        // one counts as current; otherwise the next line would lose hold of that page and leave it
        // in the scene.
        if (currentPageParts.IsAlive() && nextPageParts.IsAlive())
        {
            currentPageParts.Destroy();
            currentPageParts = nextPageParts;
        }
        nextPageParts = page;
        if (page != null) page.Scale = ScaleOf(page);
        // Stops the old routine before Run is called. Assigning the new one alone would call Run
        // first and stop the old one only afterwards.
        AsyncAddCoroutine = null;
        AsyncAddCoroutine = Run(Switch(callback));
    }

    /// <summary>
    /// A scaler on the page decides for both screen shapes; without one it is 1.25 on tall screens
    /// and 1 on the others.
    /// </summary>
    static Vector3 ScaleOf(Node page)
    {
        var scaler = page.Get<BackCanvasScaler>();
        return PlatformUtil.IsTallerThanBaseResolution() ? scaler?.GetIPhoneXScale() ?? tallScale : scaler?.GetNormalScale() ?? Vector3.One;
    }

    IEnumerator Switch(Action? callback)
    {
        var leaving = currentPageParts?.Get<Animator>();
        var coming = nextPageParts?.Get<Animator>();
        leaving?.SetBool(TransitionOut, true);
        coming?.SetBool(TransitionIn, true);
        // Both animations already run by now, so the two waits together last as long as the longer
        // one. A NormalizedTime of 1 means played through once; a page without an Animator isn't
        // waited for.
        if (leaving != null) yield return Wait.Until(() => leaving.State().NormalizedTime >= 1);
        if (coming != null) yield return Wait.Until(() => coming.State().NormalizedTime >= 1);

        // When Add was given null, the next page is null too, and the canvas ends up empty.
        currentPageParts?.Destroy();
        (currentPageParts, nextPageParts) = (nextPageParts, null);
        callback?.Invoke();
    }
}

/// <summary>For backgrounds that need other sizes than usual.</summary>
public sealed class BackCanvasScaler : Component
{
    [Authored(Optional = true)] Vector3 normalScale = Vector3.One;
    [Authored(Optional = true)] Vector3 iphoneXScale = Vector3.One;

    public Vector3 GetNormalScale() => normalScale;
    public Vector3 GetIPhoneXScale() => iphoneXScale;
}
