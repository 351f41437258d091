using Zephan.Http;

namespace Zephan.GameLib.Login;

/// <summary>Hears how a login goes. One of the failures or the login's success ends it; the moderation reports on its own.</summary>
public interface IGameLibLoginEventHandler
{
    /// <summary>The data come from another device.</summary>
    /// <param name="confirmed">Takes that device's place and goes on.</param>
    void OnGameLibRestrationRequired(Action confirmed);

    void OnGameLibRestorationSuccess();
    void OnGameLibRestorationFailure(int code, string error);
    void OnGameLibServerMaintenance();
    void OnGameLibInvalidUser();

    /// <summary>The account plays on another device now.</summary>
    void OnGameLibMigratedDevice();

    void OnGameLibLoginFailure(int code, string message);
    void OnPaymentLoginSuccess();
    void OnNubboBannedUser();
    void OnLoginSuccess();
    void OnNubboLoginFailure(NubboResError error, LoginRes? res);
    void OnModerationLoginSuccess();
}
