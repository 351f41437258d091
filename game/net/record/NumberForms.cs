using MessagePack;

namespace Zephan.Records;

static class Integers
{
    // The server reads signed forms only, so a number above 127 never takes the unsigned form of its size.
    public static void Write(ref MessagePackWriter writer, long value)
    {
        switch (value)
        {
            case >= -32 and <= 127: writer.Write((int)value); break;
            case >= sbyte.MinValue and < 0: writer.WriteInt8((sbyte)value); break;
            case >= short.MinValue and <= short.MaxValue: writer.WriteInt16((short)value); break;
            case >= int.MinValue and <= int.MaxValue: writer.WriteInt32((int)value); break;
            default: writer.WriteInt64(value); break;
        }
    }

    // Any integer form; the largest unsigned numbers turn negative, as the server's 64 bits are taken as they stand.
    public static long Read(ref MessagePackReader reader) => reader.NextCode switch
    {
        MessagePackCode.UInt64 => unchecked((long)reader.ReadUInt64()),
        _ => reader.ReadInt64(), // which refuses whatever isn't an integer
    };

    // Forms of up to 32 bits: a longer one is an error even when its value would fit.
    public static int ReadShort(ref MessagePackReader reader, string wanted) => reader.NextCode switch
    {
        MessagePackCode.UInt32 => unchecked((int)reader.ReadUInt32()),
        MessagePackCode.Int64 or MessagePackCode.UInt64 => throw WireForms.Refuse(wanted, reader),
        _ => reader.ReadInt32(), // which refuses whatever isn't an integer
    };
}

sealed class Int32Form : WireForm<int>
{
    public override void Write(ref MessagePackWriter writer, int value) => Integers.Write(ref writer, value);
    public override int Read(ref MessagePackReader reader) => Integers.ReadShort(ref reader, "int");
}

sealed class Int64Form : WireForm<long>
{
    public override void Write(ref MessagePackWriter writer, long value) => Integers.Write(ref writer, value);
    public override long Read(ref MessagePackReader reader) => Integers.Read(ref reader);
}

sealed class Int16Form : WireForm<short>
{
    public override void Write(ref MessagePackWriter writer, short value) => Integers.Write(ref writer, value);
    public override short Read(ref MessagePackReader reader) => unchecked((short)Integers.ReadShort(ref reader, "short"));
}

sealed class UInt32Form : WireForm<uint>
{
    public override void Write(ref MessagePackWriter writer, uint value) => Integers.Write(ref writer, value);
    public override uint Read(ref MessagePackReader reader) => unchecked((uint)Integers.Read(ref reader));
}

sealed class BoolForm : WireForm<bool>
{
    public override void Write(ref MessagePackWriter writer, bool value) => writer.Write(value);
    public override bool Read(ref MessagePackReader reader) => reader.ReadBoolean();
}

sealed class FloatForm : WireForm<float>
{
    public override void Write(ref MessagePackWriter writer, float value) => writer.Write(value);

    public override float Read(ref MessagePackReader reader) => reader.NextMessagePackType == MessagePackType.Float
        ? (float)reader.ReadDouble()
        : throw WireForms.Refuse("float", reader);
}

sealed class DoubleForm : WireForm<double>
{
    public override void Write(ref MessagePackWriter writer, double value) => writer.Write(value);

    public override double Read(ref MessagePackReader reader) => reader.NextCode == MessagePackCode.Float64
        ? reader.ReadDouble()
        : throw WireForms.Refuse("double", reader);
}
