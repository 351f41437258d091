using System.Reflection;

namespace Engine;

/// <summary>
/// Finds types by the names that files use: the simple name, with as much of the namespace as it takes to tell two apart.
/// </summary>
sealed class TypeNames(IReadOnlyList<Assembly> assemblies)
{
    // loading them all takes a tenth of a second, in which the window can open
    readonly Lazy<Type[]> all = Ahead(new(() => [.. assemblies.SelectMany(static assembly => assembly.GetTypes())]));

    readonly Dictionary<Type, Dictionary<string, List<Type>>> byBase = [];

    /// <param name="kind">What the type must derive from: components, or what another reader makes from elements.</param>
    public Type Find(string name, Type kind) => FindAll(name, kind) switch
    {
        [var only] => only,
        [] => throw new FormatException($"There is no {Words(kind)} \"{name}\".{NearMiss.Hint(Simple(name), byBase[kind].Keys)}"),
        var several =>
            throw new FormatException($"\"{name}\" may be {string.Join(" or ", several.Select(FullName))}: write enough of the namespace."),
    };

    /// <summary>All that the name may mean.</summary>
    public List<Type> FindAll(string name, Type kind)
    {
        if (!byBase.TryGetValue(kind, out var known)) byBase[kind] = known = Index(kind);
        var found = known.GetValueOrDefault(Simple(name)) ?? [];
        return name.Contains('.') ? found.FindAll(type => $".{FullName(type)}".EndsWith($".{name}", StringComparison.Ordinal)) : found;
    }

    static Lazy<Type[]> Ahead(Lazy<Type[]> types)
    {
        _ = Task.Run(() => types.Value);
        return types;
    }

    static string Simple(string name) => name[(name.LastIndexOf('.') + 1)..];

    Dictionary<string, List<Type>> Index(Type kind)
    {
        var types = new Dictionary<string, List<Type>>();
        foreach (var type in all.Value)
        {
            if (type.IsAbstract || type.IsGenericTypeDefinition || !type.IsAssignableTo(kind)) continue;
            if (types.TryGetValue(type.Name, out var same)) same.Add(type);
            else types[type.Name] = [type];
        }
        return types;
    }

    static string FullName(Type type) => type.FullName!.Replace('+', '.');

    /// <summary>"state behaviour" for StateBehaviour, as messages say it.</summary>
    static string Words(Type kind) => string.Concat(kind.Name.Select((letter, at) =>
        at > 0 && char.IsUpper(letter) ? $" {char.ToLowerInvariant(letter)}" : char.ToLowerInvariant(letter).ToString()));
}
