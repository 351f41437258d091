/*
 * Asks the game server for a new token with one POST and hands its text on unparsed.
 */
using Zephan.Http;

namespace Zephan.CdnToken;

public static class STTokenAPI
{
    public sealed class CreateTokenReq;

    public sealed class CreateTokenRes
    {
        public string? token { get; set; }
    }

    public static void CreateToken(Action<string> onSuccess, Action? onError = null)
    {
        // The address comes from the container. With no config there, onError is called at once
        // and no request is sent; an answer without a token reaches onSuccess as an empty text.
        if (DefaultContainer.Instance.Find<ISTTokenConfig>() is not { } config) onError?.Invoke();
        else
            NubboDataAPI.Post<CreateTokenReq, CreateTokenRes>(config.CreateTokenUrl(), new(),
                answer => onSuccess(answer?.token ?? ""), (_, _) => onError?.Invoke(), onError);
    }
}
