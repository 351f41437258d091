/*
 * Finds by reflection the fields and properties of a type that carry the mark, and reads or writes
 * them on any instance. Of builds the list once per type and caches it; the private constructor
 * wraps each member found. Get and Set then go through whichever of the two handles is set.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>A field or property marked <see cref="AuthoredAttribute"/>, private and inherited ones included.</summary>
public sealed class AuthoredMember
{
    static readonly ConcurrentDictionary<Type, IReadOnlyList<AuthoredMember>> known = new();

    /// <summary>
    /// Exactly one of these two is non-null, since Of passes in only fields and properties.
    /// </summary>
    readonly FieldInfo? asField;
    readonly PropertyInfo? asProperty;

    AuthoredMember(MemberInfo member, AuthoredAttribute mark)
    {
        asField = member as FieldInfo;
        asProperty = member as PropertyInfo;
        Member = member;
        Optional = mark.Optional;
        // Only the first letter changes: "MaxCount" becomes "maxCount".
        InFiles = char.ToLowerInvariant(member.Name[0]) + member.Name[1..];
    }

    public MemberInfo Member { get; }
    public bool Optional { get; }
    public string Name => Member.Name;

    /// <summary>What files call it: with a small letter first.</summary>
    public string InFiles { get; }

    public Type Type => asField?.FieldType ?? asProperty!.PropertyType;

    public object? Get(object owner) => asField != null ? asField.GetValue(owner) : asProperty!.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (asField != null) asField.SetValue(owner, value);
        else asProperty!.SetValue(owner, value);
    }

    /// <summary>Base classes first, each in the order of its declarations.</summary>
    public static IReadOnlyList<AuthoredMember> Of(Type type) => known.GetOrAdd(type, static type =>
    {
        // A derived type doesn't report its bases' private members, so each level is asked for its
        // own alone, which also keeps inherited ones from appearing twice.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var members = new List<AuthoredMember>();
        // Walks from the derived class up, and inserting at 0 puts each base before what was found
        // so far.
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
            members.InsertRange(0, level.GetFields(own).Concat<MemberInfo>(level.GetProperties(own))
                .Select(member => (member, mark: member.GetCustomAttribute<AuthoredAttribute>(inherit: false)))
                .Where(pair => pair.mark != null)
                .OrderBy(pair => pair.member.MetadataToken)
                .Select(pair => new AuthoredMember(pair.member, pair.mark!)));
        return members;
    });
}
