using System.Globalization;
using Engine;
using HarkinGameLib;
using LumoCommon.Util;
using Zephan.DebugUtilities;
using Zephan.Http;

namespace Zephan.GameLib.Login;

/// <summary>
/// One attempt to log in: the payment service tells who the device is and which number the player has there, then the
/// moderation and the game server hear of them side by side.
/// </summary>
public sealed partial class GameLibLoginSequence(IGameLibLoginEventHandler handler)
{
    /// <summary>The service takes requests that follow each other too soon for one that is repeated.</summary>
    static readonly TimeSpan pause = TimeSpan.FromSeconds(1);

    static ref TimeSpan? lastAuthRequest => ref RunningGame.Keeps<TimeSpan?>();
    static ref bool wasUserEmptyOnStartup => ref RunningGame.Keeps<bool>();

    public void Login()
    {
        Initializer.Initialize();
        wasUserEmptyOnStartup = Payment.getUUID() == "";
        if (Payment.isDeviceChanged())
        {
            handler.OnGameLibRestrationRequired(proceedRestration);
            return;
        }
        var left = lastAuthRequest is { } last ? (float)(last + pause - DeviceClock.SinceStart).TotalSeconds : 0;
        if (left > 0) ZephanCoroutine.Process(Wait.Seconds(left), authorizePayment);
        else authorizePayment();
    }

    /// <summary>Forgets who plays, on the player's wish only: the next login begins a new account.</summary>
    public static void ResetAuthorization()
    {
        Payment.resetAuthorization();
        HarkinGameLib.KeywordFilter.Service.ResetAuthorization();
        NubboUserInfo.Reset();
        wasUserEmptyOnStartup = true;
    }

    void authorizePayment()
    {
        lastAuthRequest = DeviceClock.SinceStart;
        Payment.authorize(LoginReq.Create().ToJson(), () =>
        {
            NubboUserInfo.UUID = Payment.getUUID();
            getGamelibXuid();
            handler.OnPaymentLoginSuccess();
        }, (code, error) =>
        {
            if (code == (int)GameLibCommonError.COMMON_INVALID_SIGNATURE)
            {
                Payment.renewAuthorization();
                NubboUserInfo.SessionId = null;
            }
            handleAuhorizePaymentError(code, error);
        });
    }

    void getGamelibXuid() => Payment.queryXuid(answer =>
    {
        if (answer.getXuid() == "" && wasUserEmptyOnStartup) queryGamelibXuid();
        else proceedPaymentAuth(answer.getXuid());
    }, (code, _) =>
    {
        if (IsGivenUp(code) && !wasUserEmptyOnStartup) proceedPaymentAuth("");
        else queryGamelibXuid();
    });

    void queryGamelibXuid() => Payment.queryXUserIdWithRetry(answer => proceedPaymentAuth(answer.getXuid()), (code, error) =>
    {
        // a player who was known before gets in without the number; a new one has nothing to lose yet
        if (IsGivenUp(code) && !wasUserEmptyOnStartup)
        {
            proceedPaymentAuth("");
            return;
        }
        if (IsGivenUp(code)) ResetAuthorization();
        handleAuhorizePaymentError(code, error);
    }, DefaultContainer.Resolve<IGameLibLoginConfig>().XuidRetryCount);

    static bool IsGivenUp(int code) => code == (int)GameLibPaymentError.QUERY_XUID_OVER_MAX_RETRY_COUNT;

    void proceedPaymentAuth(string xuid)
    {
        authorizeModeration();
        authorizeNubbo(xuid);
    }

    void authorizeModeration()
    {
        var request = LoginReq.Create();
        request.uuid = NubboUserInfo.UUID;
        HarkinGameLib.KeywordFilter.Service.Authorize(request.ToJson(), handler.OnModerationLoginSuccess, handler.OnGameLibLoginFailure);
    }

    void authorizeNubbo(string xuid)
    {
        if (HostSelectorDevVmManager.IsDevVm())
        {
            devAuthorizePayment();
            return;
        }
        var request = LoginReq.Create();
        request.xuid = int.TryParse(xuid, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;
        LoginAPI.Login(request, setLoginRes, Refuse, null);
    }

    void setLoginRes(LoginRes res)
    {
        NubboUserInfo.UserId = res.userId;
        NubboUserInfo.SessionId = res.sessionId;
        handler.OnLoginSuccess();
    }

    /// <summary>Nobody plays on with the session of a login that was refused.</summary>
    void Refuse(NubboResError error, LoginRes? answer)
    {
        (NubboUserInfo.UserId, NubboUserInfo.SessionId) = (0, null);
        if (answer != null && answer.banType != BanType.None) handler.OnNubboBannedUser();
        else handler.OnNubboLoginFailure(error, answer);
    }

    void handleAuhorizePaymentError(int code, string error)
    {
        switch (code)
        {
            case (int)GameLibCommonError.COMMON_INVALID_USER_STATUS: handler.OnGameLibInvalidUser(); break;
            case (int)GameLibCommonError.COMMON_MIGRATED_DEVICE: handler.OnGameLibMigratedDevice(); break;
            case (int)GameLibCommonError.COMMON_PAYMENT_UNDER_MAINTENANCE: handler.OnGameLibServerMaintenance(); break;
            default: handler.OnGameLibLoginFailure(code, error); break;
        }
    }

    void proceedRestration() => Payment.updateUserToken(() =>
    {
        handler.OnGameLibRestorationSuccess();
        HarkinGameLib.KeywordFilter.Service.ResetAuthorization();
        Login();
    }, handler.OnGameLibRestorationFailure);
}
