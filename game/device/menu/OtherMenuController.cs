/*
 * Opens news and terms as web popups and shows the product's name and version. The achievement
 * button reaches it through IShowAchievementEventHandler, and the tap is passed on to
 * OtherMenuView, which deals with signing in.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OtherMenu;
using Duzoru.View.Login.Popup;
using Duzoru.View.OtherMenu;
using Engine;
using Zephan;

namespace Duzoru.Controller.OtherMenu;

/// <summary>What is seldom needed: news, terms, the account, achievements, the way to the title.</summary>
public sealed class OtherMenuController : BaseController, IShowAchievementEventHandler
{
    [Authored] OtherMenuView otherMenuView = null!;
    [Authored] Text version = null!;

    public void OnShowAchievementButton() => otherMenuView.OnClickAchievement();
    public void ShowNews() => OnShowWebView(CommonWebViewPopupWithTitlePartsName, "/web/announce/", null, "お知らせ");
    public void ShowTerms() => OnShowWebView(CommonWebViewPopupWithTitlePartsName, LegalPopupView.Url, null, "利用規約");
    /// <summary>
    /// ToTitle is handed over and not called, so the scene stays until the popup runs it.
    /// </summary>
    public void AskToLeave() => OnShowConfirmPopup("タイトル画面に戻りますか？", ToTitle, null, null);

    protected override void OnStarted() =>
        version.Content = $"{EngineApplicationVariables.productName}  Ver. {EngineApplicationVariables.version}";
}
