using System.Collections.Frozen;
using LumoCommon.Core.Local;

namespace Zephan.Records;

// All types whose objects the game keeps between runs. A stored text may name a type, but only one of these.
public static class RecordCatalogue
{
    static readonly FrozenDictionary<string, Type> Stored = typeof(RecordBase).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && IsData(type.Namespace) && IsStored(type))
        .ToFrozenDictionary(type => type.FullName!);

    public static IEnumerable<Type> Types => Stored.Values;

    public static Type? Find(string fullName) => Stored.GetValueOrDefault(fullName);

    static bool IsData(string? space) => space != null
        && (space.Contains("Duzoru.Data", StringComparison.Ordinal) || space.Contains("LumoCommon.Data", StringComparison.Ordinal));

    static bool IsStored(Type type) => type.IsSubclassOf(typeof(RecordBase)) || type.IsSubclassOf(typeof(StoredValueBase));
}
