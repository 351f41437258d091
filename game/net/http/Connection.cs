using System.Collections;
using Engine;

namespace Zephan.Http;

/// <summary>
/// One HTTP exchange that waits for its turn and then tells its handlers how it went. A routine may yield it to wait for its end.
/// </summary>
public abstract class Connection(string url, Dictionary<string, string>? headers) : IEnumerator
{
    float timeout = DefaultContainer.Resolve<IConnectionConfig>().GetRequestTimeout();
    WwwOperation? operation;
    bool detached;

    public event Action<HttpTransfer>? OnFinish;
    public event Action<ZephanHttpException>? OnError;
    public event Action? OnCancel;
    public event Action<HttpTransfer>? OnProgress;

    public string Url { get; } = url;
    public Dictionary<string, string> Headers { get; } = headers ?? [];
    public IReadOnlyDictionary<string, string> ResponseHeaders { get; private set; } = new Dictionary<string, string>();
    public string ResponseError { get; private set; } = "";
    public int ErrorStatusCode { get; private set; }
    public bool Succeeded { get; private set; }
    public bool Cancelled { get; private set; }
    public Exception? LastError { get; private set; }
    public HttpTransfer? Transfer { get; private set; }

    /// <summary>A connection always closes itself once its handlers have been told.</summary>
    [Spare] public bool AutoClose { get => true; set { } }

    public static DisposableHooks Hooks => BasicDisposableOperation.Hooks;

    public object? Tag
    {
        get;
        set
        {
            field = value;
            if (operation != null) operation.Tag = value;
        }
    }

    /// <summary>Seconds without progress after which the exchange has failed.</summary>
    public float Timeout
    {
        get => timeout;
        set
        {
            timeout = value;
            if (operation != null) operation.Timeout = value;
        }
    }

    protected abstract HttpTransfer createWWW();

    /// <summary>On the main thread, the transfer may begin before this returns.</summary>
    public Connection Start()
    {
        if (operation != null) return this;
        detached = false;
        Succeeded = false;
        Cancelled = false;
        LastError = null;
        void Progress(HttpTransfer transfer) => OnProgress?.Invoke(transfer);
        operation = new WwwOperation(Url, () => Transfer = createWWW(), timeout, Finish, Fail, Stop, Progress) { Tag = Tag };
        if (Url.StartsWith("http", StringComparison.Ordinal)) Enqueue(operation);
        else LocalConnectionOperationScheduler.Enqueue(operation);
        return this;
    }

    protected virtual void Enqueue(WwwOperation operation) => FileOperationScheduler.Enqueue(operation);

    public Connection SetEventHandlers(Action<HttpTransfer>? onFinish, Action<ZephanHttpException>? onError, Action? onCancel,
        Action<HttpTransfer>? onProgress)
    {
        OnFinish += onFinish;
        OnError += onError;
        OnCancel += onCancel;
        OnProgress += onProgress;
        return this;
    }

    public Connection AddHeader(string field, string value)
    {
        Headers[field] = value;
        return this;
    }

    public void Cancel()
    {
        if (operation != null) operation.Cancel();
        else Stop();
    }

    public void Close()
    {
        if (operation != null && !Cancelled) operation.Cancel();
        operation = null;
        if (detached) return;
        Transfer?.Dispose();
        Transfer = null;
    }

    /// <summary>Hands the transfer over: it's the caller's to dispose.</summary>
    [Spare]
    public HttpTransfer? DetachWWW()
    {
        if (Transfer == null || detached) return null;
        detached = true;
        return Transfer;
    }

    void Finish(HttpTransfer transfer)
    {
        Succeeded = true;
        ResponseHeaders = transfer.ResponseHeaders;
        End(() => OnFinish?.Invoke(transfer));
    }

    void Fail(ZephanHttpException exception)
    {
        if (Transfer is { IsDone: true } transfer)
        {
            ResponseHeaders = transfer.ResponseHeaders;
            ResponseError = transfer.Error ?? "";
        }
        (ErrorStatusCode, LastError) = (exception.StatusCode, exception);
        End(() => OnError?.Invoke(exception));
    }

    void Stop()
    {
        if (Cancelled) return;
        Cancelled = true;
        End(() => OnCancel?.Invoke());
    }

    /// <summary>Handlers may still read the transfer; it's closed a frame later, also when one of them fails.</summary>
    void End(Action tell)
    {
        try { tell(); }
        catch (Exception exception) { Log.Error(ToString(), exception); }
        var ended = operation;
        ZephanCoroutine.OnNextFrame(() =>
        {
            // it may have been started again by then
            if (operation == ended) Close();
        });
    }

    public object? Current => null;

    /// <summary>Also ends on a failure: who waits for the exchange must not wait for ever.</summary>
    public bool MoveNext() => !Cancelled && !Succeeded && LastError == null;

    public void Reset()
    {
        Close();
        Succeeded = false;
        Cancelled = false;
        LastError = null;
    }

    public override string ToString() => $"{GetType().Name} {Url}";
}

public sealed class GetConnection(string url, Dictionary<string, string>? headers) : Connection(url, headers)
{
    public static GetConnection Create(string url, Dictionary<string, string>? headers = null) => new(url, headers);

    protected override HttpTransfer createWWW() => HttpTransfer.Get(Url, AddHeader("User-Agent", UserAgent.GetUserAgent()).Headers);
}

public sealed class PostConnection(string url, byte[]? postData, Dictionary<string, string>? headers) : Connection(url, headers)
{
    public static PostConnection Create(string url, Dictionary<string, string>? headers = null) => new(url, null, headers);
    public static PostConnection Create(string url, byte[]? postData, Dictionary<string, string>? headers) => new(url, postData, headers);
    public static PostConnection Create(string url, PostForm form) => new(url, form.Data, form.Headers);

    protected override HttpTransfer createWWW() =>
        HttpTransfer.Post(Url, AddHeader("User-Agent", UserAgent.GetUserAgent()).Headers, postData);

    protected override void Enqueue(WwwOperation operation) => ConnectionOperationScheduler.Enqueue(operation);
}

/// <summary>Fetches a file to a place where it is whole and right at the end, or absent.</summary>
public sealed class DownloadConnection(string url, string path, Func<string, bool>? isRight = null) : Connection(url, headers: null)
{
    protected override HttpTransfer createWWW() =>
        HttpTransfer.Download(Url, AddHeader("User-Agent", UserAgent.GetUserAgent()).Headers, path, isRight);
}
