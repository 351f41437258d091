using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.WebView;

/// <summary>A page of the game server in a popup.</summary>
public sealed class WebViewPopupParts : PopupView
{
    /// <param name="url">A path on the game server.</param>
    /// <param name="headerText">Without one there is no title.</param>
    public sealed record InitData(string url, Action? closeAction, string? headerText);

    string url = "";

    [Authored] WebViewParts webViewParts = null!;
    [Authored] HidePagePopupButton cancelBtn = null!;
    [Authored(Optional = true)] Node? commonWebViewPopupHeader;
    [Authored(Optional = true)] Text? headerHeadingText;

    public override void Close() => ClickBackKeyEvent();

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData page) return;
        SilenceInTitle(cancelBtn);
        url = page.url;
        commonWebViewPopupHeader?.Active = !string.IsNullOrEmpty(page.headerText);
        headerHeadingText?.Content = page.headerText ?? "";
        if (page.closeAction != null) cancelBtn.SetAction(page.closeAction);
        base.Show(container, data, action);
    }

    /// <summary>Nothing comes any more; what is there fades with the popup.</summary>
    public void OnClickClose() => webViewParts.Stop();

    protected override void OnStarted()
    {
        cancelBtn.Get<Button>()!.OnClick.Add(OnClickClose);
        webViewParts.SetWebView(url, size: null, isTransparent: true);
    }
}
