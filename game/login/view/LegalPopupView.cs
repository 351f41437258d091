using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.View.Login.Popup;

/// <summary>The terms of use. They go once the server knows that the player has agreed.</summary>
public sealed class LegalPopupView : PopupView
{
    public const string Url = "/web/legal_document/getTermsDocument";

    [Authored] WebViewParts webViewParts = null!;

    /// <summary>Whoever doesn't agree goes back to the title.</summary>
    public override void Close() => BaseController.Instance?.ToTitle();

    protected override void OnStarted() => webViewParts.SetWebView(Url, size: null, isTransparent: true);
}
