using System.Buffers;
using System.IO.Compression;
using Duzoru.Net.Socket.Battle;
using MessagePack;

namespace Server.Battles;

/// Writes the dense pushes of both battles, by the same tables of fields that the client reads them by.
public static class PackedPush
{
    /// The payload to tell a room: Base64 of a zlib stream of bare values.
    public static string Write<T>(T record) where T : class
    {
        var values = new ArrayBufferWriter<byte>(1024);
        var writer = new MessagePackWriter(values);
        // the header only tells a push from nil; no reader looks at its length
        writer.WriteArrayHeader(0);
        Write(ref writer, typeof(T), record);
        writer.Flush();

        var packed = new MemoryStream();
        using (var deflater = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true)) deflater.Write(values.WrittenSpan);
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    static void Write(ref MessagePackWriter writer, Type type, object? value)
    {
        switch (value)
        {
            case int number: writer.Write(number); break;
            case long number: writer.Write(number); break;
            case float number: writer.Write(number); break;
            case double number: writer.Write(number); break;
            case bool flag: writer.Write(flag); break;
            case string text: writer.Write(text); break;
            case DateTime date: writer.Write(WorldTime.Read(date).ToUnixTimeSeconds()); break;
            case null when type == typeof(string): writer.WriteNil(); break;
            // a record that is absent, or a list without entries
            case null: writer.Write(0); break;
            case Array list:
                writer.Write(list.Length);
                foreach (var entry in list) Write(ref writer, type.GetElementType()!, entry);
                break;
            default:
                writer.Write(1);
                foreach (var field in PackedLayout.Of(type).Fields) Write(ref writer, field.PropertyType, field.GetValue(value));
                break;
        }
    }
}
