using Zephan.Http;

namespace Duzoru.Config;

/// <summary>The popups that a failed call can end in. The scene shell shows them; until a scene has one, the log does.</summary>
public interface IFailureScreens
{
    /// <summary>An error popup is up: others stay away until it closes.</summary>
    bool errorPopupSingleton { get; set; }

    bool IsActivePopupInPopupList(string name);

    /// <param name="isLock">Show the input mask again after OK.</param>
    void OnShowErrorRetryPopup(string message, Action okAct, bool isLock);
    void OnCommonBackToTopPopup(string message);
    void OnForceUpdatePopup();
    void OnUrgentMaintenancePopup(INubboAPI call);
    void OnNormalMaintenancePopup(INubboAPI call);
    void OnShowBanPopup(bool isForeverBan);
    void ToTitle();
}
