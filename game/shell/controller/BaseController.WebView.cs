using System.Collections;
using Duzoru.Config;
using Duzoru.EventHandler.WebView;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController : IWebViewEventHandler
{
    const string StoreUrl = "/web/site/store";

    public virtual void OnClickStoreOpen() => OpenPage(StoreUrl, "ストア");
    public virtual void OnClickOfficialSiteOpen() => OpenPage(AppDefine.OfficialSiteUrl, "公式サイト");
    public virtual void LaunchAgreePopup() => OnShowPopup("DataTransferAgreePopup", null);
    public virtual void OnClickAgreeOk() => OnTransitionSceneStart("DataTransfer");

    /// <summary>
    /// A page that opens by itself waits until the player has answered the game's question. The popup of a player who is locked
    /// out asks nothing, and has a button to such a page: that one opens at once.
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

    /// <summary>At once, also over the popup that asks for a newer game.</summary>
    void OpenPage(string url, string title) =>
        OnShowPopup(CommonWebViewPopupWithTitlePartsName, new WebViewPopupParts.InitData(url, null, title), null);
}
