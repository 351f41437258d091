using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Duzoru.Net.Common;

namespace Server;

/// Holds a request to what its record promises. Whatever isn't declared with a "?" is there when the function runs,
/// and no list has holes, so that no function needs to ask.
static class Completeness
{
    static readonly ConcurrentDictionary<Type, (PropertyInfo Property, bool MayLack)[]> Known = new();

    public static bool MayLack(ParameterInfo parameter) =>
        new NullabilityInfoContext().Create(parameter).ReadState != NullabilityState.NotNull;

    public static object? Checked(object? value, bool mayLack)
    {
        if (value == null) Require.That(mayLack, code: NetErrorCode.PARAMETER_EMPTY);
        else if (value is IList list) foreach (var item in list) Checked(item, mayLack: false);
        else if (IsRecord(value.GetType()))
            foreach (var member in Known.GetOrAdd(value.GetType(), Members)) Checked(member.Property.GetValue(value), member.MayLack);
        return value;
    }

    static bool IsRecord(Type type) => type.IsClass && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;

    static (PropertyInfo, bool)[] Members(Type record)
    {
        var promises = new NullabilityInfoContext();
        var travelling = record.GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .Where(p => p.CanWrite && !p.PropertyType.IsValueType);
        return [.. travelling.Select(p => (p, promises.Create(p).ReadState != NullabilityState.NotNull))];
    }
}
