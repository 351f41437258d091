using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Binds <c>call="../TabView.OnSelect" with="2"</c>: an operation, private ones included, of the component that the path
/// names, or of the first that has it on the object at its end.
/// </summary>
static class Bindings
{
    // level by level, because a type doesn't list the private operations of its base
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<(Type Type, string Name), MethodInfo?> known = new();

    /// <param name="read">Reads the argument as the type that the operation takes.</param>
    /// <param name="given">The type of the event's own value, if it has one.</param>
    public static BoundCall Bind(Node node, Element element, Type? given, ISceneFiles files, Func<string, Type, object?> read)
    {
        var call = element["call"] ?? throw new FormatException($"{element.Name} needs a call=\"path.Operation\".");
        var dot = call.LastIndexOf('.');
        var (path, name) = (dot > 0 ? call[..dot] : ".", call[(dot + 1)..]);

        var (target, operation) = Find(node, path, name, files);
        var takes = operation.GetParameters() is [var only] ? only : null;
        switch (element["with"])
        {
            case null when takes is null or { HasDefaultValue: true }: return new BoundCall(target, operation, takes?.DefaultValue, false);
            case null:
                var orOwn = given == null ? "" : ", or with=\"value\" for the event's own";
                throw new FormatException($"{name} takes a {Values.Called(takes.ParameterType)}: add with=\"...\"{orOwn}.");
            case var with when takes == null: throw new FormatException($"{name} takes nothing, so leave with=\"{with}\" out.");
            case "value" when given?.IsAssignableTo(takes.ParameterType) == true: return new BoundCall(target, operation, null, true);
            case "value" when given != null:
                var wanted = Values.Called(takes.ParameterType);
                throw new FormatException($"{name} takes a {wanted}, but {element.Name} hands on a {Values.Called(given)}.");
            case var with: return new BoundCall(target, operation, read(with, takes.ParameterType), false);
        }
    }

    static (Component, MethodInfo) Find(Node node, string path, string name, ISceneFiles files)
    {
        var at = References.Find(node, path, typeof(object), files);
        IReadOnlyList<Component> candidates = at is Node found ? found.Components : [(Component)at];
        foreach (var component in candidates)
            if (Operation(component.GetType(), name) is { } operation) return (component, operation);
        var known = candidates.SelectMany(component => Operations(component.GetType())).Select(static method => method.Name);
        throw new FormatException($"\"{path}\" has no operation \"{name}\".{NearMiss.Hint(name, known)}");
    }

    /// <summary>The operation of that name, if a component of the type has one that files can call.</summary>
    public static MethodInfo? Operation(Type type, string name) =>
        known.GetOrAdd((type, name), static key => Operations(key.Type).FirstOrDefault(method => method.Name == key.Name));

    static IEnumerable<MethodInfo> Operations(Type component)
    {
        for (var type = component; type != typeof(Component); type = type.BaseType!)
            foreach (var method in type.GetMethods(Own))
                if (method.GetParameters().Length <= 1 && !method.IsGenericMethod) yield return method;
    }
}
