/*
 * Turns an object graph into MessagePack bytes. Pack starts one writer, and Write picks a form by
 * the value's runtime type, coming back to itself for what dictionaries, lists and records
 * contain. Anything that no other case takes is a record, whose names and values come from Shape.
 * The writer is a struct, so it goes by ref and all methods share one position.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;
using MessagePack;

namespace Server;

/// Packs plain objects the way the client reads them: whole numbers in unsigned forms wherever they are not negative, dates as
/// seconds in such a form, an unset date as nil.
static class Packer
{
    public static byte[] Pack(object? value)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        Write(ref writer, value);
        // The writer holds back its last bytes until flushed; without this the buffer would be
        // read too short.
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }

    static void Write(ref MessagePackWriter writer, object? value)
    {
        // Order matters: strings and dictionaries are sequences too, and would be written as
        // arrays if IEnumerable came first.
        switch (value)
        {
            case null: writer.WriteNil(); break;
            case string text: writer.Write(text); break;
            case bool flag: writer.Write(flag); break;
            case float number: writer.Write(number); break;
            case double number: writer.Write(number); break;
            // Kept apart because Convert.ToInt64 overflows above long.MaxValue.
            case ulong number: writer.Write(number); break;
            case Enum or byte or sbyte or short or ushort or int or uint or long:
                writer.Write(Convert.ToInt64(value, CultureInfo.InvariantCulture));
                break;
            case DateTimeOffset date: WriteDate(ref writer, date); break;
            case DateTime date: WriteDate(ref writer, WorldTime.Read(date)); break;
            case IDictionary entries: WriteEntries(ref writer, entries); break;
            // A byte[] ends up here as well, as an array of numbers and not as a binary block.
            case IEnumerable list: WriteList(ref writer, list.Cast<object?>().ToArray()); break;
            default: WriteRecord(ref writer, value); break;
        }
    }

    static void WriteDate(ref MessagePackWriter writer, DateTimeOffset date)
    {
        var seconds = date.ToUnixTimeSeconds();
        // A default date lies in the year 1, so its count is negative and becomes nil. Counts
        // beyond 4294967295, in the year 2106, stay at that limit.
        if (seconds < 0) writer.WriteNil();
        else writer.Write((uint)Math.Min(seconds, uint.MaxValue));
    }

    static void WriteEntries(ref MessagePackWriter writer, IDictionary entries)
    {
        writer.WriteMapHeader(entries.Count);
        foreach (DictionaryEntry entry in entries)
        {
            writer.Write((string)entry.Key);
            Write(ref writer, entry.Value);
        }
    }

    static void WriteList(ref MessagePackWriter writer, object?[] list)
    {
        writer.WriteArrayHeader(list.Length);
        foreach (var item in list) Write(ref writer, item);
    }

    static void WriteRecord(ref MessagePackWriter writer, object record)
    {
        var members = Shape.Of(record.GetType()).Members;
        writer.WriteMapHeader(members.Length);
        foreach (var member in members)
        {
            writer.Write(member.Name);
            Write(ref writer, member.Get(record));
        }
    }
}
