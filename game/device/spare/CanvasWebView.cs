using System.Collections;
using Engine;

namespace Zephan.ZephanWebView;

/// <summary>A page that keeps from the screen's edges what its own rectangle keeps from its parent's.</summary>
public sealed class CanvasWebView : Component
{
    WebViewEx page = null!;

    [Authored(Optional = true)] string url = "";
    [Authored(Optional = true)] bool loadOnStart;
    [Authored(Optional = true)] bool needReset;

    public void ResetSize()
    {
        if (!needReset) return;
        needReset = false;
        // our canvases know one way of scaling: by the screen's width
        if (Node.FindUp<Canvas>() is not { ScaleFactor: var scale } || Node.Area is not { } area) return;
        var (lower, upper) = (area.OffsetMin * scale, area.OffsetMax * scale);
        page.ForceUpdateInsets(new(top: (int)-upper.Y, left: (int)lower.X, bottom: (int)lower.Y, right: (int)-upper.X));
    }

    // on an object of its own: placing the page must not move the rectangle that it follows
    protected override void OnCreated() => page = Node.AddChild("Page").Add<WebViewEx>();

    protected override void OnStarted()
    {
        if (loadOnStart)
        {
            page.Url = url;
            page.Load();
        }
        ResetSize();
    }

    protected override void OnResized()
    {
        Run(Steps());

        IEnumerator Steps()
        {
            needReset = true;
            yield return Wait.EndOfFrame;
            ResetSize();
        }
    }
}
