/*
 * Shows the server's debug page in a web view as soon as it starts, and on closing stops that view
 * before destroying its own node.
 */
using Duzoru.Model.User;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.Development.View;

public sealed class DebugToolParts : Component
{
    [Authored] WebViewParts debugToolMainParts = null!;
    [Authored(Optional = true)] public string Url { get; set; } = "/web/debug/index";

    /// <summary>
    /// For user 42 the default address becomes /web/debug/index?userId=42; without a user of one's
    /// own it stays bare.
    /// </summary>
    public string GetUrl() => UserModelRepository.Instance.GetOwn() is { } user ? $"{Url}?userId={user.UserId}" : Url;

    public void OnClickClose()
    {
        debugToolMainParts.Stop();
        Node.Destroy();
    }

    protected override void OnStarted() => debugToolMainParts.SetWebView(GetUrl(), size: null, isTransparent: true);
}
