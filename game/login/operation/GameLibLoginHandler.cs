using Duzoru.Config.Common;
using Duzoru.Controller.Common;
using Engine;
using Zephan.GameLib.Login;
using Zephan.Http;

namespace Duzoru.Core.Login;

/// <summary>Tells the player how their login went wrong. What the SDK says of it stands in the log only.</summary>
public sealed class GameLibLoginHandler(LoginOperation operation) : IGameLibLoginEventHandler
{
    public void OnGameLibRestrationRequired(Action confirmed) => BaseController.Instance?.OnShowConfirmPopup(
        CommonMessageConfig.RestrationConfirmMessage, confirmed, () => BaseController.Instance?.ToTitle(), null);

    // the settings belong to the other device
    public void OnGameLibRestorationSuccess() => World.Current.Preferences.DeleteAll();

    public void OnGameLibRestorationFailure(int code, string error) => OnShowErrorOkPopup(code, error);
    public void OnGameLibServerMaintenance() => Fail(CommonMessageConfig.MaintenanceError, "maintenance of the payment service");
    public void OnGameLibInvalidUser() => OnShowErrorOkPopup(14, "the player is locked out");
    public void OnGameLibMigratedDevice() => operation.OnGameLibMigrated();
    public void OnGameLibLoginFailure(int code, string message) => OnShowErrorOkPopup(code, message);
    public void OnPaymentLoginSuccess() => Log.Debug("Known to the payment service");
    public void OnModerationLoginSuccess() => Log.Debug("Known to the moderation");
    public void OnLoginSuccess() => operation.OnLoginSuccess();
    public void OnNubboBannedUser() => OnShowErrorOkPopup(0, "the player is banned");
    public void OnNubboLoginFailure(NubboResError error, LoginRes? res) => OnShowErrorOkPopup(error.code, error.reason ?? "");

    public void OnShowErrorOkPopup(int code, string message) => Fail(CommonMessageConfig.OnNonRecoverableError, $"code={code}, desc={message}");

    void Fail(string told, string reason)
    {
        Log.Warning($"GameLib login failed: {reason}");
        // also when the game server has let the player in meanwhile: without moderation nobody plays
        BaseController.Instance?.OnCommonBackToTopPopup(told);
        operation.Error = new InvalidOperationException(reason);
    }
}
