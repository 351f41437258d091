using Duzoru.EventHandler.WebView;
using Duzoru.View.WebView;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController : IWebViewEventHandler
{
    public void OnShowWebView(string pageWebViewName, string url, Action? closeAction, string? headerText) =>
        OnShowPopup(pageWebViewName, new WebViewPopupParts.InitData(url, closeAction, headerText), null);
}
