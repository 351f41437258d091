using System.Collections;
using System.Linq.Expressions;
using Engine;
using LumoCommon.Config;
using Zephan;
using Zephan.Records;
using Zephan.SQLite;

namespace LumoCommon.Core.Local;

/// <summary>
/// The game's records on disk: one database file for each type, one table in it. What comes with an answer of the server
/// (<see cref="RegistrationDataAtLocalDB"/>, <see cref="Replace{T}"/>, <see cref="UpdateKept{T}"/>) is stored without ever
/// raising: a fault is logged, and whoever has asked the server hears of its answer.
/// </summary>
public sealed class Rdb : ZephanSingleton<Rdb>
{
    /// <summary>Rows of this type have come, for views that are there longer than one screen.</summary>
    public event Action<Type>? Stored;

    /// <summary>The rows that fit, or all. None when nothing was ever stored.</summary>
    public List<T> GetDataSync<T>(Expression<Func<T, bool>>? predicate = null) where T : RecordBase
    {
        if (Cached(predicate) is { } known) return known;
        var rows = Rows(new RecordFile(typeof(T)), predicate);
        RecordCache<T>.Instance.Save(rows, predicate);
        return rows;
    }

    /// <summary>The same without holding up the frame.</summary>
    public void GetDataAsync<T>(Expression<Func<T, bool>>? predicate, Action<List<T>>? onSuccess, Action<Exception>? onError = null)
        where T : RecordBase
    {
        if (Cached(predicate) is { } known)
        {
            onSuccess?.Invoke(known);
            return;
        }
        var file = new RecordFile(typeof(T));
        var cache = RecordCache<T>.Instance;
        var generation = RecordCache<T>.Instance.Generation;
        SQLiteAsync.AddTaskAndMainThreadCallback(() => Rows(file, predicate), Succeed, Fail);

        void Succeed(List<T> rows)
        {
            if (cache.Generation == generation) cache.Save(rows, predicate);
            onSuccess?.Invoke(rows);
        }

        void Fail(Exception exception)
        {
            Log.Error($"{typeof(T).Name} can't be read", exception);
            onError?.Invoke(exception);
        }
    }

    public long GetCountSync<T>(Expression<Func<T, bool>>? predicate = null) where T : RecordBase =>
        new RecordFile(typeof(T)).Ask(connection => RecordRows.Count(connection, predicate));

    /// <summary>
    /// Stores every record in a server's answer. Rows of the same key are replaced; those of a type without a key are
    /// added, so whoever replaces such a table calls <see cref="DeleteAll{T}"/> first.
    /// </summary>
    public void RegistrationDataAtLocalDB(object? obj)
    {
        foreach (var found in StoredParts.Of<RecordBase>(obj))
            ExecuteRegistDataAtLocalDB(found, found.GetType().GetElementType() ?? found.GetType());
    }

    /// <param name="obj">One record, or an array of them that is stored in one transaction.</param>
    public void ExecuteRegistDataAtLocalDB(object obj, Type type) => Try(type, () => Store(type, obj as Array ?? new[] { obj }));

    /// <summary>Puts whole new contents in place of a table: readers find either the old rows or the new ones.</summary>
    public void Replace<T>(T[] records) where T : RecordBase => Try(typeof(T), () => Store(typeof(T), records, instead: true));

    /// <summary>
    /// Brings a table up to date, but only one that holds rows already: screens take any row as a sign that the table is
    /// complete and ask the server for nothing more.
    /// </summary>
    public void UpdateKept<T>(T[]? records) where T : RecordBase => Try(typeof(T), () =>
    {
        if (records is { Length: > 0 } && GetDataSync<T>().Count > 0) Store(typeof(T), records);
    });

    /// <summary>For whoever must know that it went well.</summary>
    internal void Store(Type type, IEnumerable records, bool instead = false)
    {
        RecordCacheBase.Delete(type);
        new RecordFile(type).Store(records, instead);
        Stored?.Invoke(type);
    }

    public void LocalInsertData<T>(T obj) where T : RecordBase
    {
        if (obj == null) throw new NullReferenceException("オブジェクトがないよ。");
        Store(typeof(T), new[] { obj });
    }

    public void Delete<T>(object? pk) where T : RecordBase
    {
        if (pk == null) throw new InvalidOperationException("PKを設定してね。");
        ExecuteDelete<T>(pk);
    }

    public void ExecuteDelete<T>(object? pk) where T : RecordBase
    {
        RecordCache<T>.Instance.Delete();
        var file = new RecordFile(typeof(T));
        if (!file.Exists)
            Log.Warning($"{typeof(T).Name.Replace("Record", "Table", StringComparison.Ordinal)}はローカルに存在しないため、Delete処理は実行されませんでした。");
        else if (pk == null)
            Log.Warning("pkが指定されていないため、Delete処理は実行されませんでした。");
        else
            file.Write(connection => connection.Delete(pk, connection.GetMapping(typeof(T))));
    }

    public void DeleteAll<T>() where T : RecordBase
    {
        RecordCache<T>.Instance.Delete();
        DeleteAll(typeof(T), isCacheClearAll: false);
    }

    public void DeleteAll(Type type, bool isCacheClearAll)
    {
        if (isCacheClearAll) RecordCacheBase.ClearAll();
        new RecordFile(type).Delete();
    }

    /// <summary>Master data too: the next login fetches them anew.</summary>
    public void DeleteAllLocalDBFile()
    {
        foreach (var type in RecordCatalogue.Types.Where(type => type.IsSubclassOf(typeof(RecordBase))))
            DeleteAll(type, isCacheClearAll: true);
    }

    /// <summary>Name and value of the property that an expression such as <c>() => card.level</c> reads.</summary>
    public static Dictionary<string, object?> GetColumnInfo<T>(Expression<Func<T>> column) => new()
    {
        ["colName"] = ((MemberExpression)column.Body).Member.Name,
        ["val"] = column.Compile(preferInterpretation: true)(),
    };

    public static string localCachePath(Type type) => DefaultContainer.Resolve<IAppResourceConfig>().GetLocalDBFileCachePath(type);

    static void Try(Type type, Action store)
    {
        try { store(); }
        catch (Exception exception) { Log.Error($"{type.Name} not stored", exception); }
    }

    static List<T>? Cached<T>(Expression<Func<T, bool>>? predicate) where T : RecordBase =>
        RecordCache<T>.Instance.Get(predicate) is { Count: > 0 } rows ? [.. rows] : null;

    static List<T> Rows<T>(RecordFile file, Expression<Func<T, bool>>? predicate) where T : RecordBase =>
        file.Read(connection => RecordRows.Read(connection, predicate)) ?? [];
}
