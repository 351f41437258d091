using Engine;

namespace Duzoru.View.WebView;

/// <summary>Shows what the game server has to advertise, in the place of its object.</summary>
public sealed class BannerParts : Component
{
    [Authored(Optional = true)] string url = "/web/banner/get_banner_data";

    public void SetUrl(string url) => this.url = url;

    protected override void OnStarted() => Node.Add<WebViewParts>().SetWebView(url, size: null, isTransparent: true);
}
