using MessagePack;

namespace Zephan.Records;

// A map from member names to values.
sealed class RecordForm<T> : WireForm<T> where T : class
{
    const int DeepestRecord = 64;

    // found on first use: a record may hold others of its own type
    RecordTable? table;
    RecordTable Table => table ??= RecordTable.Of(typeof(T));

    public override void Write(ref MessagePackWriter writer, T? record)
    {
        if (record == null)
        {
            writer.WriteNil();
            return;
        }
        var members = (record.GetType() == typeof(T) ? Table : RecordTable.Of(record.GetType())).Members;
        writer.WriteMapHeader(members.Length);
        foreach (var member in members)
        {
            writer.WriteRaw(member.PackedName);
            member.Write(ref writer, record);
        }
    }

    public override T? Read(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
            return null;
        if (reader.Depth >= DeepestRecord)
            throw new MessagePackSerializationException("records lie too deep in each other");
        reader.Depth++;

        var record = Table.CreateEmpty();
        var expected = 0;
        for (var rest = reader.ReadMapHeader(); rest > 0; rest--)
        {
            if (Find(ReadKey(ref reader), ref expected) is { } member)
                member.Read(ref reader, record);
            else
                Skip(ref reader);
        }
        reader.Depth--;
        return (T)record;
    }

    static ReadOnlySpan<byte> ReadKey(ref MessagePackReader reader) => reader.TryReadStringSpan(out var key)
        ? key
        : throw WireForms.Refuse("a member's name", reader);

    // Servers send the members in our order, so the next one is nearly always the one expected.
    RecordMember? Find(ReadOnlySpan<byte> key, ref int expected)
    {
        var members = Table.Members;
        for (var tried = 0; tried < members.Length; tried++)
        {
            if (expected >= members.Length)
                expected = 0;
            var member = members[expected++];
            if (key.SequenceEqual(member.WireName))
                return member;
        }
        return null;
    }

    // Counts instead of descending: a value nested a million deep must not end in a stack overflow.
    static void Skip(ref MessagePackReader reader)
    {
        for (var rest = 1L; rest > 0; rest--)
        {
            switch (reader.NextMessagePackType)
            {
                case MessagePackType.Array: rest += reader.ReadArrayHeader(); break;
                case MessagePackType.Map: rest += 2L * reader.ReadMapHeader(); break;
                default: reader.Skip(); break;
            }
        }
    }
}
