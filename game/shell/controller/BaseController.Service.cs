using Duzoru.Config;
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
    /// <summary>What was to send her to the title while she read, or was asked whether to try again. No retry can help then.</summary>
    string? overdueError;

    public static bool errorPopupSingleton
    {
        get => SceneSession.Instance.ErrorPopupSingleton;
        set => SceneSession.Instance.ErrorPopupSingleton = value;
    }

    /// <summary>A page of the web is no place to be torn from.</summary>
    bool IsBusy => errorPopupSingleton || popupParts?.CurrentPopupList.Any(popup => IsPage(popup) && !popupParts.IsClosing(popup)) == true;

    static bool IsPage(PopupView popup) => popup.Node.Name == CommonWebViewPopupWithTitlePartsName;

    public void OnShowErrorPopup(string message, Action? okAct, Action? shown)
    {
        if (IsBusy) return;
        OpenService(CommonOKPopupName, new GeneralPopupView.InitData(message, () =>
        {
            okAct?.Invoke();
            ToTitle();
        }, null), () =>
        {
            shown?.Invoke();
            EventMask.Instance?.Hide(MaskType.Api);
        });
    }

    public void OnForceUpdatePopup()
    {
        if (!errorPopupSingleton) OpenService(ForceUpdateAndroidPopupName, new ForceUpdateAndroidPopupView.InitData(ToTitle), null);
    }

    public void OnShowBanPopup(bool isForeverBan)
    {
        if (!errorPopupSingleton) OpenService(BanPopupName, new BanPopupView.InitData(isForeverBan, ToTitle), null);
    }

    public void OnUrgentMaintenancePopup(INubboAPI call) => OnNormalMaintenancePopup(call);

    public void OnNormalMaintenancePopup(INubboAPI call)
    {
        if (!errorPopupSingleton)
            OpenService(MaintenancePopupName, new MaintenancePopupView.InitData(call.FirstResError?.field ?? "", ToTitle), null);
    }

    public void OnCommonBackToTopPopup(string message)
    {
        if (IsBusy)
        {
            overdueError ??= message;
            return;
        }
        FreeScreen();
        OpenService(CommonBackToTopPopupName, new GeneralPopupView.InitData(message, ToTitle, null), HideAllMasks);
    }

    /// <param name="isLock">Keep the player waiting after OK, until what is tried again has ended.</param>
    public virtual void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        if (IsBusy) return;
        FreeScreen();
        OpenService(CommonConfirmPopupName, new GeneralPopupView.InitData(message, () =>
        {
            // first, since what is tried again may fail within the call
            errorPopupSingleton = false;
            if (overdueError != null)
            {
                OnCommonBackToTopPopup(overdueError);
                return;
            }
            if (isLock) AppMsgPackDataApi.Lock();
            okAct();
        }, ToTitle), HideAllMasks);
    }

    /// <summary>She has read to the end, and hears now of what failed meanwhile.</summary>
    void OnPageClosed()
    {
        if (overdueError == null) AppConfig.ErrorHandler.OnPageClosed();
        else OnCommonBackToTopPopup(overdueError);
    }

    void OpenService<T>(string name, T data, Action? shown)
    {
        errorPopupSingleton = true;
        OnShowPopup(name, data, shown);
        // a scene without popups can't say it: only the way to the title is left
        if (!IsActivePopupInPopupList(name)) ToTitle();
    }

    internal void ToTitle()
    {
        errorPopupSingleton = false;
        OnTransitionSceneStart(SceneType.Login);
    }

    static void FreeScreen()
    {
        foreach (var mask in (MaskType[])[MaskType.Api, MaskType.Transition, MaskType.Scene]) EventMask.Instance?.Hide(mask);
    }

    static void HideAllMasks() => EventMask.Instance?.HideAll();
}
