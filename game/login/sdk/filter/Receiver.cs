using System.Text.Json.Nodes;

namespace HarkinGameLib.KeywordFilter;

/// <summary>Brings the answers of the SDK's other half.</summary>
static class Receiver
{
    public static void Call(string method, JsonObject? arguments, Action<JsonObject> onSuccess, Action<int, string>? onFailure) =>
        GameLibDevice.Instance.Call(method, arguments, onSuccess, onFailure);
}
