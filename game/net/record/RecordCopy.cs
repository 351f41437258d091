namespace Zephan.Records;

// Records take over what others of their kind say, member by member of the same name.
public static class RecordCopy
{
    // Nothing changes when there is nothing to take from.
    public static void Take(this object record, object? other, params ReadOnlySpan<string> names)
    {
        if (other == null) return;
        RecordTable to = RecordTable.Of(record.GetType()), from = RecordTable.Of(other.GetType());
        foreach (var name in names)
            to[name].Set(record, from[name].Get(other));
    }

    public static void TakeAll(this object record, object? other)
    {
        if (other == null) return;
        foreach (var member in RecordTable.Of(record.GetType()).Members)
            record.Take(other, member.Name);
    }
}
