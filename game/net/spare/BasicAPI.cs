/*
 * Turns a url and a typed request into a started Connection whose answer comes back as an object.
 * Get and Post both end in Start, which ties decodeResponse to the connection's finish event.
 * decodeResponse picks a reader by the interface the protocol implements and sends the result, or
 * the failure, back to the main thread. A Get reports an unreadable answer to its own onError, a
 * Post to OnDeserializeError. The static class forwards to one shared instance, so its callers
 * share a protocol and event handlers.
 */
using Engine;

namespace Zephan.Http;

/// <summary>Fetches or posts and hands back a typed result, without policies or envelopes of the game.</summary>
public class BasicAPI(IConnectionProtocol protocol)
{
    /// <summary>
    /// Read when a request is built and again when its answer arrives, so an exchange under way is
    /// decoded by whatever protocol is set by then.
    /// </summary>
    public IConnectionProtocol Protocol { get; set; } = protocol;

    /// <summary>An answer to a post that can't be read.</summary>
    public event Action<ZephanHttpException>? OnDeserializeError;

    public Connection Get<Res>(string url, Action<Res?>? onFinish, Action<ZephanHttpException>? onError, Action? onCancel) =>
        Start(GetConnection.Create(url, Protocol.GetRequestHeaders(url)), onFinish, onError, onCancel, onError);

    public Connection Post<Req, Res>(string url, Req req, Action<Res?>? onSuccess,
        Action<ZephanHttpException>? onError, Action? onCancel) =>
        Post(url, () => Protocol.SerializeRequest(req), onSuccess, onError, onCancel);

    public Connection Post<Res>(string url, Action<Res?>? onSuccess, Action<ZephanHttpException>? onError, Action? onCancel) =>
        Post(url, Protocol.SerializeRequest, onSuccess, onError, onCancel);

    /// <summary>
    /// Serializes before a connection exists. If that throws, onCancel runs, the exception goes on
    /// to the caller, and onError is not called.
    /// </summary>
    Connection Post<Res>(
        string url, Func<byte[]> serialize, Action<Res?>? onSuccess, Action<ZephanHttpException>? onError, Action? onCancel)
    {
        byte[] body;
        try { body = serialize(); }
        catch
        {
            onCancel?.Invoke();
            throw;
        }
        // The lambda looks the event up at the time of the failure, so handlers added after the
        // post has started are called too.
        return Start(PostConnection.Create(url, body, Protocol.GetRequestHeaders(url)), onSuccess, onError, onCancel,
            failure => OnDeserializeError?.Invoke(failure));
    }

    Connection Start<Res>(Connection connection, Action<Res?>? onFinish, Action<ZephanHttpException>? onError, Action? onCancel,
        Action<ZephanHttpException>? onUnreadable)
    {
        // The continuation closes the connection before it calls onFinish, so the handler meets a
        // closed connection and may start another.
        Action<HttpTransfer> finish = transfer => decodeResponse<Res>(transfer, result =>
        {
            connection.Close();
            onFinish?.Invoke(result);
        }, onUnreadable);
        return connection.SetEventHandlers(finish, onError, onCancel, null).Start();
    }

    /// <summary>Reads on another thread, where the protocol allows it.</summary>
    protected virtual void decodeResponse<Res>(HttpTransfer transfer, Action<Res?> continuation, Action<ZephanHttpException>? onUnreadable)
    {
        // Url, headers and the body are taken from the transfer here, so the work on the other
        // thread holds only these values and not the transfer itself.
        var (url, headers) = (transfer.Url, transfer.ResponseHeaders);
        // The first match wins: a protocol with both interfaces is read as text. One with neither
        // decodes from the transfer itself, on the calling thread.
        switch (Protocol)
        {
            case ITextResponseDeserializer reader:
                var text = transfer.Text;
                World.Current.Outside.Run("reading an answer", () => Read(() => reader.DeserializeResponse<Res>(text, url, headers)));
                break;
            case IBinaryResponseDeserializer reader:
                var bytes = transfer.Bytes;
                World.Current.Outside.Run("reading an answer", () => Read(() => reader.DeserializeResponse<Res>(bytes, url, headers)));
                break;
            default: Read(() => Protocol.DeserializeResponse<Res>(transfer)); break;
        }

        // Whatever the reader throws becomes a DecodeError that carries the url and the cause.
        void Read(Func<Res?> read)
        {
            try
            {
                var result = read();
                ZephanCoroutine.RunInMainThread(() => continuation(result));
            }
            catch (Exception exception)
            {
                var failure = new ZephanHttpException(ZephanHttpException.Reason.DecodeError, url, exception);
                ZephanCoroutine.RunInMainThread(() => onUnreadable?.Invoke(failure));
            }
        }
    }
}

/// <summary>The one for JSON that the whole process shares.</summary>
public static class JsonDataAPI
{
    static readonly BasicAPI api = new(new DefaultJsonProtocol());

    public static IConnectionProtocol Protocol { get => api.Protocol; set => api.Protocol = value; }

    public static event Action<ZephanHttpException>? OnDeserializeError
    {
        add => api.OnDeserializeError += value;
        remove => api.OnDeserializeError -= value;
    }

    public static Connection Get<Res>(string url, Action<Res?>? onFinish, Action<ZephanHttpException>? onError, Action? onCancel) =>
        api.Get(url, onFinish, onError, onCancel);
    public static Connection Post<Req, Res>(string url, Req req, Action<Res?>? onSuccess, Action<ZephanHttpException>? onError,
        Action? onCancel) => api.Post(url, req, onSuccess, onError, onCancel);
    public static Connection Post<Res>(string url, Action<Res?>? onSuccess, Action<ZephanHttpException>? onError, Action? onCancel) =>
        api.Post(url, onSuccess, onError, onCancel);
}
