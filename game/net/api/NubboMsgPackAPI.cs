/*
 * Carries a NubboAPI call over a PostConnection with encoded bodies. On the main thread
 * createConnection encodes and signs the envelope, then hands the base class a connection wired to
 * onFinish, onError and onCancel. Answers are decoded on a worker, and the result returns to the
 * main thread, where the call's state is changed.
 */
using Engine;

namespace Zephan.Http;

/// <summary>A call whose bodies are enciphered records.</summary>
public sealed class NubboMsgPackAPI<reqT, resT>(string url, reqT? requestPayload, Dictionary<string, string>? requestHeader, string method)
    : NubboAPI<reqT, resT>(url, requestPayload, requestHeader, method)
{
    const string Envelope = "application/x-msgpack";

    public Action<HttpTransfer>? OnProgress { get; set; }
    /// <summary>
    /// Hears of failed encoding and failed transfers; an answer that can't be decoded goes to
    /// DefaultErrorHandler instead.
    /// </summary>
    public Action<INubboAPI, ZephanHttpException>? OnError { get; set; }
    public Action<INubboAPI, byte[]>? OnSign { get; set; }

    protected override void createConnection(Action<Connection> continuation)
    {
        if (!World.IsMainThread)
        {
            ZephanCoroutine.RunInMainThread(() => createConnection(continuation));
            return;
        }
        // A new encoder for each start, but over the same RequestContainer, so a retry repeats the
        // envelope's contents.
        var encoder = new RequestEncoder<reqT, resT>(this) { OnSign = OnSign };
        ZephanCoroutine.Process(encoder.Encode(), () =>
        {
            if (encoder.Error is { } error)
            {
                // Comes before OnError, because a handler that retries at once would find
                // requesting still true and Start would do nothing.
                Failed();
                OnError?.Invoke(this, new ZephanHttpException(ZephanHttpException.Reason.EncodeError, Url, error));
                return;
            }
            // The headers are read only after encoding, so what the signing hook added to them is
            // sent along.
            continuation(PostConnection.Create(Url, encoder.Payload, RequestHeader)
                .SetEventHandlers(onFinish, onError, onCancel, OnProgress));
        });
    }

    /// <summary>
    /// A 503 with type "application/x-msgpack; charset=utf-8" is cut at the semicolon, matches, and
    /// is handled as an answer; another type, or no transfer, goes to OnError.
    /// </summary>
    void onError(ZephanHttpException exception)
    {
        Failed();
        // the server may answer in full under an error status
        if (exception.ResponseHeaders.TryGetValue("CONTENT-TYPE", out var type) && type.Split(';')[0].Trim() == Envelope
            && connection?.Transfer is { } transfer)
            onFinish(transfer);
        else OnError?.Invoke(this, exception);
    }

    protected override void decodeResponse(HttpTransfer transfer, Action<NubboResContainer<resT>?, ZephanHttpException?> continuation)
    {
        var (url, body) = (transfer.Url, transfer.Bytes);
        World.Current.Outside.Run("reading an answer", () =>
        {
            NubboResContainer<resT>? envelope = null;
            ZephanHttpException? failure = null;
            // Decode throws rather than return null, so exactly one of envelope and failure is
            // set.
            try { envelope = RequestEncoder<reqT, resT>.Decode(body); }
            catch (Exception exception) { failure = new ZephanHttpException(ZephanHttpException.Reason.DecodeError, url, exception); }
            ZephanCoroutine.RunInMainThread(() => continuation(envelope, failure));
        });
    }
}
