/*
 * Decides what becomes of a failed call. Failures of the connection or the server are put to the
 * player, and other exceptions end the call. Errors reported inside an answer are sorted by the
 * category of their code.
 */
namespace Zephan.Http;

/// <summary>The framework's own policy, for programs that bind no other.</summary>
public sealed class NubboAPIEventManager : FailurePolicy
{
    public override void ErrorHandler(INubboAPI call, ZephanHttpException exception)
    {
        if (exception.ErrorReason is ZephanHttpException.Reason.Offline or ZephanHttpException.Reason.Timeout
            or ZephanHttpException.Reason.NetworkError or ZephanHttpException.Reason.ServerError) AskPlayer(call, exception);
        else GiveUp(call, exception);
    }

    /// <summary>
    /// FirstResError must be set, and its code alone picks the branch. The next action runs only
    /// for the first two categories; the other branches don't receive it.
    /// </summary>
    public override void LogicalErrorHandler(INubboAPI call, Action next)
    {
        switch (ToNubboErrorCategory(call.FirstResError!.code))
        {
            case NubboAPIErrorCategory.FreeRange or NubboAPIErrorCategory.LogicalError: next(); break;
            case NubboAPIErrorCategory.Polling: tryPolling(call); break;
            case NubboAPIErrorCategory.RecoverableError: Recover(call); break;
            default:
                if (call.EnableErrorUI) EventListener.OnNonRecoverableError(call);
                else call.Cancel();
                break;
        }
    }
}
