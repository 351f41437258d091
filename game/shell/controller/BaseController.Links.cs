/*
 * Handles links that lead out of a scene's normal flow. The store and the official site open in
 * the web view popup through OpenPage, each with its title, while the agreement has a popup of its
 * own and OnClickAgreeOk moves on to the data transfer scene.
 */
using Duzoru.Config;
using Duzoru.View.WebView;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    /// <summary>
    /// A path without a host, handed on as it is.
    /// </summary>
    const string StoreUrl = "/web/site/store";

    public virtual void OnClickStoreOpen() => OpenPage(StoreUrl, "ストア");
    public virtual void OnClickOfficialSiteOpen() => OpenPage(AppDefine.OfficialSiteUrl, "公式サイト");
    public virtual void LaunchAgreePopup() => OnShowPopup("DataTransferAgreePopup", null);
    public virtual void OnClickAgreeOk() => OnTransitionSceneStart("DataTransfer");

    /// <summary>At once, also over the popup that asks for a newer game.</summary>
    void OpenPage(string url, string title) =>
        OnShowPopup(CommonWebViewPopupWithTitlePartsName, new WebViewPopupParts.InitData(url, null, title), null);
}
