/*
 * Packs arrays and lists as MessagePack arrays, each element through its own WireForm. The two
 * share their work: arrays are written by ListForm's static Write, and lists are read as arrays
 * and then copied.
 */
using MessagePack;

namespace Zephan.Records;

// The reader refuses a length that the rest of the message can't hold, so a lying header costs no memory.
sealed class ArrayForm<T> : WireForm<T[]>
{
    /// <summary>
    /// Passed twice because a null array turns into an empty span; the first argument keeps null
    /// and empty apart.
    /// </summary>
    public override void Write(ref MessagePackWriter writer, T[]? values) => ListForm<T>.Write(ref writer, values, values);

    public override T[]? Read(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
            return null;
        var values = new T[reader.ReadArrayHeader()];
        for (var i = 0; i < values.Length; i++)
            values[i] = WireForm<T>.Instance.Read(ref reader)!;
        return values;
    }
}

sealed class ListForm<T> : WireForm<List<T>>
{
    /// <summary>
    /// The span looks straight into the list's storage, so the list mustn't grow or shrink while it
    /// is written.
    /// </summary>
    public override void Write(ref MessagePackWriter writer, List<T>? values) =>
        Write(ref writer, values, System.Runtime.InteropServices.CollectionsMarshal.AsSpan(values));

    public override List<T>? Read(ref MessagePackReader reader) =>
        WireForm<T[]>.Instance.Read(ref reader) is { } values ? [.. values] : null;

    public static void Write(ref MessagePackWriter writer, object? list, ReadOnlySpan<T> values)
    {
        if (list == null)
        {
            writer.WriteNil();
            return;
        }
        writer.WriteArrayHeader(values.Length);
        foreach (var value in values)
            WireForm<T>.Instance.Write(ref writer, value);
    }
}
