using System.IO.Compression;
using MessagePack;

namespace Duzoru.Net.Socket.Battle;

/// <summary>The values of one packed push, one after the other. Whatever is wrong with them is a <see cref="FormatException"/>.</summary>
public sealed class PackedReader(ReadOnlyMemory<byte> bytes)
{
    /// <summary>A hundred times the largest push of a full guild battle: a few bytes on the line must not unfold into gigabytes.</summary>
    public const int MostBytes = 4 << 20;

    public delegate T Step<out T>(ref MessagePackReader reader);

    int position;

    /// <summary>No list can have more entries than this, for each takes a byte at least.</summary>
    public int BytesLeft => bytes.Length - position;

    /// <summary>Unwraps a payload: Base64, perhaps with the escaped slashes of JSON, of a zlib stream.</summary>
    public static PackedReader Open(string payload)
    {
        var packed = Convert.FromBase64String(payload.Replace("\\/", "/", StringComparison.Ordinal));
        using var inflater = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        var whole = new MemoryStream();
        Span<byte> piece = stackalloc byte[1024];
        try
        {
            for (int count; (count = inflater.Read(piece)) > 0;)
            {
                if (whole.Length + count > MostBytes) throw new FormatException($"A push unfolds to more than {MostBytes} bytes");
                whole.Write(piece[..count]);
            }
        }
        catch (InvalidDataException exception) { throw new FormatException("A push is no zlib stream", exception); }
        return new(whole.GetBuffer().AsMemory(0, (int)whole.Length));
    }

    /// <summary>Passes the next value if it is nil.</summary>
    public bool TakeNil() => Read(static (ref reader) => reader.TryReadNil());

    public T Read<T>(Step<T> step)
    {
        var reader = new MessagePackReader(bytes[position..]);
        try
        {
            var value = step(ref reader);
            position += (int)reader.Consumed;
            return value;
        }
        catch (Exception exception) when (exception is MessagePackSerializationException or EndOfStreamException or OverflowException)
        {
            throw new FormatException($"A push can't be read at byte {position}", exception);
        }
    }
}
