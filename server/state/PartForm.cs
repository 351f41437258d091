using System.Buffers;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Server;

/// How a part of a drawer is written down, and read again by a build whose type for it may have changed since.
static class PartForm
{
    internal static readonly JsonSerializerOptions Lenient = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    static readonly JsonSerializerOptions Strict = new(Lenient) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    public static byte[] Write(object part, Type type) => Write(part, type, new()).ToArray();

    /// <param name="room">Is overwritten. With room of its own choice, the writer would keep megabytes for each thread.</param>
    public static ReadOnlySpan<byte> Write(object part, Type type, ArrayBufferWriter<byte> room)
    {
        room.ResetWrittenCount();
        using (var writer = new Utf8JsonWriter(room, new() { Encoder = Strict.Encoder, SkipValidation = true }))
            JsonSerializer.Serialize(writer, part, type, Strict);
        return room.WrittenSpan;
    }

    /// <param name="whole">Off when the text holds something that the type has no place for; all else is read.</param>
    public static T Read<T>(byte[] text, out bool whole) where T : class, new()
    {
        var part = Try<T>(text, Strict);
        whole = part != null;
        return part ?? Try<T>(text, Lenient) ?? MemberByMember<T>(text);
    }

    static T MemberByMember<T>(byte[] text) where T : class, new()
    {
        var readable = new JsonObject();
        foreach (var (name, value) in JsonNode.Parse(text) as JsonObject ?? [])
        {
            readable[name] = value?.DeepClone();
            if (Try<T>(JsonSerializer.SerializeToUtf8Bytes(readable), Lenient) == null) readable.Remove(name);
        }
        return Try<T>(JsonSerializer.SerializeToUtf8Bytes(readable), Lenient) ?? new T();
    }

    static T? Try<T>(byte[] text, JsonSerializerOptions form) where T : class
    {
        try { return JsonSerializer.Deserialize<T>(text, form); }
        catch (JsonException) { return null; }
    }
}
