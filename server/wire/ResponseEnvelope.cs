/*
 * Wraps what a call returns in the map that the client expects, with the same four keys for
 * success and refusal. Answer puts a payload beside nil errors, Refuse a nil payload beside a list
 * of one error.
 */
using System.Buffers;
using MessagePack;

namespace Server;

static class ResponseEnvelope
{
    static readonly byte[] Nothing = [MessagePackCode.Nil];

    /// <summary>
    /// The payload must be exactly one packed value, since it is copied in raw.
    /// </summary>
    public static byte[] Answer(byte[] payload) => Write(payload, null);

    public static byte[] Refuse(Refusal refusal) =>
        Write(Nothing, new[] { new { domain = refusal.Domain, code = refusal.Code, field = refusal.Field, reason = refusal.Message } });

    static byte[] Write(byte[] payload, object? errors)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        // Must equal the number of pairs written below.
        writer.WriteMapHeader(4);
        writer.Write("payload");
        writer.WriteRaw(payload);
        writer.Write("ctag");
        writer.WriteNil();
        writer.Write("status");
        writer.Write(0);
        writer.Write("errors");
        writer.WriteRaw(Packer.Pack(errors));
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }
}
