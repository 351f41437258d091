/*
 * Carries a policy's decisions to whatever shows them; nothing comes back. Of the two
 * OnNonRecoverableError forms, the policies use the one without an exception for error codes
 * inside an answer.
 */
namespace Zephan.Http;

/// <summary>Shows the player what a failure policy has decided.</summary>
public interface INubboAPIEventListener
{
    void OnRetry(INubboAPI call, int attemptTimes);
    void OnRetryExpired(INubboAPI call);
    void OnNetworkError(INubboAPI call, ZephanHttpException exception);
    void OnNonRecoverableError(INubboAPI call);
    void OnNonRecoverableError(INubboAPI call, ZephanHttpException exception);
    void OnCancel(INubboAPI call);
}

public enum NubboAPIErrorCategory { FreeRange = 0, LogicalError = 1, Polling = 2, RecoverableError = 3, ClientError = 4, ServerError = 5 }
