using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Duzoru.Config;
using Zephan;
using Zephan.GameLib;
using Zephan.Http;

namespace HarkinGameLib;

/// <summary>The SDK's half on this machine: it keeps the player's identity, and talks to the half that keeps the accounts.</summary>
sealed class GameLibDevice : ZephanSingleton<GameLibDevice>
{
    GameLibIdentity identity = GameLibIdentity.Read();

    public GameLibIdentity Identity
    {
        get => identity;
        set
        {
            identity = value;
            value.Save();
        }
    }

    /// <summary>The service hears only whoever knows it: a uuid is no secret.</summary>
    public string Secret { get; set; } = "";

    /// <summary>What the service wants the player to read before she plays on.</summary>
    public string? Notice { get; set; }

    /// <summary>Whether a password goes with the transfer code that was asked for last. Only the player knows which.</summary>
    public bool HasTransferPassword { get; set; }

    public string Sign(string text) =>
        Convert.ToBase64String(HMACSHA256.HashData(Convert.FromBase64String(identity.Key), Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// Answers in a later frame, always and just once: whoever asked hears of what they asked, whatever else is under way.
    /// </summary>
    public void Call(string method, JsonObject? arguments, Action<JsonObject> onSuccess, Action<int, string>? onFailure)
    {
        HKLLog.d($"The SDK is asked for {method}");
        var request = arguments ?? [];
        request["device"] = identity.Device;
        request["uuid"] = identity.Uuid;
        var body = JsonSerializer.SerializeToUtf8Bytes(request);
        var url = AppUrl.GetApiUrl($"/{PaymentImplAndroid.HKL_PLUGIN_CLASS}/{method}");
        PostConnection.Create(url, body, new() { ["Content-Type"] = "application/json", ["Authorization"] = $"Bearer {Secret}" })
            .SetEventHandlers(transfer => Answer(transfer.Text), failure => Fail(failure.Message), () => Fail("cancelled"), null)
            .Start();

        void Fail(string reason) => onFailure?.Invoke((int)GameLibCommonError.COMMON_NETWORK_ERROR, reason);

        void Answer(string text)
        {
            switch (Read(text))
            {
                case { } answer when answer["RESULT"]?.ToString() == "SUCCESS":
                    onSuccess(answer["DATA"] as JsonObject ?? []);
                    break;
                case { } answer when answer["DATA"] is JsonObject failure:
                    HKLLog.w($"The SDK's {method} failed: {failure.ToJsonString()}");
                    onFailure?.Invoke((int?)failure["code"] ?? 0, failure["description"]?.ToString() ?? "");
                    break;
                default:
                    onFailure?.Invoke((int)GameLibCommonError.COMMON_JSON_PARSING_ERROR, "the answer can't be read");
                    break;
            }
        }
    }

    static JsonObject? Read(string text)
    {
        try { return JsonNode.Parse(text) as JsonObject; }
        catch (JsonException) { return null; }
    }
}
