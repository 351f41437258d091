using MessagePack;

namespace Server;

/// What comes with every call. The payload stays packed until the function that reads it is known.
sealed record RequestEnvelope(ReadOnlyMemory<byte> Payload, string? Uuid, string? SessionId, string? ActionToken)
{
    /// What the client has signed, and how.
    public string Digest { get; init; } = "";
    public string? Signature { get; init; }

    public static RequestEnvelope Read(ReadOnlyMemory<byte> body)
    {
        var reader = new MessagePackReader(body);
        var payload = ReadOnlyMemory<byte>.Empty;
        string? uuid = null, sessionId = null, actionToken = null;
        for (var left = reader.ReadMapHeader(); left > 0; left--)
        {
            switch (reader.ReadString())
            {
                case "payload":
                    var start = (int)reader.Consumed;
                    reader.Skip();
                    payload = body[start..(int)reader.Consumed];
                    break;
                case "uuid": uuid = reader.ReadString(); break;
                case "sessionId": sessionId = reader.ReadString(); break;
                case "actionToken": actionToken = reader.ReadString(); break;
                default: reader.Skip(); break;
            }
        }
        return new(payload, uuid, sessionId, actionToken);
    }
}
