/*
 * Carries out the outcomes that a concrete policy picks for a failed call: poll again, retry,
 * leave it to the player or give up. A call that must wait goes into ErrorQueue, and EventListener
 * is told what happened. Both properties have to be set before a handler runs.
 */
using Engine;
using LumoCommon.Util;

namespace Zephan.Http;

/// <summary>What every failure policy has in common: polling, retrying, and the queue that waits for the player.</summary>
public abstract class FailurePolicy
{
    public required INubboAPIEventListener EventListener { get; set; }
    public required NubboAPIErrorQueue ErrorQueue { get; set; }

    public abstract void ErrorHandler(INubboAPI call, ZephanHttpException exception);
    public abstract void LogicalErrorHandler(INubboAPI call, Action next);

    public void CancelHandler(INubboAPI call)
    {
        ErrorQueue.Remove(call);
        EventListener.OnCancel(call);
    }

    /// <summary>
    /// The arms are tried from the top, so each bound is exclusive: 20999 is Polling, 21000 already
    /// RecoverableError. Negative codes land in FreeRange.
    /// </summary>
    public static NubboAPIErrorCategory ToNubboErrorCategory(int errorCode) => errorCode switch
    {
        < 10000 => NubboAPIErrorCategory.FreeRange,
        < 20000 => NubboAPIErrorCategory.LogicalError,
        < 21000 => NubboAPIErrorCategory.Polling,
        < 40000 => NubboAPIErrorCategory.RecoverableError,
        < 50000 => NubboAPIErrorCategory.ClientError,
        _ => NubboAPIErrorCategory.ServerError,
    };

    /// <summary>Asks again and again, counted from the call's first start.</summary>
    protected void tryPolling(INubboAPI call)
    {
        var config = DefaultContainer.Resolve<INubboConfig>();
        // Elapsed time is cut to whole seconds, so 9.9 seconds haven't yet reached a timeout of
        // 10. RequestStartTime must be set by now.
        if ((int)(DeviceClock.Now - call.RequestStartTime!.Value).TotalSeconds >= config.GetPollingTimeout())
        {
            // Queued before the listener hears of it, so one that empties the queue at once finds
            // this call too.
            ErrorQueue.Add(call);
            EventListener.OnRetryExpired(call);
            return;
        }
        call.MakeActive();
        ZephanCoroutine.Process(Wait.Seconds(config.GetPollingInterval()), () =>
        {
            // The call may have stopped being active during the wait, and then nothing is sent.
            if (call.Active) call.Retry(force: true);
        });
    }

    protected void Recover(INubboAPI call)
    {
        call.MakeActive();
        if (call.Retry(force: false))
        {
            EventListener.OnRetry(call, call.RetryStrategy.Attempts);
            return;
        }
        // Without an error UI nobody could decide about a queued call, so it is cancelled instead.
        if (!call.EnableErrorUI)
        {
            call.Cancel();
            return;
        }
        ErrorQueue.Add(call);
        EventListener.OnRetryExpired(call);
    }

    protected void AskPlayer(INubboAPI call, ZephanHttpException exception)
    {
        ErrorQueue.Add(call);
        EventListener.OnNetworkError(call, exception);
    }

    protected void GiveUp(INubboAPI call, ZephanHttpException exception)
    {
        EventListener.OnNonRecoverableError(call, exception);
        call.Cancel();
    }
}
