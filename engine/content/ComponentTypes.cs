/*
 * Indexes the concrete Component types of the given assemblies by simple name, once, at the first
 * look-up. Find takes the candidates for the last part of a name, narrows them by the namespace if
 * one is written, and throws a FormatException unless exactly one is left.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds component types by the names that files use: the simple name, with as much of the namespace as it takes to tell two apart.</summary>
sealed class ComponentTypes(IReadOnlyList<Assembly> assemblies)
{
    readonly Lazy<Dictionary<string, List<Type>>> bySimpleName = new(() =>
    {
        var types = new Dictionary<string, List<Type>>();
        foreach (var type in assemblies.SelectMany(static assembly => assembly.GetTypes()))
        {
            if (type.IsAbstract || type.IsGenericTypeDefinition || !type.IsSubclassOf(typeof(Component))) continue;
            if (types.TryGetValue(type.Name, out var same)) same.Add(type);
            else types[type.Name] = [type];
        }
        return types;
    });

    public Type Find(string name)
    {
        var simple = name[(name.LastIndexOf('.') + 1)..];
        var found = bySimpleName.Value.GetValueOrDefault(simple) ?? [];
        // The dots in front make whole parts match: "UI.Tab" fits "Game.UI.Tab" but not
        // "Game.GUI.Tab". FindAll makes a new list, so the index stays as it is.
        if (simple != name) found = found.FindAll(type => $".{FullName(type)}".EndsWith($".{name}", StringComparison.Ordinal));
        return found switch
        {
            [var only] => only,
            [] => throw new FormatException($"There is no component \"{name}\".{NearMiss.Hint(simple, bySimpleName.Value.Keys)}"),
            _ => throw new FormatException($"\"{name}\" may be {string.Join(" or ", found.Select(FullName))}: write enough of the namespace."),
        };
    }

    /// <summary>
    /// Reflection joins a nested type to its outer one with a plus, where files write a dot.
    /// </summary>
    static string FullName(Type type) => type.FullName!.Replace('+', '.');
}
