using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zephan.Reflector;

/// <summary>Reads what the relay sends: JSON whose payload is JSON again, written as a text.</summary>
public static class JsonUtility
{
    public static JsonNode? ResponseToJson(string text) => JsonNode.Parse(text);

    public static JsonNode? ResponseToJson(string text, out string fromUuid)
    {
        var message = JsonNode.Parse(text)!.AsObject();
        fromUuid = Text(message, "from_uuid") ?? "";
        return Text(message, "payload") is { } payload ? JsonNode.Parse(payload) : null;
    }

    /// <summary>Nothing when there is no such field; one of another kind is an error.</summary>
    public static string? Text(JsonNode? node, string field) => (node as JsonObject)?[field]?.GetValue<string>();

    /// <summary>What a badly formed message throws.</summary>
    public static bool IsMalformed(Exception exception) =>
        exception is JsonException or InvalidOperationException or FormatException or NullReferenceException;
}
