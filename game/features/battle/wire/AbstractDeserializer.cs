using System.Linq.Expressions;
using MessagePack;
using Zephan.Records;

namespace Duzoru.Net.Socket.Battle;

public interface Deserializer<out T> where T : class
{
    /// <summary>A whole payload; nothing when it holds no record.</summary>
    T? deserialize(string msg);

    /// <summary>The record at the reader's position; nothing when it is absent.</summary>
    T? deserialize(PackedReader reader);
}

/// <summary>
/// Reads a record of a dense push. There are no keys and no nesting on the wire: a record is a number that says whether it is there,
/// then its fields in the order of its <see cref="PackedLayout"/>; a list is a count, then its entries.
/// </summary>
/// <param name="fields">The fields in the order in which they travel: <c>r => new { r.userId, r.hp }</c>.</param>
public abstract class AbstractDeserializer<T>(Expression<Func<T, object>> fields) : PackedLayout(typeof(T), fields), Deserializer<T>
    where T : class, new()
{
    public virtual T? deserialize(string msg)
    {
        var reader = PackedReader.Open(msg);
        if (reader.TakeNil()) return null;
        // the length that the header names means nothing
        reader.Read(static (ref from) => from.TryReadArrayHeader(out var length) ? length : throw new EndOfStreamException());
        return deserialize(reader);
    }

    public virtual T? deserialize(PackedReader reader)
    {
        if (readLong(reader) is null or 0) return null;
        var record = new T();
        foreach (var field in Fields) field.SetValue(record, ReadValue(reader, field.PropertyType, field.Name));
        return record;
    }

    internal sealed override object? ReadRecord(PackedReader reader) => deserialize(reader);

    object? ReadValue(PackedReader reader, Type type, string name)
    {
        if (type == typeof(int)) return readInt(reader) ?? throw Missing(name);
        if (type == typeof(long)) return readLong(reader) ?? throw Missing(name);
        if (type == typeof(bool)) return readBool(reader) ?? throw Missing(name);
        if (type == typeof(float)) return readFloat(reader) ?? throw Missing(name);
        if (type == typeof(double)) return readDouble(reader) ?? throw Missing(name);
        if (type == typeof(DateTime)) return readTimeString(reader) ?? throw Missing(name);
        if (type == typeof(string)) return readString(reader);
        if (!type.IsArray) return Of(type).ReadRecord(reader);

        var list = Array.CreateInstanceFromArrayType(type, Count(reader));
        for (var i = 0; i < list.Length; i++) list.SetValue(ReadValue(reader, type.GetElementType()!, name), i);
        return list;
    }

    protected static long? readLong(PackedReader reader) => reader.TakeNil()
        ? null
        : reader.Read(static (ref from) => from.NextCode == MessagePackCode.UInt64 ? unchecked((long)from.ReadUInt64()) : from.ReadInt64());

    /// <summary>Of a wider number, the low 32 bits.</summary>
    protected static int? readInt(PackedReader reader) => unchecked((int?)readLong(reader));

    protected static double? readDouble(PackedReader reader) =>
        reader.TakeNil() ? null : reader.Read(static (ref from) => from.ReadDouble());

    protected static float? readFloat(PackedReader reader) => (float?)readDouble(reader);

    protected static bool? readBool(PackedReader reader) => reader.TakeNil() ? null : reader.Read(static (ref from) => from.ReadBoolean());

    protected static string? readString(PackedReader reader) => reader.Read(static (ref from) => from.ReadString());

    /// <summary>Seconds since 1970, read like the dates in the answers of calls: the two are subtracted from each other.</summary>
    protected static DateTime? readTimeString(PackedReader reader) =>
        reader.TakeNil() ? null : reader.Read(static (ref from) => WireForm<DateTime>.Instance.Read(ref from));

    protected static List<string?> readStringList(PackedReader reader) => ReadList(reader, readString);

    protected static List<long?> readLongList(PackedReader reader) => ReadList(reader, readLong);

    protected static U?[] readObjectArray<U>(PackedReader reader, Deserializer<U> element) where U : class =>
        [.. Enumerable.Range(0, Count(reader)).Select(_ => element.deserialize(reader))];

    static List<U> ReadList<U>(PackedReader reader, Func<PackedReader, U> read) =>
        [.. Enumerable.Range(0, Count(reader, negativeIsEmpty: true)).Select(_ => read(reader))];

    static int Count(PackedReader reader, bool negativeIsEmpty = false) => (readLong(reader) ?? throw Missing("the count of a list")) switch
    {
        < 0 when negativeIsEmpty => 0,
        var count when count < 0 || count > reader.BytesLeft =>
            throw new FormatException($"A list of {typeof(T).Name} counts {count} entries"),
        var count => (int)count,
    };

    static FormatException Missing(string name) => new($"{typeof(T).Name} lacks {name}");
}
