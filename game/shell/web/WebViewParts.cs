using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;
using Zephan.ZephanWebView;

namespace Duzoru.View.WebView;

/// <summary>
/// Shows a page of the game server in its object, with the player's session, and does what the page's links ask for:
/// another scene, another page, or a place beyond the game.
/// </summary>
public sealed class WebViewParts : Component
{
    const string ViewName = "WebView", SessionCookie = "PHPSESSID";

    WebViewEx? webView;

    [Authored(Optional = true)] LoadingIcon? loadingIcon;

    /// <summary>Takes the page's place when it can't be had.</summary>
    [Authored(Optional = true)] Node? failure;

    /// <param name="url">A path on the game server.</param>
    /// <param name="size">A frame on the screen; without one the page fills its object.</param>
    public void SetWebView(string url, WebViewLayout.Size? size, bool isTransparent)
    {
        var view = webView ??= CreateView();
        SyncSessionId();
        if (size != null)
        {
            view.scaleMode = WebViewLayout.ScaleMode.BySize;
            view.size = size;
        }
        if (isTransparent) view.Background = Color.Clear;
        Load(url);
    }

    public void SyncSessionId()
    {
        if (NubboUserInfo.SessionId is { Length: > 0 } session)
            PageLoader.SetCookie(AppUrl.GetGameServerDomain(), "/", SessionCookie, session);
    }

    public void Stop() => webView?.Stop();

    public void OnPressAndroidBackKey() => BaseController.Instance?.OnPressAndroidBackKeyInWebView();

    WebViewEx CreateView()
    {
        var view = (Node.Find(ViewName) ?? Fill(Node.AddChild(ViewName))).Add<WebViewEx>();
        view.OnLoadComplete.Add(end => OnLoadComplete(view, end.Success, end.Error));
        view.OnMessage.Add(message => OnReceivedMessage(view, message));
        return view;
    }

    static Node Fill(Node node)
    {
        node.Area!.AnchorMin = default;
        node.Area.AnchorMax = System.Numerics.Vector2.One;
        return node;
    }

    void Load(string path)
    {
        loadingIcon?.Show();
        failure?.Active = false;
        webView!.Url = AppUrl.GetApiUrl(path);
        webView.Load();
    }

    void OnLoadComplete(WebViewEx view, bool success, string errorMessage)
    {
        loadingIcon?.Hide();
        view.Visible = success;
        if (success) return;
        Log.Warning($"Something wrong in webview loading: {errorMessage}");
        failure?.Active = true;
    }

    void OnReceivedMessage(WebViewEx view, PageMessage message)
    {
        // whatever else a view may come to show has no say here
        if (!PageLinks.IsOwn(new Uri(view.Url))) return;
        switch (message.Path)
        {
            case "transition": Transition(message); break;
            case "transitionWeb": TransitionToWebPage(message); break;
            case "move": Link(message.Args.GetValueOrDefault("web")); break;
        }
    }

    void Transition(PageMessage message)
    {
        Stop();
        if (PageLinks.Find(message.Args) is not var (scene, data))
        {
            Log.Warning($"A page leads nowhere: {message.Raw}");
            return;
        }
        BaseController.Tell<ITransitionSceneStartEventHandler>(controller =>
        {
            if (data == null) controller.OnTransitionSceneStart(scene);
            else controller.OnTransitionSceneStart<BaseController>(scene, data, null, 0);
        });
    }

    void TransitionToWebPage(PageMessage message)
    {
        Stop();
        if (message.Args.GetValueOrDefault("url") is { } path && PageLinks.IsOwnPath(path)) Load(path);
        else Log.Warning($"A page leads to none of the game's own: {message.Raw}");
    }

    /// <param name="url">Without its scheme.</param>
    void Link(string? url)
    {
        if (!string.IsNullOrEmpty(url)) World.Device.OpenLink(AppUrl.WebUrlScheme + url);
    }
}
