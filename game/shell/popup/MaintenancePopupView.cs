/*
 * Tells the player in three fixed Japanese texts that the service is down, with the given period
 * put into the middle one. Data of another type returns before base.Show, which leaves WasShown
 * off and makes PopupList.Open give up.
 */
using Engine;

namespace Duzoru.View.Common.Popup;

/// <summary>The servers are being worked on, and until when.</summary>
public sealed class MaintenancePopupView : PopupView
{
    const string popupPreText = "ただいまメンテナンス中のため、\nサービスをご利用になれません";
    const string popupMainText = "【メンテナンス期間】\n{0}(予定)";
    const string popupPostText = "ご迷惑をおかけしますが、\nしばらくお待ちください";

    public sealed record InitData(string maintenanceTime, Action? closeAction);

    [Authored] Text maintenancePopupPreText = null!;
    [Authored] Text maintenancePopupMainText = null!;
    [Authored] Text maintenancePopupPostText = null!;
    [Authored(Optional = true)] HidePagePopupButton? closeButton;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData notice) return;
        maintenancePopupPreText.Content = popupPreText;
        maintenancePopupMainText.Content = popupMainText.Filled(notice.maintenanceTime);
        maintenancePopupPostText.Content = popupPostText;
        // Without an action the button stays as the template has it; a template without a button
        // drops the action.
        if (notice.closeAction != null) closeButton?.SetAction(notice.closeAction);
        base.Show(container, data, action);
    }
}
