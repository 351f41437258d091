using System.Collections;

namespace Zephan.DebugUtilities;

/// <summary>A scratch table for code under development. It lasts as long as the game runs, and takes no lock.</summary>
public sealed class DataStore : RootSingleton<DataStore>, IDataStore
{
    static Hashtable DB => RunningGame.Owns<Hashtable>();

    public void Set(object key, object? value) => DB[key] = value;
    public object? Get(object key) => DB[key];
    public void Delete(object key) => DB.Remove(key);
    public bool HasKey(object key) => DB.ContainsKey(key);
    public T? GetModel<T>() => GetModel<T>(KeyOf<T>());
    public T? GetModel<T>(object key) => Get(key) is { } value ? (T)value : default;
    public void SetModel<T>(T value) => Set(KeyOf<T>(), value);
    public void SetModel<T>(object key, T value) => Set(key, value);
    public void DeleteModel<T>() => Delete(KeyOf<T>());
    public void Clear() => DB.Clear();
    public int Count() => DB.Count;
    public Hashtable GetDB() => DB;

    static string KeyOf<T>() => typeof(T).FullName!;
}
