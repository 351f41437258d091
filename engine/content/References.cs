/*
 * Resolves a path to the node, area or component that a field's type asks for. Find walks it part
 * by part with Step, tries Named only where the last part is no node, and otherwise leaves it to
 * Take to choose on the node it reached. A part that leads nowhere throws a FormatException.
 */
namespace Engine;

/// <summary>
/// Follows paths such as "Window/Ok", ".." or "../Tabs/TabView" from the node that holds the component. The last part may
/// name a component, which tells several of them apart. "@Name" is another template.
/// </summary>
static class References
{
    public static bool CanPointTo(Type type) =>
        type == typeof(Node) || type == typeof(Area) || type.IsInterface || type.IsAssignableTo(typeof(Component));

    public static object Find(Node from, string path, Type type, ISceneFiles files)
    {
        if (path[0] == '@') return Take(files.Template(path[1..]), type, path);

        var node = from;
        var parts = path.Split('/');
        for (var i = 0; i < parts.Length; i++)
        {
            // Child nodes win over components of the same name. "../Tabs/TabView" goes up, then
            // down to Tabs, and looks for a TabView component there only if no child is called
            // that.
            if (Step(node, parts[i]) is { } next) node = next;
            else if (i == parts.Length - 1 && Named(node, parts[i]) is { } component)
                return type.IsInstanceOfType(component) ? component : throw new FormatException($"\"{path}\" is no {type.Name}.");
            else throw new FormatException($"There is no \"{parts[i]}\" in \"{node.Name}\"."
                + NearMiss.Hint(parts[i], node.Children.Select(child => child.Name)));
        }
        return Take(node, type, path);
    }

    static Node? Step(Node node, string part) => part switch
    {
        "." => node,
        ".." => node.Parent,
        _ => node.Children.FirstOrDefault(child => child.Name == part),
    };

    static Component? Named(Node node, string type) => node.Components.FirstOrDefault(component => component.GetType().Name == type);

    static object Take(Node node, Type type, string path)
    {
        if (type.IsInstanceOfType(node)) return node;
        if (type == typeof(Area)) return node.MakeArea();
        // Of several components that fit, the first is taken; a path that ends in a component's
        // type name can pick another.
        return node.Components.FirstOrDefault(type.IsInstanceOfType)
            ?? throw new FormatException($"\"{path}\" has no {type.Name}{Has(node)}.");
    }

    static string Has(Node node) =>
        node.Components.Count == 0 ? "" : $", only {string.Join(", ", node.Components.Select(component => component.GetType().Name))}";
}
