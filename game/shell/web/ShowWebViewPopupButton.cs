/*
 * Builds a page's address from the set path and the own player's id when executed, then leaves the
 * opening to the controller, along with the popup's name, the close action and the header.
 */
using Duzoru.EventHandler.WebView;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.WebView;

/// <summary>Opens a page of the game server, which learns who looks at it.</summary>
public sealed class ShowWebViewPopupButton : BaseButton<IWebViewEventHandler>
{
    Action? closeAction;

    [Authored(Optional = true)] string url = "";
    [Authored(Optional = true)] string pageWebViewName = "CommonWebViewPopupWithTitleParts";
    [Authored(Optional = true)] string headerText = "";

    public void SetPagePopUpName(string webViewName) => pageWebViewName = webViewName;
    public void SetUrl(string url) => this.url = url;
    [Spare] public void SetHeaderText(string headerText) => this.headerText = headerText;
    public void SetCloseAction(Action? closeAction) => this.closeAction = closeAction;

    public override void Execute(IWebViewEventHandler controller)
    {
        // A path that already has a query is continued: "/a?b=1" becomes "/a?b=1&playerId=7",
        // while "/a" becomes "/a?playerId=7". Without an own user the path goes out as it is.
        var player = UserModelRepository.Instance.GetOwn() is { } user
            ? $"{(url.Contains('?', StringComparison.Ordinal) ? '&' : '?')}playerId={user.PlayerId}"
            : "";
        controller.OnShowWebView(pageWebViewName, url + player, closeAction, headerText);
    }
}
