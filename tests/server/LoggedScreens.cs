/*
 * Records popups and masks as text that tests can compare. Tell is the gate for the popups: it
 * logs one only while Busy.IsAsked is false and then sets that flag, so later ones are dropped
 * until it is cleared, as Retry does. ToTitle logs without passing the gate.
 */
using Duzoru.Config;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Zephan.Http;

namespace Tests;

/// <summary>Popups and masks as the scenes show them, one popup at a time, told in text.</summary>
sealed class LoggedScreens : IFailureScreens, IInputMask
{
    public List<string> Told { get; } = [];
    public HashSet<MaskType> Masks { get; } = [];

    /// <summary>The OK of the retry popup that is up.</summary>
    public Action? Retry { get; private set; }

    public bool IsReading => false;

    public void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        // A popup that was dropped must not replace the Retry of the one that is up.
        if (!Tell("retry", message)) return;
        Retry = () =>
        {
            // Cleared before okAct runs, or a popup raised by the retry itself would be dropped.
            Busy.IsAsked = false;
            if (isLock) Busy.AwaitHeld();
            okAct();
        };
    }

    public void OnCommonBackToTopPopup(string message) => Tell("title", message);
    public void OnForceUpdatePopup() => Tell("update", "");
    public void OnUrgentMaintenancePopup(INubboAPI call) => Tell("urgent maintenance", call.FirstResError?.field);
    public void OnNormalMaintenancePopup(INubboAPI call) => Tell("maintenance", call.FirstResError?.field);
    public void OnShowBanPopup(bool isForeverBan) => Tell("ban", isForeverBan ? "for good" : "for a time");
    public void ToTitle() => Told.Add("title");

    public void Show(MaskType type) => Masks.Add(type);
    public void Hide(MaskType type) => Masks.Remove(type);

    bool Tell(string what, string? text)
    {
        if (Busy.IsAsked) return false;
        Busy.IsAsked = true;
        Masks.Clear();
        Told.Add($"{what}: {text}");
        return true;
    }
}
