using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Net.Common;

/// <summary>The one door through which the features talk to the game server.</summary>
public static class AppMsgPackDataApi
{
    /// <summary>Stands for all calls that the player has asked to try again: she waits for them as for one.</summary>
    const string Retry = "retry";

    static int frontConnectionCount => Busy.Front;
    static int totalConnectionCount => Busy.Total;

    static IInputMask Mask => DefaultContainer.Resolve<IInputMask>();

    /// <param name="url">The path on the server, such as "/api/deck/deck_rename_fact".</param>
    /// <param name="isWithoutMask">For calls in the background, which must not stop the player.</param>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req, Action<Res?>? onSuccess,
        Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false)
    {
        var own = new object();
        Busy.Begin(own, covers: !isWithoutMask);
        Log.Debug($"{url}, {totalConnectionCount} run and {frontConnectionCount} cover the screen");
        return NubboDataAPI.Post(isUseCdn ? AppUrl.GetApiCdnUrl(url) : AppUrl.GetApiUrl(url), req,
            (NubboResContainer<Res> envelope) =>
            {
                Busy.End(own);
                onSuccess?.Invoke(envelope.payload);
            },
            envelope =>
            {
                if (!AppConfig.IsSilentApi(url)) RestConnectionCount();
                Busy.End(own);
                foreach (var error in envelope.errors ?? []) Log.Debug($"{url} is refused: {error}");
                onError?.Invoke(envelope.errors!);
            },
            () => Busy.End(own));
    }

    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url, Action<Res?>? onSuccess, Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onError, isWithoutMask, isUseCdn);

    /// <summary>The running calls no longer count, but the mask stays as it is.</summary>
    public static void ResetConnectionCount() => Busy.Uncover();

    /// <summary>The running calls no longer count, and the player has the screen back.</summary>
    public static void RestConnectionCount()
    {
        ResetConnectionCount();
        Mask.Hide(MaskType.Api);
        Mask.Hide(MaskType.Transition);
    }

    /// <summary>She has agreed to another try.</summary>
    public static void Lock() => Busy.Begin(Retry);

    /// <summary>What was tried again has ended.</summary>
    internal static void Unlock() => Busy.End(Retry);
}
