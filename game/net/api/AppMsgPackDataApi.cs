using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Net.Common;

/// <summary>The one door through which the features talk to the game server.</summary>
public static class AppMsgPackDataApi
{
    static ref int frontConnectionCount => ref RunningGame.Keeps<int>();
    static ref int totalConnectionCount => ref RunningGame.Keeps<int>();

    /// <summary>Counts the resets, so that a call from before one doesn't take a later call's mask away.</summary>
    static ref int resets => ref RunningGame.Keeps<int>();

    static IInputMask Mask => DefaultContainer.Resolve<IInputMask>();

    /// <param name="url">The path on the server, such as "/api/deck/deck_rename_fact".</param>
    /// <param name="isWithoutMask">For calls in the background, which must not stop the player.</param>
    public static INubboAPI<Req, Res> Post<Req, Res>(string url, Req? req, Action<Res?>? onSuccess,
        Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false)
    {
        Log.Debug(url);
        var leave = Enter(isWithoutMask);
        return NubboDataAPI.Post(isUseCdn ? AppUrl.GetApiCdnUrl(url) : AppUrl.GetApiUrl(url), req,
            (NubboResContainer<Res> envelope) =>
            {
                leave();
                onSuccess?.Invoke(envelope.payload);
            },
            envelope =>
            {
                if (AppConfig.IsSilentApi(url)) leave();
                else RestConnectionCount();
                foreach (var error in envelope.errors ?? []) Log.Debug($"{url} is refused: {error}");
                onError?.Invoke(envelope.errors!);
            },
            leave);
    }

    public static INubboAPI<NubboEmptyReq, Res> Post<Res>(string url, Action<Res?>? onSuccess, Errors? onError,
        bool isWithoutMask = false, bool isUseCdn = false) =>
        Post<NubboEmptyReq, Res>(url, null, onSuccess, onError, isWithoutMask, isUseCdn);

    /// <summary>Forgets the running calls, but leaves the mask as it is.</summary>
    public static void ResetConnectionCount()
    {
        (frontConnectionCount, totalConnectionCount) = (0, 0);
        resets++;
    }

    /// <summary>Forgets the running calls and gives the screen back to the player.</summary>
    public static void RestConnectionCount()
    {
        ResetConnectionCount();
        Mask.Hide(MaskType.Api);
        Mask.Hide(MaskType.Transition);
    }

    /// <returns>Lets go of the call's share of the counters and the mask, once, however it ends.</returns>
    static Action Enter(bool isWithoutMask)
    {
        totalConnectionCount++;
        if (!isWithoutMask)
        {
            Mask.Show(MaskType.Api);
            frontConnectionCount++;
        }
        var (entered, left) = (resets, false);
        return () =>
        {
            if (left) return;
            left = true;
            if (entered == resets)
            {
                totalConnectionCount--;
                if (!isWithoutMask) frontConnectionCount--;
            }
            Unmask();
        };
    }

    /// <summary>Gives the screen back unless a call still covers it.</summary>
    internal static void Unmask()
    {
        if (frontConnectionCount < 1) Mask.Hide(MaskType.Api);
    }
}
