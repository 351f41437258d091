using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Duzoru.Net.Socket.Battle;

/// <summary>
/// Which fields of a record travel in a dense push, and in which order. The client reads by it and the server writes by it.
/// </summary>
public abstract class PackedLayout
{
    static readonly ConcurrentDictionary<Type, PackedLayout> known = new();

    private protected PackedLayout(Type record, LambdaExpression fields) => Fields = fields.Body is NewExpression list
        ? [.. list.Arguments.Select(field => (PropertyInfo)((MemberExpression)field).Member)]
        : throw new ArgumentException($"Name the fields of {record.Name} as in r => new {{ r.first, r.second }}");

    public IReadOnlyList<PropertyInfo> Fields { get; }

    /// <summary>The one reader that the game declares for a record, made when it is first asked for.</summary>
    public static PackedLayout Of(Type record) => known.GetOrAdd(record, static record =>
    {
        var wanted = typeof(AbstractDeserializer<>).MakeGenericType(record);
        var reader = Array.Find(typeof(PackedLayout).Assembly.GetTypes(), type => type.BaseType == wanted);
        return (PackedLayout)Activator.CreateInstance(reader ?? throw new ArgumentException($"{record.Name} has no packed layout"))!;
    });

    public static Deserializer<T> Of<T>() where T : class => (Deserializer<T>)Of(typeof(T));

    internal abstract object? ReadRecord(PackedReader reader);
}
