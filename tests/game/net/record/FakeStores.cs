/*
 * Keeps records in memory for tests: rows are fixed at construction, while a kept value replaces
 * the earlier one of its exact type.
 */
using LumoCommon.Core.Local;
using Zephan.Records;

namespace Tests.Net.Record;

class FakeStores(params RecordBase[] rows) : IRecordStores
{
    readonly Dictionary<Type, StoredValueBase> values = [];

    public IEnumerable<T> Rows<T>() where T : RecordBase, new() => rows.OfType<T>();
    public T? Value<T>() where T : StoredValueBase => values.GetValueOrDefault(typeof(T)) as T;
    public void Keep(StoredValueBase value) => values[value.GetType()] = value;
}
