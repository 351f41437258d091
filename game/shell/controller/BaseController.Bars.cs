/*
 * Controls the header, footer and belt that scenes share, according to what the current scene
 * wants to show. SetupBars sets them all for the scene, starts the header's update and then has
 * the tutorial check decide on the masks. The bars are singletons, and calls to one that doesn't
 * exist are skipped.
 */
using Duzoru.Manager.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Common.Header;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    public enum FooterButtonType
    {
        MyPage = 0,
        Quest = 1,
        Card = 2,
        Gacha = 3,
        Member = 4,
        Menu = 5,
        Chat = 6,
    }

    /// <summary>Ends when the player's guild is known, if it had to be asked for.</summary>
    protected Routine? headerUpdate;

    public void ShowHeader() => HeaderCanvas.Instance?.Show();
    public void ShowFooter() => FooterCanvas.Instance?.Show();
    public void HideHeader() => HeaderCanvas.Instance?.Hide();
    public void HideFooter() => FooterCanvas.Instance?.Hide();

    [Spare]
    public void ShowHeaderAndFooter()
    {
        ShowHeader();
        ShowFooter();
    }

    [Spare]
    public void HideHeaderAndFooter()
    {
        HideHeader();
        HideFooter();
    }

    /// <summary>
    /// Masks only the bars that this scene shows; HideMaskHeaderAndFooter follows the same rule.
    /// </summary>
    public void ShowMaskHeaderAndFooter()
    {
        if (IsViewHeader) HeaderCanvas.Instance?.ShowMask();
        if (IsViewFooter) FooterCanvas.Instance?.ShowMask();
    }

    public void HideMaskHeaderAndFooter()
    {
        if (IsViewHeader) HeaderCanvas.Instance?.HideMask();
        if (IsViewFooter) FooterCanvas.Instance?.HideMask();
    }

    public void OnSetFooterPopup(PopupView[] popupViews)
    {
        // Only logs and goes on; AddPopupViewList then drops the popups, as there is nothing to
        // hold them.
        if (popupParts == null) Log.Error("フッターのあるシーンではPopupPartsを必ず設定してください！！" + Node.Name);
        AddPopupViewList(popupViews);
    }

    public void OnClickFooterButton(FooterButtonType type)
    {
        // Chat is the only button acted on here; the other types pass without effect.
        if (type == FooterButtonType.Chat) OpenChat();
    }

    void SetupBars()
    {
        Log.Debug($"Header is visible {IsViewHeader}");
        Log.Debug($"footer is visible {IsViewFooter}");
        // battles have no footer, and open the chat all the same; asked first, for a hidden footer can't be found
        if (IsViewFooter || popupParts != null) FooterPopupList.Instance?.OnGetFooterPopup(this);
        HeaderCanvas.Instance?.SetActive(IsViewHeader);
        FooterCanvas.Instance?.SetActive(IsViewFooter);
        if (isShowBelt) CommonBelt.Instance?.Show();
        else CommonBelt.Instance?.Hide();
        // Runs alongside the rest of the setup; the routine is kept so that scenes can wait for
        // it.
        headerUpdate = Run(AsyncUpdateHeader());
        MaskBarsInTutorial();
        // Comes after SetActive, so the footer is already active when it learns of the new scene.
        if (IsViewFooter) FooterCanvas.Instance?.OnSceneTransition(SceneName);
    }

    /// <summary>A new player is led, and shall not stray.</summary>
    void MaskBarsInTutorial()
    {
        // Without a session, or at the login, no question is asked and the masks stay as they are.
        if (!NubboUserInfo.HasSessionId || SceneName == nameof(SceneType.Login)) return;
        TutorialManager.Instance?.IsTutorial(isTutorial =>
        {
            // The answer may come after the scene is gone, and its masks are then no longer this
            // controller's to set.
            if (!this.IsAlive()) return;
            if (isTutorial) ShowMaskHeaderAndFooter();
            else HideMaskHeaderAndFooter();
        });
    }
}
