using Zephan.Http;

namespace Duzoru.Config;

/// <summary>The popups that a failed call can end in. The scene shell shows them; until a scene has one, the log does.</summary>
public interface IFailureScreens
{
    /// <summary>The player reads a page of the web, which is no place to be torn from.</summary>
    bool IsReading { get; }

    /// <param name="isLock">Show the input mask again after OK.</param>
    void OnShowErrorRetryPopup(string message, Action okAct, bool isLock);
    void OnCommonBackToTopPopup(string message);
    void OnForceUpdatePopup();
    void OnUrgentMaintenancePopup(INubboAPI call);
    void OnNormalMaintenancePopup(INubboAPI call);
    void OnShowBanPopup(bool isForeverBan);
    void ToTitle();
}
