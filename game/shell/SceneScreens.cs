using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Zephan.Http;

namespace Duzoru.Manager.Common;

/// <summary>Tells of failed calls in the scene that is being played, and covers it while calls run.</summary>
public sealed class SceneScreens : IFailureScreens, IInputMask
{
    /// <summary>Before the first scene has what all scenes share, there is neither a popup nor a mask.</summary>
    static BaseController? Controller => BaseController.IsLoadCommonScene ? BaseController.Instance : null;
    static EventMask? Mask => BaseController.IsLoadCommonScene ? EventMask.Instance : null;

    public bool IsReading => Controller?.IsReading == true;

    public void OnShowErrorRetryPopup(string message, Action okAct, bool isLock) =>
        Controller?.OnShowErrorRetryPopup(message, okAct, isLock);
    public void OnCommonBackToTopPopup(string message) => Controller?.OnCommonBackToTopPopup(message);
    public void OnForceUpdatePopup() => Controller?.OnForceUpdatePopup();
    public void OnUrgentMaintenancePopup(INubboAPI call) => Controller?.OnUrgentMaintenancePopup(call);
    public void OnNormalMaintenancePopup(INubboAPI call) => Controller?.OnNormalMaintenancePopup(call);
    public void OnShowBanPopup(bool isForeverBan) => Controller?.OnShowBanPopup(isForeverBan);
    public void ToTitle() => Controller?.ToTitle();

    public void Show(MaskType type) => Mask?.Show(type);
    public void Hide(MaskType type) => Mask?.Hide(type);
}
