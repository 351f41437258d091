/*
 * Drives a call from Start to its outcome and reports that to the shared handlers and the caller's
 * actions. Start has the subclass make a connection, onFinish takes the headers and has the body
 * decoded, and Dispatch sorts the result into success, refusal or failure. Two flags and a counter
 * hold the state: requesting covers the transfer, Active also covers decoding and the time a
 * policy holds the call, and turn discards outdated answers. A failed call stays open until a
 * policy uses Retry, Cancel or Fail.
 */
using System.Collections;
using Duzoru.Net.Common;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Zephan.Http;

/// <summary>The life of one call: start, answer, outcome, and perhaps the same again.</summary>
public abstract class NubboAPI<reqT, resT> : INubboAPI<reqT, resT>
{
    /// <summary>
    /// True from Start until the transfer finishes, fails or is cancelled. Only this flag blocks
    /// another Start, so a held call can be started again while Active is still true.
    /// </summary>
    bool requesting;

    // counts starts and cancels: an answer that was still being read then has lost its call
    int turn;

    protected NubboAPI(string url, reqT? requestPayload, Dictionary<string, string>? requestHeader, string method)
    {
        Url = url;
        Method = method;
        RequestHeader = requestHeader ?? [];
        RequestPayload = requestPayload;
        // Built here and not in Start, so that a retry sends the same identity, token and action
        // time. An override of createContainer therefore runs before its own class's constructor
        // body.
        RequestContainer = createContainer(requestPayload);
        var config = DefaultContainer.Resolve<INubboConfig>();
        RetryStrategy = new ExponentialDelayRetryStrategy(config.GetMaxRetryCount(), config.GetMaxRetryDelay());
    }

    public object? Tag { get; set; }
    public IRetryStrategy RetryStrategy { get; set; }
    public string Url { get; }
    public string Method { get; }
    public Dictionary<string, string> RequestHeader { get; }
    public DateTime? RequestStartTime { get; private set; }
    public NubboReqContainer<reqT> RequestContainer { get; }
    public NubboReqContainer BaseRequestContainer => RequestContainer;
    public reqT? RequestPayload { get; }
    public IReadOnlyDictionary<string, string> ResponseHeader { get; private set; } = new Dictionary<string, string>();
    public int HttpErrorStatusCode { get; private set; }
    public NubboResContainer<resT>? ResponseContainer { get; private set; }
    public NubboResContainer? BaseResponseContainer => ResponseContainer;
    public resT? ResponsePayload { get; private set; }
    public NubboResError? FirstResError { get; private set; }
    public Connection? connection { get; private set; }
    public bool Active { get; private set; }
    public bool EnableErrorUI { get; set; } = true;

    public Action<INubboAPI<reqT, resT>>? OnSuccess { get; set; }
    public Action<INubboAPI<reqT, resT>>? OnLogicalError { get; set; }
    public Action<INubboAPI<reqT, resT>>? OnCancel { get; set; }

    public Action<INubboAPI>? DefaultFinishHandler { get; set; }
    public Action<INubboAPI, Action>? DefaultLogicalErrorHandler { get; set; }
    /// <summary>
    /// Hears here only of answers that couldn't be read; failed transfers are for the subclass to
    /// report.
    /// </summary>
    public Action<INubboAPI, ZephanHttpException>? DefaultErrorHandler { get; set; }
    public Action<INubboAPI>? DefaultCancelHandler { get; set; }

    /// <summary>
    /// The continuation expects a connection that hasn't been started, since Start does that
    /// itself. If none can be made, Failed has to be called instead, or requesting stays true.
    /// </summary>
    protected abstract void createConnection(Action<Connection> continuation);
    protected abstract void decodeResponse(HttpTransfer transfer, Action<NubboResContainer<resT>?, ZephanHttpException?> continuation);

    protected virtual NubboReqContainer<reqT> createContainer(reqT? payload) => new(payload);

    public IEnumerator Start()
    {
        if (requesting) return this;
        RequestStartTime ??= DeviceClock.Now;
        ResponseContainer = null;
        FirstResError = null;
        HttpErrorStatusCode = 0;
        (Active, requesting) = (true, true);
        // An answer to start 1 that is still being decoded when start 2 begins holds own = 1,
        // finds turn = 2 and is dropped.
        turn++;
        createConnection(made =>
        {
            connection = made;
            Busy.Begin(this, covers: false);
            made.Start();
        });
        return this;
    }

