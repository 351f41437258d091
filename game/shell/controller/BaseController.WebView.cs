using System.Collections;
using Duzoru.EventHandler.WebView;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController : IWebViewEventHandler
{
    /// <summary>
    /// A page that opens by itself waits until the player has answered what she is asked. Whoever is locked out is asked nothing,
    /// and her popup leads to a page.
    /// </summary>
    public void OnShowWebView(string pageWebViewName, string url, Action? closeAction, string? headerText)
    {
        Run(Steps());
        IEnumerator Steps()
        {
            if (errorPopupSingleton && !IsTopOfPopup(BanPopupName)) yield return Wait.Until(static () => !errorPopupSingleton);
            OnShowPopup(pageWebViewName, new WebViewPopupParts.InitData(url, closeAction, headerText), null);
        }
    }
}
