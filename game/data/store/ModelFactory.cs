using System.Diagnostics.CodeAnalysis;
using Zephan;

namespace LumoCommon.Core.Local;

/// <summary>Wraps a row in the model that the screens know. Where there is no row there is no model.</summary>
public abstract class ModelFactory<TSelf, TRecord, TModel>(Func<TRecord, TModel> wrap) : ZephanSingleton<TSelf>
    where TSelf : class, new() where TRecord : class where TModel : class
{
    [return: NotNullIfNotNull(nameof(record))]
    public TModel? Create(TRecord? record) => record == null ? null : wrap(record);
}
