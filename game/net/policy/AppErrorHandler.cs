using System.Globalization;
using Duzoru.Config.Common;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;
using Zephan;
using Zephan.Http;

namespace Duzoru.Config;

/// <summary>Turns the failure policy's decisions into popups and the way back to the title.</summary>
public sealed class AppErrorHandler : INubboAPIEventListener
{
    const string WebPopup = "CommonWebViewPopupWithTitleParts";
    const string AccountDomain = "nubbo/plugin/account";
    const int Unauthorized = 401;

    /// <summary>What the retry popup's OK takes up again: every call that failed while it was up.</summary>
    readonly List<INubboAPI> apiRetry = [];

    /// <summary>What has been taken up again and runs.</summary>
    readonly List<INubboAPI> retried = [];

    static IFailureScreens Screens => DefaultContainer.Resolve<IFailureScreens>();
    static IInputMask Mask => DefaultContainer.Resolve<IInputMask>();

    static bool IsBusy => Screens.errorPopupSingleton || Screens.IsActivePopupInPopupList(WebPopup);

    public void OnRetry(INubboAPI call, int attemptTimes) => Log.Warning($"[APIErrorHandler] OnRetry {attemptTimes} {call.Url}");

    public void OnCancel(INubboAPI call) => Log.Warning($"[APIErrorHandler] OnCancel {call.Url}");

    public void OnRetryExpired(INubboAPI call)
    {
        Log.Warning($"[APIErrorHandler] OnRetryExpired {call.Url}");
        // nobody will ask for it again, so nobody must wait for it either
        if (AppConfig.IsSilentApi(call.Url)) call.Cancel();
        else if (IsBusy) Postpone(call);
        else Screens.OnCommonBackToTopPopup(CommonMessageConfig.OnRetryExpiredError);
    }

    public void OnNetworkError(INubboAPI call, ZephanHttpException exception)
    {
        Log.Warning($"[APIErrorHandler] OnNetworkError {call.Url} {exception}");
        // the player hears nothing of a silent call, so the others go on as they were
        if (!AppConfig.IsSilentApi(call.Url)) AppMsgPackDataApi.ResetConnectionCount();
        if (AppConfig.IsNonRetryApi(call.Url))
        {
            call.Cancel();
            return;
        }
        Postpone(call);
        if (!IsBusy && !AppConfig.IsSilentApi(call.Url))
            AskToRetry();
    }

    /// <summary>She has closed a page of the web: only now is she asked about what failed beneath it.</summary>
    public void OnPageClosed()
    {
        if (apiRetry.Exists(static call => call.Active && !AppConfig.IsSilentApi(call.Url))) AskToRetry();
    }

    void AskToRetry() => Screens.OnShowErrorRetryPopup(CommonMessageConfig.OnNetworkError, ApiRetry, isLock: true);

    /// <summary>The call waits for the player's next decision. Until then it must not cover the popup that he decides in.</summary>
    void Postpone(INubboAPI call)
    {
        NubboAPIErrorQueue.Instance.Add(call);
        apiRetry.Add(call);
        if (!IsBusy) return;
        AppMsgPackDataApi.ResetConnectionCount();
        Mask.Hide(MaskType.Api);
    }

    public void ApiRetry()
    {
        // one that was cancelled meanwhile is no longer active
        INubboAPI[] calls = [.. apiRetry.Where(static call => call.Active)];
        apiRetry.Clear();
        foreach (var call in calls)
        {
            NubboAPIErrorQueue.Instance.Remove(call);
            call.RetryStrategy.Reset();
            call.Retry(force: true);
        }
        // the question leaves the screen locked, also for calls that had not locked it themselves
        retried.AddRange(calls);
        ZephanCoroutine.Process(Wait.Until(() => !retried.Exists(static call => call.MoveNext())), () =>
        {
            retried.Clear();
            AppMsgPackDataApi.Unlock();
        });
    }

    /// <summary>For a scene that retries without asking: calls that have been tried for so long fail with this reason.</summary>
    public void FailOlderThan(TimeSpan age, string reason)
    {
        foreach (var call in apiRetry.FindAll(call => call.Active && DeviceClock.Now - call.RequestStartTime >= age))
        {
            NubboAPIErrorQueue.Instance.Remove(call);
            call.Fail(new() { reason = reason });
        }
    }

    /// <summary>The player has gone back to the title: what belonged to the old session must not be sent again.</summary>
    public void Abandon()
    {
        apiRetry.Clear();
        NubboAPIErrorQueue.Instance.Abandon();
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
        if (IsBusy)
        {
            Postpone(call);
            return;
        }
        // the way ends at the title, where all that is in the queue is given up
        NubboAPIErrorQueue.Instance.Add(call);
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
        Mask.Hide(MaskType.Api);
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
        Mask.Hide(MaskType.Api);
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
