using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Net.Common;

/// <summary>The one door through which the features talk to the game server.</summary>
public static class AppMsgPackDataApi
{
    static int frontConnectionCount => Busy.Front;
    static int totalConnectionCount => Busy.Total;

    /// <param name="url">The path on the server, such as "/api/deck/deck_rename_fact".</param>
    /// <param name="isWithoutMask">For calls in the background, which must not stop the player.</param>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req, Action<Res?>? onSuccess,
        Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false)
    {
        var call = NubboDataAPI.Post(isUseCdn ? AppUrl.GetApiCdnUrl(url) : AppUrl.GetApiUrl(url), req,
            (NubboResContainer<Res> envelope) => onSuccess?.Invoke(envelope.payload),
            envelope =>
            {
                if (!AppConfig.IsSilentApi(url)) RestConnectionCount();
                foreach (var error in envelope.errors ?? []) Log.Debug($"{url} is refused: {error}");
                onError?.Invoke(envelope.errors!);
            });
        // one that couldn't even be sent has ended by now
        if (!isWithoutMask && call.MoveNext()) Busy.Begin(call);
        Log.Debug($"{url}, {totalConnectionCount} run and {frontConnectionCount} cover the screen");
        return call;
    }

    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url, Action<Res?>? onSuccess, Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onError, isWithoutMask, isUseCdn);

    /// <summary>The running calls no longer count.</summary>
    public static void ResetConnectionCount() => Busy.Uncover();

    /// <summary>The running calls no longer count, and the player has the screen back.</summary>
    public static void RestConnectionCount()
    {
        ResetConnectionCount();
        DefaultContainer.Resolve<IInputMask>().Hide(MaskType.Transition);
    }
}
