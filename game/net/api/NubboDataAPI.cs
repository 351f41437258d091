/*
 * Offers one-line posting in three styles, which differ in what the actions receive: the call, the
 * answer's envelope or the bare payload. Each overload ends in one of the two full versions, which
 * get an unstarted call from the registered INubboAPIFactory, attach the actions and start it. The
 * shorter overloads fill in NubboEmptyReq or NubboEmptyRes for the missing side. The returned call
 * can be yielded or cancelled.
 */
using Zephan.Http.Util.EncodingUtility;

namespace Zephan.Http;

/// <summary>Makes a call, attaches what the caller wants to hear, and starts it.</summary>
public class NubboDataAPI
{
    /// <summary>
    /// Post doesn't do this by itself: it hands its url to the factory unchanged, so a caller with
    /// a bare path has to come through here first.
    /// </summary>
    public static string GetURL(string urlPath) => UrlString.Join(DefaultContainer.Resolve<INubboConfig>().GetBaseURL(), urlPath, "");

    /// <summary>The actions receive the call itself.</summary>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req,
        Action<INubboAPI<Req, Res>>? onSuccess, Action<INubboAPI<Req, Res>>? onLogicalError, Action? onCancel = null)
    {
        var call = DefaultContainer.Resolve<INubboAPIFactory>().Create<Req, Res>(url, req);
        (call.OnSuccess, call.OnLogicalError) = (onSuccess, onLogicalError);
        if (onCancel != null) call.OnCancel = _ => onCancel();
        // Started last, so that no outcome can arrive before the actions are attached.
        call.Start();
        return call;
    }

    /// <summary>The actions receive the answer's envelope.</summary>
    /// <param name="onError">Takes a failed transfer in place of the failure policy.</param>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req,
        Action<NubboResContainer<Res>> onSuccess, Action<NubboResContainer<Res>>? onLogicalError, Action? onCancel = null,
        Action<INubboAPI, ZephanHttpException>? onError = null)
    {
        var call = DefaultContainer.Resolve<INubboAPIFactory>().Create<Req, Res>(url, req);
        // The envelope can't be null here: Dispatch stores it before OnSuccess. For a refusal,
        // either Dispatch or Fail has stored one.
        call.OnSuccess = done => onSuccess(done.ResponseContainer!);
        if (onLogicalError != null) call.OnLogicalError = done => onLogicalError(done.ResponseContainer!);
        if (onCancel != null) call.OnCancel = _ => onCancel();
        // Works only for calls of this type; with another factory's calls onError is ignored. It
        // replaces the handler for failed encoding and transfers, while unreadable answers still
        // go to DefaultErrorHandler. Whoever takes over must also end the call with Retry, Cancel
        // or Fail, because it stays active after a failure.
        if (onError != null && call is NubboMsgPackAPI<Req, Res> packed) packed.OnError = onError;
        call.Start();
        return call;
    }

    /// <summary>The actions receive the payload; on a refusal, the first error before it.</summary>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req,
        Action<Res?> onSuccess, Action<NubboResError, Res?>? onLogicalError, Action? onCancel = null) =>
        Post<Req, Res>(url, req, (INubboAPI<Req, Res> done) => onSuccess(done.ResponsePayload),
            onLogicalError == null ? null : done => onLogicalError(done.FirstResError!, done.ResponsePayload), onCancel);

    // The same three for a call whose answer is empty

    public static INubboAPI<Req, NubboEmptyRes> Post<Req>(string url, Req? req,
        Action<INubboAPI<Req, NubboEmptyRes>>? onSuccess, Action<INubboAPI<Req, NubboEmptyRes>>? onLogicalError, Action? onCancel = null) =>
        Post<Req, NubboEmptyRes>(url, req, onSuccess, onLogicalError, onCancel);

    /// <summary>
    /// With a single type argument, the presence of a request decides its meaning: here it is the
    /// request's type, in the overloads without req it is the answer's.
    /// </summary>
    public static INubboAPI<Req, NubboEmptyRes> Post<Req>(string url, Req? req, Action<NubboResContainer<NubboEmptyRes>> onSuccess,
        Action<NubboResContainer<NubboEmptyRes>>? onLogicalError, Action? onCancel = null) =>
        Post<Req, NubboEmptyRes>(url, req, onSuccess, onLogicalError, onCancel);

    /// <summary>
    /// The payload may be null on success too, so the action that is called tells the outcome, not
    /// its argument.
    /// </summary>
    public static INubboAPI<Req, NubboEmptyRes> Post<Req>(string url, Req? req,
        Action<NubboEmptyRes?> onSuccess, Action<NubboResError, NubboEmptyRes?>? onLogicalError, Action? onCancel = null) =>
        Post<Req, NubboEmptyRes>(url, req, onSuccess, onLogicalError, onCancel);

    // and for one that sends no request

    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url,
        Action<INubboAPI<NubboEmptyReq, Res>>? onSuccess, Action<INubboAPI<NubboEmptyReq, Res>>? onLogicalError, Action? onCancel = null) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onLogicalError, onCancel);

    /// <summary>
    /// Of the overloads without a request, the one that can pass on onError.
    /// </summary>
    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url, Action<NubboResContainer<Res>> onSuccess,
        Action<NubboResContainer<Res>>? onLogicalError, Action? onCancel = null, Action<INubboAPI, ZephanHttpException>? onError = null) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onLogicalError, onCancel, onError);

    /// <summary>
    /// An answer without a payload reaches onSuccess as null or the type's default value.
    /// </summary>
    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url,
        Action<Res?> onSuccess, Action<NubboResError, Res?>? onLogicalError, Action? onCancel = null) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onLogicalError, onCancel);
}

/// <summary>
/// Adds no members: posting through this name runs the same static methods, and the registered
/// factory still determines the format.
/// </summary>
public sealed class NubboMsgPackDataAPI : NubboDataAPI;
