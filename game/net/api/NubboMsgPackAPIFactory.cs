/*
 * Creates unstarted calls and gives them the shared handlers and headers. The shorter Create
 * overloads fill in the empty types and lead to the one with two type arguments, so overriding
 * that one affects them all. NubboDataAPI resolves the factory, adds the caller's actions and
 * starts the call.
 */
namespace Zephan.Http;

/// <summary>Makes calls that aren't started yet, with the handlers that all calls share.</summary>
public interface INubboAPIFactory
{
    INubboAPI<reqT, resT> Create<reqT, resT>(string url, reqT? request);
    INubboAPI<reqT, NubboEmptyRes> Create<reqT>(string url, reqT? request);
    INubboAPI<NubboEmptyReq, resT> Create<resT>(string url);
    INubboAPI<NubboEmptyReq, NubboEmptyRes> Create(string url);
}

public class NubboMsgPackAPIFactory : INubboAPIFactory
{
    /// <summary>
    /// Changes to this dictionary reach only calls created afterwards, since each call gets its own
    /// copy.
    /// </summary>
    public Dictionary<string, string> RequestHeader { get; } = new() { ["Content-Type"] = "application/x-msgpack" };
    /// <summary>
    /// The handlers are copied into a call when it is created; setting them later doesn't touch
    /// existing calls.
    /// </summary>
    public Action<INubboAPI>? DefaultFinishHandler { get; set; }
    public Action<INubboAPI, Action>? DefaultLogicalErrorHandler { get; set; }
    public Action<INubboAPI, ZephanHttpException>? DefaultErrorHandler { get; set; }
    public Action<INubboAPI>? DefaultCancelHandler { get; set; }
    public Action<HttpTransfer>? DefaultProgressHandler { get; set; }
    public Action<INubboAPI, byte[]>? DefaultSignHandler { get; set; }

    /// <summary>
    /// DefaultErrorHandler goes in twice: as OnError for failed encoding and transfers, which a
    /// caller may replace, and under its own name for unreadable answers.
    /// </summary>
    public virtual INubboAPI<reqT, resT> Create<reqT, resT>(string url, reqT? request) =>
        new NubboMsgPackAPI<reqT, resT>(url, request, createRequestHeader(url), "POST")
        {
            DefaultFinishHandler = DefaultFinishHandler,
            DefaultCancelHandler = DefaultCancelHandler,
            DefaultLogicalErrorHandler = DefaultLogicalErrorHandler,
            DefaultErrorHandler = DefaultErrorHandler,
            OnError = DefaultErrorHandler,
            OnProgress = DefaultProgressHandler,
            OnSign = DefaultSignHandler,
        };

    public virtual INubboAPI<reqT, NubboEmptyRes> Create<reqT>(string url, reqT? request) => Create<reqT, NubboEmptyRes>(url, request);
    public virtual INubboAPI<NubboEmptyReq, resT> Create<resT>(string url) => Create<NubboEmptyReq, resT>(url, null);
    public virtual INubboAPI<NubboEmptyReq, NubboEmptyRes> Create(string url) => Create<NubboEmptyReq, NubboEmptyRes>(url, null);

    /// <summary>A copy for each call: a signature added to one must not reach the next.</summary>
    protected virtual Dictionary<string, string> createRequestHeader(string url) => new(RequestHeader);
}
