using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;
using Zephan.Reflector;

namespace Duzoru.Net.Socket.Battle;

/// <summary>Takes the record out of a relay's message. One that can't be read gives nothing: the next push tells the same again.</summary>
public static class BattlePush
{
    public static T? Packed<T>(string? message, Deserializer<T> reader) where T : class => Guarded(() =>
    {
        if (PackedPayload(message, out _) is { } payload) return reader.deserialize(payload);
        Log.Error("Could not parse message: " + message);
        return null;
    });

    public static string? PackedPayload(string? message, out string? sender)
    {
        var envelope = JsonUtility.ResponseToJson(message ?? "{}");
        sender = JsonUtility.Text(envelope, "from_uuid");
        return JsonUtility.Text(envelope, "payload")?.Trim('"');
    }

    public static T? Json<T>(string? message) where T : class =>
        Guarded(() => Field<T>(JsonUtility.ResponseToJson(message ?? "{}"), "payload"));

    /// <summary>A value of the room's shared storage, as it comes with a change or an answer.</summary>
    public static T? Shared<T>(string? message, bool needsSender = false) where T : class => Guarded(() =>
    {
        var payload = JsonUtility.ResponseToJson(message ?? "{}", out var sender);
        return needsSender && string.IsNullOrEmpty(sender) ? null : Field<T>(payload, "value");
    });

    /// <summary>What the game server added to the news that somebody has joined.</summary>
    public static T? Welcome<T>(JsonNode? result) where T : class => Guarded(() => Field<T>(result, "payload"));

    static T? Field<T>(JsonNode? node, string name) where T : class =>
        JsonUtility.Text(node, name) is { } text ? JsonSerializer.Deserialize<T>(text) : null;

    static T? Guarded<T>(Func<T?> read) where T : class
    {
        try { return read(); }
        catch (Exception exception) when (JsonUtility.IsMalformed(exception))
        {
            Log.Warning($"A push of {typeof(T).Name} was dropped: {exception.Message}");
            return null;
        }
    }
}
