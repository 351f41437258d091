using System.Linq.Expressions;
using Zephan;

namespace LumoCommon.Core.Local;

/// <summary>What nearly all repositories do: read rows and wrap each in the model that the screens know.</summary>
public abstract class ModelRepository<TSelf, TRecord, TModel>(Func<TRecord, TModel> wrap) : ZephanSingleton<TSelf>
    where TSelf : class, new() where TRecord : RecordBase
{
    public List<TModel> GetAll() => Read(null);

    protected List<TModel> Read(Expression<Func<TRecord, bool>>? predicate) => [.. Rdb.Instance.GetDataSync(predicate).Select(wrap)];
}

/// <summary>The same for master tables, whose rows are mostly asked for by their number.</summary>
public abstract class MstModelRepository<TSelf, TRecord, TModel>(Func<TRecord, TModel> wrap, Func<TRecord, int> number)
    : ModelRepository<TSelf, TRecord, TModel>(wrap)
    where TSelf : class, new() where TRecord : CachedRecordBase where TModel : class
{
    readonly Func<TRecord, TModel> wrap = wrap;
    readonly RowIndex<TRecord> rows = new(number);

    protected TModel? Find(int wanted) => rows.Find(wanted) is { } row ? wrap(row) : null;

    /// <summary>One entry for each number, nothing for those that no row has.</summary>
    protected List<TModel?> Find(IEnumerable<int> wanted) => [.. wanted.Select(Find)];
}
