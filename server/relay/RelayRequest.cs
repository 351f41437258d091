/*
 * Holds the JSON that a client sends with an event, and also the one nested in a joining client's
 * payload, where Relay finds the room's name; what is absent stays null.
 */
using System.Text.Json.Serialization;

namespace Server;

/// What clients say to the relay; each kind of request fills some of it.
sealed record RelayRequest(
    [property: JsonPropertyName("uuid")] string? Uuid,
    [property: JsonPropertyName("room_id")] string? RoomId,
    [property: JsonPropertyName("payload")] string? Payload,
    [property: JsonPropertyName("redirect_url")] string? RedirectUrl,
    [property: JsonPropertyName("custom_headers")] Dictionary<string, string?>? Headers,
    [property: JsonPropertyName("cast_event_name")] string? CastEvent,
    [property: JsonPropertyName("on_change_event_name")] string? ChangeEvent,
    [property: JsonPropertyName("target_uuid")] string? Targets,
    [property: JsonPropertyName("key")] string? Key)
{
    const string SessionCookie = "PHPSESSID=";

    /// <summary>
    /// The cookie "a=1; PHPSESSID=xyz" gives "xyz". Null when the headers, the cookie or that part
    /// of it is missing.
    /// </summary>
    public string? SessionId => Headers?.GetValueOrDefault("Cookie")?.Split(';', StringSplitOptions.TrimEntries)
        .FirstOrDefault(c => c.StartsWith(SessionCookie, StringComparison.Ordinal))?[SessionCookie.Length..];
}
