namespace Duzoru.EventHandler.WebView;

public interface IWebViewEventHandler
{
    /// <param name="pageWebViewName">The popup to show it in.</param>
    /// <param name="url">A path on the game server.</param>
    void OnShowWebView(string pageWebViewName, string url, Action? closeAction, string? headerText);
}
