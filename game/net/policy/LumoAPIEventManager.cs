/*
 * Sorts failed calls into the outcomes that the base class carries out. ErrorHandler judges a
 * failed request by the exception's reason, LogicalErrorHandler an answer by the code of its first
 * error. The order of the tests matters in both, as earlier ones take cases that later ones would
 * treat differently.
 */
using Zephan.Http;

namespace Duzoru.Manager.Common;

/// <summary>The game's policy: every failed call ends here, and with its caller, the player or nobody.</summary>
public sealed class LumoAPIEventManager : FailurePolicy
{
    /// <summary>Up to here no code can be recovered from: version, maintenance, data update.</summary>
    const int LastFinalCode = 2999;

    const int BadGateway = 502;

    public override void ErrorHandler(INubboAPI call, ZephanHttpException exception)
    {
        switch (exception.ErrorReason)
        {
            // The guard itself starts the retry. When it returns false, the timeout falls through
            // to the next case and the player is asked.
            case ZephanHttpException.Reason.Timeout when call.Retry(force: false): break;
            case ZephanHttpException.Reason.Offline or ZephanHttpException.Reason.NetworkError or ZephanHttpException.Reason.Timeout:
                AskPlayer(call, exception);
                break;
            case ZephanHttpException.Reason.ServerError when exception.StatusCode == BadGateway: Recover(call); break;
            default: GiveUp(call, exception); break;
        }
    }

    public override void LogicalErrorHandler(INubboAPI call, Action next)
    {
        var code = call.FirstResError!.code;
        // Tested before the categories, which would pass these codes to next() as FreeRange: 2999
        // ends here, 3000 goes on.
        if (code <= LastFinalCode)
        {
            EventListener.OnNonRecoverableError(call);
            return;
        }
        switch (ToNubboErrorCategory(code))
        {
            case NubboAPIErrorCategory.FreeRange or NubboAPIErrorCategory.LogicalError: next(); break;
            case NubboAPIErrorCategory.Polling: tryPolling(call); break;
            case NubboAPIErrorCategory.ClientError when call.EnableErrorUI: EventListener.OnNonRecoverableError(call); break;
            case NubboAPIErrorCategory.ClientError: call.Cancel(); break;
            default: Recover(call); break;
        }
    }
}
