using Zephan.Records;

namespace LumoCommon.Core.Local;

/// <summary>Finds what is to be kept of a server's answer, however deep it lies.</summary>
static class StoredParts
{
    /// <summary>The objects of a kind, and whole arrays of them. Nothing is looked for inside of what was found, or in lists.</summary>
    public static IEnumerable<object> Of<TKind>(object? answer) => Find<TKind>(answer, new(ReferenceEqualityComparer.Instance));

    static IEnumerable<object> Find<TKind>(object? part, HashSet<object> seen)
    {
        if (part == null || !CanHold(part.GetType()) || !seen.Add(part)) return [];
        var type = part.GetType();
        if ((type.GetElementType() ?? type).IsSubclassOf(typeof(TKind))) return [part];
        var inner = part is Array array
            ? array.Cast<object?>()
            : RecordTable.Of(type).Members.Where(member => CanHold(member.Type)).Select(member => member.Get(part));
        return inner.SelectMany(value => Find<TKind>(value, seen));
    }

    static bool CanHold(Type type) => type.IsArray ? CanHold(type.GetElementType()!)
        : type.IsClass && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;
}
