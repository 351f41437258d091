using LumoCommon.Core.Local;

namespace Zephan.Records;

// The local database and the settings, as far as records themselves read them. Bound in the container at start.
public interface IRecordStores
{
    IEnumerable<T> Rows<T>() where T : RecordBase, new();
    T? Value<T>() where T : StoredValueBase;
    void Keep(StoredValueBase value);
}
