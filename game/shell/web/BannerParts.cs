using Engine;

namespace Duzoru.View.WebView;

/// <summary>Shows what the game server has to advertise, in the place of its object.</summary>
public sealed class BannerParts : Component
{
    [Authored(Optional = true)] string url = "/web/banner/get_banner_data";

    /// <summary>Where it lay on the screen when it started, in pixels from the middle. The page itself follows the object.</summary>
    public WebViewLayout.Size? InitialSize { get; private set; }

    public void SetUrl(string url) => this.url = url;

    protected override void OnStarted()
    {
        var canvas = Node.FindUp<Canvas>()!;
        var scale = canvas.ScaleFactor;
        var size = Node.Area!.Size * scale;
        var place = canvas.Node.ToLocal(Node.WorldPosition) * scale;
        InitialSize = new(WebViewLayout.Anchor.Center, (int)size.X, (int)size.Y, (int)place.X, (int)-place.Y);
        Node.Add<WebViewParts>().SetWebView(url, size: null, isTransparent: true);
    }
}
