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
