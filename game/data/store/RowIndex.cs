namespace LumoCommon.Core.Local;

public sealed class RowIndex<T>(Func<T, int> number) : RowIndex<int, T>(number) where T : CachedRecordBase;

/// <summary>Master rows by a number or name that stands in them. Where several have the same one, the first counts.</summary>
public class RowIndex<TKey, T>(Func<T, TKey> key) where TKey : notnull where T : CachedRecordBase
{
    readonly Dictionary<TKey, T> rows = [];
    IReadOnlyList<T>? table;

    public T? Find(TKey wanted)
    {
        // the cache has another list as soon as the table has changed
        if (RecordCache<T>.Instance.Get(null) != table) Read();
        return rows.GetValueOrDefault(wanted);
    }

    void Read()
    {
        rows.Clear();
        foreach (var row in Rdb.Instance.GetDataSync<T>()) rows.TryAdd(key(row), row);
        table = RecordCache<T>.Instance.Get(null);
    }
}
