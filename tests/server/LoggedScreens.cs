using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Stands in for popups and mask where no scene can show them: outcomes are told in text.</summary>
public sealed class LoggedScreens : IFailureScreens, IInputMask
{
    public event Action<string>? Told;

    public bool errorPopupSingleton { get; set; }
    public HashSet<MaskType> Masks { get; } = [];

    /// <summary>The OK of the retry popup that would be up.</summary>
    public Action? Retry { get; private set; }

    public bool IsActivePopupInPopupList(string name) => false;

    public void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        Retry = okAct;
        Tell("retry", message);
    }

    public void OnCommonBackToTopPopup(string message) => Tell("title", message);
    public void OnForceUpdatePopup() => Tell("update", "");
    public void OnUrgentMaintenancePopup(INubboAPI call) => Tell("urgent maintenance", call.FirstResError?.field);
    public void OnNormalMaintenancePopup(INubboAPI call) => Tell("maintenance", call.FirstResError?.field);
    public void OnShowBanPopup(bool isForeverBan) => Tell("ban", isForeverBan ? "for good" : "for a time");
    public void ToTitle() => Tell("title", "");

    public void Show(MaskType type) => Masks.Add(type);
    public void Hide(MaskType type) => Masks.Remove(type);

    void Tell(string what, string? text)
    {
        Log.Info($"{what}: {text}");
        Told?.Invoke($"{what}: {text}");
    }
}
