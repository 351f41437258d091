/*
 * Carries the reason for a failure with its address and, when built from a finished transfer, the
 * server's reply. WwwOperation chooses the reason in Classify; AppErrorHandler reads StatusCode to
 * single out 401.
 */
namespace Zephan.Http;

/// <summary>The one failure value of transfers, calls and file operations. Failure policies go by its reason.</summary>
public sealed class ZephanHttpException : Exception
{
    public enum Reason
    {
        Unknown = 0, Offline = 1, Timeout = 2, NetworkError = 3, EncodeError = 4, DecodeError = 5, ClientError = 6, ServerError = 7,
        CallbackException = 8,
    }

    public ZephanHttpException() { }

    public ZephanHttpException(Reason reason, string message) : base(message) => (ErrorReason, RawErrorMessage) = (reason, message);

    public ZephanHttpException(Reason reason, string message, string url, Exception inner) : base(message, inner) =>
        (ErrorReason, RawErrorMessage, Url) = (reason, message, url);

    public ZephanHttpException(Reason reason, string url, Exception inner) : this(reason, inner.Message, url, inner) { }

    public ZephanHttpException(Reason reason, HttpTransfer transfer) : this(reason, transfer.Error ?? "", transfer) { }

    /// <summary>
    /// The transfer's own error wins as Message, while RawErrorMessage keeps the text given here:
    /// "Transfer failed: ..." beside "Network is offline".
    /// </summary>
    public ZephanHttpException(Reason reason, string message, HttpTransfer transfer) : base(transfer.Error ?? message)
    {
        ErrorReason = reason;
        RawErrorMessage = message;
        Url = transfer.Url;
        // After a timeout the transfer may still be writing its body and headers on another
        // thread, so they are left alone; Response stays null and StatusCode 0.
        if (!transfer.IsDone) return;
        Response = transfer.Bytes;
        ResponseHeaders = transfer.ResponseHeaders;
        StatusCode = transfer.ErrorStatusCode();
    }

    public Reason ErrorReason { get; }
    public string RawErrorMessage { get; } = "";
    public string Url { get; } = "";
    /// <summary>
    /// Also 0 when the error text doesn't begin with a number.
    /// </summary>
    public int StatusCode { get; }
    public IReadOnlyDictionary<string, string> ResponseHeaders { get; } = new Dictionary<string, string>();
    public byte[]? Response { get; }
    [Spare] public bool HasResponse => Response is { Length: > 0 };

    public override string ToString() => $"{ErrorReason}: {(RawErrorMessage.Length > 0 ? RawErrorMessage : Message)}({Url})";
}
