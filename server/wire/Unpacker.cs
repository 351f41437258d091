/*
 * Builds objects of a requested type from MessagePack bytes. Read chooses by the target type, not
 * by what the bytes hold, and calls itself through ReadList and ReadRecord with the depth raised
 * by one. Shape tells which members a record has and sets them. The reader is a struct passed by
 * ref, so each step starts where the last one ended.
 */
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using MessagePack;

namespace Server;

/// Reads what clients pack into plain objects. Numbers may come in any form that fits; unknown keys are passed over.
/// Throws MessagePackSerializationException for anything else, and so do input that ends early and nesting without end.
static class Unpacker
{
    /// <summary>
    /// The outermost value has depth 0, so depth 32 is still read and 33 is refused.
    /// </summary>
    const int Deepest = 32;

    public static object? Unpack(ReadOnlyMemory<byte> bytes, Type type)
    {
        var reader = new MessagePackReader(bytes);
        try
        {
            // Failed conversions and reflection calls throw their own kinds of exception; the
            // catch turns them into the one that callers expect.
            return Read(ref reader, type, 0);
        }
        catch (Exception wrong) when (wrong is OverflowException or EndOfStreamException or ArgumentException or InvalidOperationException)
        {
            throw new MessagePackSerializationException($"No {type.Name} can be read from this", wrong);
        }
    }

    static object? Read(ref MessagePackReader reader, Type type, int depth)
    {
        if (depth > Deepest) throw new MessagePackSerializationException("Nested too deeply");
        // Nil is taken for any type. Setting a member of a value type to null gives its default,
        // but adding null to a list of such a type throws.
        if (reader.TryReadNil()) return null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return reader.ReadString();
        if (type == typeof(bool)) return reader.ReadBoolean();
        if (type == typeof(float)) return reader.ReadSingle();
        if (type == typeof(double)) return reader.ReadDouble();
        if (type == typeof(ulong)) return reader.ReadUInt64();
        if (type == typeof(DateTimeOffset)) return ReadDate(ref reader);
        if (type == typeof(DateTime)) return ReadDate(ref reader).DateTime;
        // A number without a name in the enum is accepted as it is.
        if (type.IsEnum) return Enum.ToObject(type, reader.ReadInt64());
        // ChangeType checks the range: 300 for a byte overflows and ends as a serialization error.
        if (type.IsPrimitive) return Convert.ChangeType(reader.ReadInt64(), type, CultureInfo.InvariantCulture);
        return type.IsAssignableTo(typeof(IList)) ? ReadList(ref reader, type, depth) : ReadRecord(ref reader, type, depth);
    }

    /// Clients pack an unset date as a count before 1970.
    static DateTimeOffset ReadDate(ref MessagePackReader reader) =>
        reader.ReadInt64() is >= 0 and var seconds ? WorldTime.Read(seconds) : default;

    static IList ReadList(ref MessagePackReader reader, Type type, int depth)
    {
        var element = type.GetElementType() ?? type.GetGenericArguments()[0];
        var length = reader.ReadArrayHeader();
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
        // Elements go into a List<> first, also for arrays, which are made only once all have been
        // read.
        for (var i = 0; i < length; i++) list.Add(Read(ref reader, element, depth + 1));
        if (!type.IsArray) return list;
        var array = Array.CreateInstance(element, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    static object ReadRecord(ref MessagePackReader reader, Type type, int depth)
    {
        // no constructor runs: what did not travel stays empty
        var record = RuntimeHelpers.GetUninitializedObject(type);
        var shape = Shape.Of(type);
        for (var left = reader.ReadMapHeader(); left > 0; left--)
        {
            // Keys may come in any order, and a repeated one overwrites the earlier value. A
            // member without a setter throws when named.
            if (shape.Find(reader.ReadString()!, out var member)) member.Set(record, Read(ref reader, member.Type, depth + 1));
            else reader.Skip();
        }
        return record;
    }
}
