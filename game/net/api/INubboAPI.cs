using System.Collections;
using Zephan.Http.Util;

namespace Zephan.Http;

/// <summary>A call to the game server, as handlers and failure policies see it. A routine may yield it to wait for its end.</summary>
public interface INubboAPI : IEnumerator
{
    IRetryStrategy RetryStrategy { get; set; }
    string Url { get; }
    string Method { get; }
    Dictionary<string, string> RequestHeader { get; }

    /// <summary>When it was first started; later starts leave it.</summary>
    DateTime? RequestStartTime { get; }

    NubboReqContainer BaseRequestContainer { get; }
    Connection? connection { get; }
    IReadOnlyDictionary<string, string> ResponseHeader { get; }
    int HttpErrorStatusCode { get; }
    NubboResContainer? BaseResponseContainer { get; }
    NubboResError? FirstResError { get; }
    IEnumerator Start();

    /// <summary>The call counts as busy while a policy holds it.</summary>
    void MakeActive();

    /// <summary>Forced, it starts at once; otherwise only when the retry strategy has a chance left, after its delay.</summary>
    bool Retry(bool force);

    void Cancel();

    /// <summary>Ends a call that a policy holds as if the server had refused it, so that its caller hears of it.</summary>
    void Fail(NubboResError error) => Cancel();

    bool Active { get; }
    bool EnableErrorUI { get; set; }
}

public interface INubboAPI<reqT, resT> : INubboAPI
{
    reqT? RequestPayload { get; }
    resT? ResponsePayload { get; }
    NubboReqContainer<reqT> RequestContainer { get; }
    NubboResContainer<resT>? ResponseContainer { get; }
    Action<INubboAPI<reqT, resT>>? OnSuccess { get; set; }
    Action<INubboAPI<reqT, resT>>? OnLogicalError { get; set; }
    Action<INubboAPI<reqT, resT>>? OnCancel { get; set; }
}
