using System.Collections;

namespace Zephan.DebugUtilities;

/// <summary>Anything under any key. A model without a key lies under the full name of its type.</summary>
public interface IDataStore
{
    void Set(object key, object? value);
    object? Get(object key);
    void Delete(object key);
    bool HasKey(object key);
    T? GetModel<T>();
    T? GetModel<T>(object key);
    void SetModel<T>(T value);
    void SetModel<T>(object key, T value);
    void DeleteModel<T>();
    void Clear();
    int Count();
    Hashtable GetDB();
}
