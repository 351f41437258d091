using System.Runtime.CompilerServices;
using LumoCommon.Util;
using MessagePack;

namespace Zephan.Records;

sealed class TextForm : WireForm<string>
{
    public override void Write(ref MessagePackWriter writer, string? value) => writer.Write(value);
    public override string? Read(ref MessagePackReader reader) => reader.ReadString();
}

// The full name of a type that the game stores. Nothing else is ever looked up by a name from outside.
sealed class RecordTypeForm : WireForm<Type>
{
    public override void Write(ref MessagePackWriter writer, Type? value) => writer.Write(value?.FullName);

    public override Type? Read(ref MessagePackReader reader) => reader.ReadString() is not { } name ? null
        : RecordCatalogue.Find(name) ?? throw new MessagePackSerializationException($"no record type is named {name}");
}

// Whole seconds between the epoch and a wall-clock time, both read in the game's time zone.
sealed class DateForm : WireForm<DateTime>
{
    // The unset date is a count too, and which one depends on the zone it was written in: a day's room covers them all.
    static readonly long LastUnset = (DateTime.MinValue.AddDays(1) - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    // what the clocks showed when Unix time began; asking the zone for every date would take longer than all the rest
    static readonly long Epoch = DateTime.UnixEpoch.Ticks + DeviceClock.Zone.GetUtcOffset(DateTime.UnixEpoch).Ticks;
    static long LastSecond => (DateTime.MaxValue.Ticks - Epoch) / TimeSpan.TicksPerSecond;

    public override void Write(ref MessagePackWriter writer, DateTime value) =>
        Integers.Write(ref writer, (value.Ticks - Epoch) / TimeSpan.TicksPerSecond);

    public override DateTime Read(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
            return default;
        var seconds = reader.ReadInt64();
        if (seconds <= LastUnset)
            return default;
        return seconds <= LastSecond
            ? new DateTime(Epoch + seconds * TimeSpan.TicksPerSecond, DateTimeKind.Local)
            : throw new MessagePackSerializationException($"{seconds} seconds lie beyond the last date");
    }
}

// A number, known or not, or the exact name of a value.
sealed class EnumForm<T> : WireForm<T> where T : struct, Enum
{
    static readonly Dictionary<string, T> Names = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>);

    public EnumForm()
    {
        if (Enum.GetUnderlyingType(typeof(T)) != typeof(int))
            throw new NotSupportedException($"{typeof(T)} must be an enumeration of int");
    }

    public override void Write(ref MessagePackWriter writer, T value) =>
        Integers.Write(ref writer, Unsafe.BitCast<T, int>(value));

    public override T Read(ref MessagePackReader reader)
    {
        if (reader.NextMessagePackType != MessagePackType.String)
            return Unsafe.BitCast<int, T>(unchecked((int)Integers.Read(ref reader)));
        var name = reader.ReadString()!;
        return Names.TryGetValue(name, out var value)
            ? value
            : throw new MessagePackSerializationException($"{typeof(T).Name} has no value named {name}");
    }
}
