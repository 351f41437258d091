using System.Collections.Concurrent;
using System.Reflection;

namespace Server;

/// What of a type travels, and under which names. The client's records already bear their wire names;
/// the server's own bear C# names and travel with a small first letter.
sealed class Shape
{
    public readonly record struct Member(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set);

    static readonly ConcurrentDictionary<Type, Shape> Known = new();

    public Member[] Members { get; }

    readonly Dictionary<string, Member> byName;

    Shape(Type type)
    {
        var own = type.Assembly == typeof(Shape).Assembly;
        const BindingFlags open = BindingFlags.Public | BindingFlags.Instance;
        var properties = type.GetProperties(open)
            .Where(p => p.CanRead && p.GetIndexParameters().Length == 0 && (own || p.SetMethod is { IsPublic: true }))
            .Select(p => new Member(NameOf(p, own), p.PropertyType, p.GetValue, p.SetValue));
        var fields = type.GetFields(open).Select(f => new Member(NameOf(f, own), f.FieldType, f.GetValue, f.SetValue));
        Members = [.. properties, .. fields];
        byName = Members.ToDictionary(m => m.Name);
    }

    public static Shape Of(Type type) => Known.GetOrAdd(type, static t => new Shape(t));

    public bool Find(string name, out Member member) => byName.TryGetValue(name, out member);

    static string NameOf(MemberInfo member, bool own) => own ? char.ToLowerInvariant(member.Name[0]) + member.Name[1..] : member.Name;
}
