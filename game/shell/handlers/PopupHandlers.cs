using Duzoru.View.Common;

namespace Duzoru.EventHandler.Common;

public interface IPopupShowEventHandler
{
    void OnShowPopup(string pagePopupName, Action? action);
    void OnShowPopup<T>(string pagePopupName, T data, Action? action);
}

public interface IPopupHideEventHandler
{
    void OnHidePopup(PopupView? popupView, Action? action);

    /// <param name="action">Receives what gives the screen back to the player.</param>
    void OnHidePopupWaitCallback(PopupView popupView, Action<Action> action);
}
