using System.Linq.Expressions;
using System.Runtime.CompilerServices;
using Zephan;

namespace LumoCommon.Core.Local;

public abstract class RecordCacheBase
{
    static Dictionary<Type, RecordCacheBase> caches => RunningGame.Owns<Dictionary<Type, RecordCacheBase>>();

    public abstract void Delete();

    public static void ClearAll()
    {
        foreach (var cache in caches.Values) cache.Delete();
    }

    public static void Delete(Type type) => caches.GetValueOrDefault(type)?.Delete();

    private protected static RecordCache<T> Of<T>() where T : RecordBase
    {
        if (!caches.TryGetValue(typeof(T), out var cache)) caches[typeof(T)] = cache = new RecordCache<T>();
        return (RecordCache<T>)cache;
    }
}

/// <summary>
/// Master data in memory: the whole table once somebody has read it, until then what single questions found. Holds
/// nothing for types whose rows change.
/// </summary>
public sealed class RecordCache<T> : RecordCacheBase where T : RecordBase
{
    static readonly bool isCached = typeof(T).IsSubclassOf(typeof(CachedRecordBase));

    List<T> allCache = [];

    // by the predicate object itself, and no longer than it lives: nearly all of them are built for one question
    readonly ConditionalWeakTable<Expression, List<T>> partCache = [];

    internal RecordCache() { }

    /// <summary>Counts up whenever the rows change: what was read before is old by then.</summary>
    internal int Generation { get; private set; }

    public static RecordCache<T> Instance => Of<T>();

    /// <summary>Empty when the database has to be asked. A question with a predicate never looks through the whole table.</summary>
    public IReadOnlyList<T> Get(Expression<Func<T, bool>>? predicate)
    {
        if (predicate == null) return allCache;
        return allCache.Count == 0 && partCache.TryGetValue(predicate, out var found) ? found : [];
    }

    public void Save(IReadOnlyList<T> list, Expression<Func<T, bool>>? predicate)
    {
        if (!isCached || list.Count == 0) return;
        if (predicate != null) SavePartCache(list, predicate);
        else SaveAllCache(list);
    }

    public void SaveAllCache(IReadOnlyList<T> list)
    {
        if (allCache.Count > 0) return;
        allCache = [.. list];
        partCache.Clear();
    }

    /// <summary>The first answer to a question stays.</summary>
    public void SavePartCache(IReadOnlyList<T> list, Expression<Func<T, bool>> predicate)
    {
        if (allCache.Count == 0) partCache.TryAdd(predicate, [.. list]);
    }

    public override void Delete()
    {
        allCache = [];
        partCache.Clear();
        Generation++;
    }
}
