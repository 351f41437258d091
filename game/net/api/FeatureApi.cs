using System.Collections;
using Engine;
using Zephan.Http;

namespace Duzoru.Net.Common;

/// <summary>
/// A feature's call in one line. What is to be kept of the answer is stored before the caller hears of it. An answer without a
/// payload changes nothing that is stored, and arrives as an empty record.
/// </summary>
public static class FeatureApi
{
    public static INubboAPI Post<Req, Res>(string url, Req? req, Action<Res>? onSuccess, Errors? onError, Action<Res>? store = null,
        bool isWithoutMask = false) where Res : class, new() =>
        AppMsgPackDataApi.Post<Req, Res>(url, req, answer =>
        {
            if (answer != null) store?.Invoke(answer);
            onSuccess?.Invoke(answer ?? new());
        }, onError, isWithoutMask);

    public static INubboAPI Post<Res>(string url, Action<Res>? onSuccess, Errors? onError, Action<Res>? store = null,
        bool isWithoutMask = false) where Res : class, new() =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onError, store, isWithoutMask);

    /// <summary>A call as a routine, which ends when the call does. Stopping it drops the callback, but not the call.</summary>
    public static IEnumerator Await<Res>(Func<Action<Res>, INubboAPI> call, Action<Res> callback) where Res : class
    {
        Res? answer = null;
        yield return call(told => answer = told);
        if (answer != null) callback(answer);
    }

    /// <summary>Tells of a refusal within the caller's routine too, so that a screen that has been left hears nothing.</summary>
    public static IEnumerator Ask<With, Res>(With with, Func<With, Action<Res>, Errors, INubboAPI> send,
        Action<Res> onSuccess, Errors? onError)
    {
        Action? tell = null;
        yield return send(with, answer => tell = () => onSuccess(answer), errors => tell = () => onError?.Invoke(errors));
        yield return Wait.Until(() => tell != null);
        tell!();
    }
}
