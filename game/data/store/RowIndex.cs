namespace LumoCommon.Core.Local;

/// <summary>Master rows by a number that stands in them. Where several have the same one, the first counts.</summary>
public sealed class RowIndex<T>(Func<T, int> number) where T : CachedRecordBase
{
    readonly Dictionary<int, T> rows = [];
    IReadOnlyList<T>? table;

    public T? Find(int wanted)
    {
        // the cache has another list as soon as the table has changed
        if (RecordCache<T>.Instance.Get(null) != table) Read();
        return rows.GetValueOrDefault(wanted);
    }

    void Read()
    {
        rows.Clear();
        foreach (var row in Rdb.Instance.GetDataSync<T>()) rows.TryAdd(number(row), row);
        table = RecordCache<T>.Instance.Get(null);
    }
}