    public void MakeActive() => Active = true;

    /// <summary>
    /// Unforced, the result is the strategy's answer, and the delayed start needs Active to be
    /// true. Dispatch is entered with Active false, so a policy that wants a delayed retry from
    /// there must call MakeActive first.
    /// </summary>
    public bool Retry(bool force)
    {
        if (!force) return RetryStrategy.MakeChance(() =>
        {
            // cancelled while it waited
            if (Active) Start();
        });
        Start();
        return true;
    }

    public void Cancel()
    {
        // A running connection reports back through its cancel event, which leads to onCancel. A
        // call that is being decoded or held has no transfer to stop, so onCancel is called
        // directly.
        if (requesting && connection != null) connection.Cancel();
        else onCancel();
    }

    /// <summary>
    /// Builds an envelope around the one error, so that handlers find it where a real refusal would
    /// put it. It goes straight to Refuse, past DefaultLogicalErrorHandler, and leaves requesting
    /// alone: the transfer must be over already.
    /// </summary>
    public void Fail(NubboResError error)
    {
        Active = false;
        FirstResError = error;
        ResponseContainer = new() { errors = [error] };
        turn++;
        Refuse();
    }

    protected virtual void onFinish(HttpTransfer transfer)
    {
        // Active stays true while the body is decoded, so a waiting routine doesn't go on too
        // early.
        requesting = false;
        ResponseHeader = transfer.ResponseHeaders;
        HttpErrorStatusCode = transfer.HasErrorStatusCode() ? transfer.ErrorStatusCode() : 0;
        if (ResponseHeader.ContainsKey("X-ACTION-FINISHED")) ActionTime.Update();
        // Taken before decoding, so the token is kept even if the body proves unreadable. Calls
        // created from now on carry it; this one keeps its old token in its envelope.
        if (ResponseHeader.TryGetValue("X-ACTION-TOKEN", out var token)) NubboUserInfo.ActionToken = token;
        var own = turn;
        decodeResponse(transfer, (envelope, exception) =>
        {
            if (own != turn) return;
            // Must come before Dispatch: a handler in there may call MakeActive or Start, and
            // clearing the flag afterwards would undo that.
            Active = false;
            Dispatch(envelope, exception);
        });
    }

    /// <summary>The request is over without an answer; what becomes of the call is the policy's to say.</summary>
    protected void Failed() => requesting = false;

    protected virtual void onCancel()
    {
        (requesting, Active) = (false, false);
        turn++;
        Busy.End(this);
        DefaultCancelHandler?.Invoke(this);
        OnCancel?.Invoke(this);
    }

    void Dispatch(NubboResContainer<resT>? envelope, ZephanHttpException? exception)
    {
        if (exception != null || envelope == null)
        {
            // Busy.End isn't called on this path: the call remains counted while the policy
            // decides.
            DefaultErrorHandler?.Invoke(this, exception ?? new ZephanHttpException(ZephanHttpException.Reason.DecodeError, "No envelope"));
            return;
        }
        ResponseContainer = envelope;
        ResponsePayload = envelope.payload;
        // Runs for each readable answer, refusals included, before the caller hears anything.
        DefaultFinishHandler?.Invoke(this);
        if (!envelope.HasError())
        {
            // Released before the caller's action, so an exception in there can't leave the call
            // counted as busy.
            Busy.End(this);
            OnSuccess?.Invoke(this);
            return;
        }
        FirstResError = envelope.errors![0];
        // The handler receives Refuse as a continuation; the caller learns of the refusal only
        // once that is invoked.
        if (DefaultLogicalErrorHandler != null) DefaultLogicalErrorHandler(this, Refuse);
        else Refuse();
    }

    void Refuse()
    {
        Busy.End(this);
        OnLogicalError?.Invoke(this);
    }

    // nothing to descend into: whoever waits for the call looks again in the next frame
    object? IEnumerator.Current => null;
    /// <summary>
    /// After a failed transfer requesting is false but Active still true, so a routine that yields
    /// the call keeps waiting through the policy's delay.
    /// </summary>
    public bool MoveNext() => requesting || Active;
    public void Reset() { }

    public override string ToString() => $"{GetType().Name} {Url}";
}
