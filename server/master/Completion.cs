using System.Collections.Frozen;

namespace Server;

/// What a table needn't write because its other columns say it already. Write one beside the feature's rules; it is found by itself.
abstract class Completion<TRow> : ICompletion
{
    public abstract void Complete(TRow row);

    Type ICompletion.RowType => typeof(TRow);
    void ICompletion.Complete(object row) => Complete((TRow)row);
}

interface ICompletion
{
    static readonly FrozenDictionary<Type, ICompletion> ByRow = Marked.KindsOf<ICompletion>()
        .Select(static kind => (ICompletion)Activator.CreateInstance(kind)!).ToFrozenDictionary(static completion => completion.RowType);

    Type RowType { get; }
    void Complete(object row);
}
