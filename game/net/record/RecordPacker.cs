using MessagePack;

namespace Zephan.Records;

// Turns records into MessagePack maps and back. The package's own object mapper isn't strict enough for our server
// and writes number forms that it refuses; only its reader and writer serve here.
public static class RecordPacker
{
    public static byte[] Pack<T>(T value)
    {
        using var output = new PooledBuffer();
        // the old form of the format has no str 8, which the server refuses
        var writer = new MessagePackWriter(output) { OldSpec = true };
        WireForm<T>.Instance.Write(ref writer, value);
        writer.Flush();
        return output.ToArray();
    }

    // Throws a FormatException for anything that isn't a whole T; no half-read record ever gets out.
    public static T? Unpack<T>(ReadOnlyMemory<byte> data)
    {
        var reader = new MessagePackReader(data);
        try
        {
            return WireForm<T>.Instance.Read(ref reader);
        }
        catch (Exception e) when (e is MessagePackSerializationException or EndOfStreamException or OverflowException)
        {
            throw new FormatException($"No readable {typeof(T).Name}: {e.Message}", e);
        }
    }
}
