/*
 * Creates a child page for itself, frames it on a given rectangle and loads an address there. Each
 * finished load sets whether the page is visible, so a failed one leaves it hidden.
 */
using Engine;

namespace Zephan.ZephanWebView;

/// <summary>Brings a page of its own, to be shown on any rectangle.</summary>
public sealed class WebViewHolder : Component
{
    WebViewEx webview = null!;

    public void RenderOnTarget(string url, Area rt, Canvas? canvas)
    {
        webview.Url = url;
        webview.targetCanvas = canvas ?? rt.Node.FindUp<Canvas>();
        webview.targetRectTransform = rt;
        webview.UpdateLayout();
        webview.Load();
    }

    protected override void OnCreated()
    {
        webview = Node.AddChild("Webview").Add<WebViewEx>();
        webview.OnLoadComplete.Add(loaded => webview.Visible = loaded.Success);
    }
}
