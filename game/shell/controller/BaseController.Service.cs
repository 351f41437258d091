using Duzoru.Net.Common;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Duzoru.View.Login.Popup;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

// Popups about the game as a whole. Only one is up at a time, and all but the retry's OK lead back to the title.
public abstract partial class BaseController
{
    public static bool errorPopupSingleton
    {
        get => Busy.IsAsked;
        set => Busy.IsAsked = value;
    }

    internal bool IsReading => popupParts?.CurrentPopupList.Any(popup => IsPage(popup) && !popupParts.IsClosing(popup)) == true;

    static bool IsPage(PopupView popup) => popup.Node.Name == CommonWebViewPopupWithTitlePartsName;

    public void OnShowErrorPopup(string message, Action? okAct, Action? shown)
    {
        if (!IsReading) OpenService(CommonOKPopupName, new GeneralPopupView.InitData(message, okAct + ToTitle, null), shown);
    }

    public void OnForceUpdatePopup() => OpenService(ForceUpdateAndroidPopupName, new ForceUpdateAndroidPopupView.InitData(ToTitle));

    public void OnShowBanPopup(bool isForeverBan) => OpenService(BanPopupName, new BanPopupView.InitData(isForeverBan, ToTitle));

    public void OnUrgentMaintenancePopup(INubboAPI call) => OnNormalMaintenancePopup(call);

    public void OnNormalMaintenancePopup(INubboAPI call) =>
        OpenService(MaintenancePopupName, new MaintenancePopupView.InitData(call.FirstResError?.field ?? "", ToTitle));

    public void OnCommonBackToTopPopup(string message)
    {
        if (Busy.IsPlayerTaken) Busy.Overdue ??= message;
        else OpenService(CommonBackToTopPopupName, new GeneralPopupView.InitData(message, ToTitle, null));
    }

    /// <param name="isLock">Keep the player waiting after OK, until what is tried again has ended.</param>
    public virtual void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        if (!IsReading) OpenService(CommonConfirmPopupName, new GeneralPopupView.InitData(message, () =>
        {
            // first, since what is tried again may fail within the call
            errorPopupSingleton = false;
            TellOverdue(() =>
            {
                if (isLock) Busy.AwaitHeld();
                okAct();
            });
        }, ToTitle));
    }

    /// <summary>The player has answered or read to the end, and hears now of what failed for good meanwhile.</summary>
    void TellOverdue(Action otherwise)
    {
        if (Busy.Overdue is { } message) OnCommonBackToTopPopup(message);
        else otherwise();
    }

    /// <summary>One at a time, and nothing lies over it, whatever the scene is still loading.</summary>
    void OpenService<T>(string name, T data, Action? shown = null)
    {
        if (errorPopupSingleton) return;
        errorPopupSingleton = true;
        EventMask.Instance?.HideAll();
        OnShowPopup(name, data, () =>
        {
            EventMask.Instance?.HideAll();
            shown?.Invoke();
        });
        // a scene without popups can't say it: only the way to the title is left
        if (!IsActivePopupInPopupList(name)) ToTitle();
    }

    internal void ToTitle()
    {
        errorPopupSingleton = false;
        OnTransitionSceneStart(SceneType.Login);
    }
}
