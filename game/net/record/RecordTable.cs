using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.Collections.Immutable;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Zephan.Records;

// The members of a record type, found once per type: what travels, what is stored and under which key.
// A member is a public property that holds its own value; properties that only compute or rename don't travel.
public sealed class RecordTable
{
    static readonly ConcurrentDictionary<Type, RecordTable> Tables = new();

    public Type Type { get; }

    // in declaration order, those of a base type last
    public ImmutableArray<RecordMember> Members { get; }

    // what a stored row is made of: all public properties that aren't marked [Ignore], the members first
    public ImmutableArray<RecordMember> Columns { get; }

    public RecordMember? Key { get; }

    readonly FrozenDictionary<string, RecordMember> named;

    public RecordMember this[string name] => named[name];

    RecordTable(Type type)
    {
        // it would travel and be stored empty, and nobody would be told
        if (type.GetFields(BindingFlags.Instance | BindingFlags.Public) is [var field, ..])
            throw new NotSupportedException($"{type}.{field.Name} is a field: the members of a record are written {{ get; set; }}");
        Type = type;
        Members = [.. HeldProperties(type).Select(RecordMember.Of)];
        var stored = Members.Concat(type.GetProperties().ExceptBy(Members.Select(member => member.Name), property => property.Name)
            .Select(RecordMember.Of));
        Columns = [.. stored.Where(member => member.IsStored)];
        Key = Columns.FirstOrDefault(column => column.IsKey);
        named = Members.ToFrozenDictionary(member => member.Name);
    }

    public static RecordTable Of(Type type) => Tables.GetOrAdd(type, static wanted => new RecordTable(wanted));

    // Everything zero or absent: a record that is read never starts with the defaults of its constructor.
    public object CreateEmpty() => RuntimeHelpers.GetUninitializedObject(Type);

    static IEnumerable<PropertyInfo> HeldProperties(Type type)
    {
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
        {
            // reflection promises no order, the metadata does: fields stand there as they were declared
            var fields = level.GetFields(Declared | BindingFlags.NonPublic).OrderBy(field => field.MetadataToken);
            foreach (var property in fields.Select(PropertyHeldBy))
                if (property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true })
                    yield return property;
        }
    }

    // the compiler names the field behind `int level { get; set; }` "<level>k__BackingField"
    static PropertyInfo? PropertyHeldBy(FieldInfo field) =>
        field.Name is ['<', ..] ? field.DeclaringType!.GetProperty(field.Name[1..field.Name.IndexOf('>')], Declared) : null;

    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
}
