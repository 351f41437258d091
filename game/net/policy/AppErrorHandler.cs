using System.Globalization;
using Duzoru.Config.Common;
using Duzoru.Net.Common;
using Engine;
using LumoCommon.Util;
using Zephan;
using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Turns the failure policy's decisions into popups and the way back to the title.</summary>
public sealed class AppErrorHandler : INubboAPIEventListener
{
    const string AccountDomain = "nubbo/plugin/account";
    const int Unauthorized = 401;

    static IFailureScreens Screens => DefaultContainer.Resolve<IFailureScreens>();

    public void OnRetry(INubboAPI call, int attemptTimes) => Log.Warning($"[APIErrorHandler] OnRetry {attemptTimes} {call.Url}");

    public void OnCancel(INubboAPI call) => Log.Warning($"[APIErrorHandler] OnCancel {call.Url}");

    public void OnRetryExpired(INubboAPI call)
    {
        Log.Warning($"[APIErrorHandler] OnRetryExpired {call.Url}");
        // nobody will ask for it again, so nobody must wait for it either
        if (AppConfig.IsSilentApi(call.Url)) call.Cancel();
        else if (!Busy.IsPlayerTaken) Screens.OnCommonBackToTopPopup(CommonMessageConfig.OnRetryExpiredError);
    }

    public void OnNetworkError(INubboAPI call, ZephanHttpException exception)
    {
        Log.Warning($"[APIErrorHandler] OnNetworkError {call.Url} {exception}");
        if (AppConfig.IsNonRetryApi(call.Url)) call.Cancel();
        else if (!Busy.IsPlayerTaken) AskToRetry();
    }

    /// <summary>The player has closed a page of the web: only now is she asked about what failed beneath it.</summary>
    public void OnPageClosed()
    {
        if (Busy.Held.Count > 0) AskToRetry();
    }

    void AskToRetry() => Screens.OnShowErrorRetryPopup(CommonMessageConfig.OnNetworkError, ApiRetry, isLock: true);

    /// <summary>What the retry popup's OK takes up again: every call that failed while it was up.</summary>
    public void ApiRetry()
    {
        foreach (var call in Busy.Held) call.RetryStrategy.Reset();
        NubboAPIErrorQueue.Instance.Retry();
    }

    /// <summary>For a scene that retries without asking: calls that have been tried for so long fail with this reason.</summary>
    public void FailOlderThan(TimeSpan age, string reason)
    {
        foreach (var call in Busy.Held.FindAll(call => DeviceClock.Now - call.RequestStartTime >= age))
            call.Fail(new() { reason = reason });
    }

    public void OnNonRecoverableError(INubboAPI call, ZephanHttpException exception)
    {
        Log.Warning($"[APIErrorHandler] OnNonRecoverableError {call.Url}, {exception}");
        if (exception.StatusCode == Unauthorized) NubboUserInfo.SessionId = "";
        var message = exception.StatusCode == Unauthorized
            ? CommonMessageConfig.UnauthorizedError
            : CommonMessageConfig.OnNonRecoverableError;
        if (!AppConfig.IsSilentApi(call.Url)) Screens.OnCommonBackToTopPopup(message);
    }

    public void OnNonRecoverableError(INubboAPI call)
    {
        Log.Warning($"[APIErrorHandler] OnNonRecoverableError {call.Url} error code >>> {call.FirstResError?.code}");
        if (AppConfig.IsSilentApi(call.Url))
        {
            call.Cancel();
            return;
        }
        // the way ends at the title, where it is given up; or the player is asked about it with the others
        NubboAPIErrorQueue.Instance.Add(call);
        if (Busy.IsPlayerTaken) return;
        var error = call.FirstResError!;
        if (error.domain == AccountDomain) LockOut(call, error.code);
        else if (AppConfig.IsNonRecoverableErrorApi(call.Url)) RefuseLogin(call, error.code);
        else SendToTitle(call, error.code);
    }

    static void LockOut(INubboAPI call, int code)
    {
        if (code != AppConfig.ErrorNubboAccountBan)
        {
            Screens.ToTitle();
            return;
        }
        var seconds = call.ResponseHeader.TryGetValue("X-BanExpire", out var text)
            && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var read) ? read : 0;
        Screens.OnShowBanPopup(isForeverBan: seconds < 1);
    }

    static void RefuseLogin(INubboAPI call, int code)
    {
        switch (code)
        {
            case AppConfig.ForceUpdateCode: Screens.OnForceUpdatePopup(); break;
            case AppConfig.UrgentMaintenanceCode: Screens.OnUrgentMaintenancePopup(call); break;
            case AppConfig.NormalMaintenanceCode: Screens.OnNormalMaintenancePopup(call); break;
            case AppConfig.ErrorNotFound: Screens.OnCommonBackToTopPopup(CommonMessageConfig.NotFound); break;
            default: GiveUp(call); break;
        }
    }

    static void SendToTitle(INubboAPI call, int code)
    {
        switch (code)
        {
            case AppConfig.ForceUpdateCode: Screens.OnCommonBackToTopPopup(CommonMessageConfig.ForceUpdateError); break;
            case AppConfig.UrgentMaintenanceCode or AppConfig.NormalMaintenanceCode:
                Screens.OnCommonBackToTopPopup(CommonMessageConfig.MaintenanceError);
                break;
            case AppConfig.ForceUpdateMstCode:
                AppConfig.RemoveApiRequestHeader(AppConfig.ApiRequestHeaderKeyForResuorceMst);
                Screens.OnCommonBackToTopPopup(CommonMessageConfig.MstUpdateAttension);
                break;
            case AppConfig.InitAccountError: Screens.OnCommonBackToTopPopup(CommonMessageConfig.InitAccountError); break;
            case AppConfig.ErrorNotFound: Screens.OnCommonBackToTopPopup(CommonMessageConfig.NotFound); break;
            default: GiveUp(call); break;
        }
    }

    /// <summary>A code that nobody has thought of: without this the input mask would stay for ever.</summary>
    static void GiveUp(INubboAPI call)
    {
        Screens.OnCommonBackToTopPopup(CommonMessageConfig.OnNonRecoverableError);
        call.Cancel();
    }
}
