/*
 * Turns expanded elements into a tree of nodes in two passes. Make runs once for each root and
 * calls itself for child nodes; it creates nodes and components and only queues what has to be
 * read later. Fill runs once after the last Make and gives the queued components their fields, by
 * which time every object that a path may lead to exists. Mistakes go through Try to the files'
 * Report, so one wrong attribute or component doesn't stop the rest.
 */
namespace Engine;

/// <summary>
/// Makes the objects of one file: first all nodes and components, then their fields, so that references find their targets.
/// </summary>
sealed class Builder(ContentFiles files)
{
    static readonly string[] nodeAttributes = ["name", "copyOf", "rect", "pivot", "at", "turn", "scale", "active", "layer", "tag"];

    readonly List<(Component Component, Element Element, Scope Scope)> unfilled = [];
    readonly List<(Element Section, Scope Holder)> sections = [];

    public Node Make(Element element, Node? parent, Scope? outer)
    {
        var node = new Node(element["name"] ?? element.Name) { Layer = parent?.Layer ?? 0 };
        // An area passes down from the parent, or is called for by what the element holds. It has
        // to exist before Place, which skips nodes without one.
        if (parent?.Area != null || IsOnCanvas(element)) node.MakeArea();
        if (parent != null) node.SetParent(parent);
        Place(node, element);
        // Set before the children are made, because a child takes its Layer from the parent when
        // it is created.
        foreach (var attribute in element.Attributes) Try(attribute.At, () => Set(node, attribute));

        var scope = new Scope(element, outer);
        foreach (var child in element.Children)
        {
            if (child.IsComponent) Try(child.At, () => Add(node, child, scope));
            else if (child.Name == "node") Make(child, node, scope);
            else if (files.Sections.Knows(child.Name)) sections.Add((child, scope));
            else
                files.Report(child.At, $"\"{child.Name}\" can't stand here: objects are written as node, components begin with a capital."
                    + NearMiss.Hint(child.Name, ["node", "without", .. files.Sections.Kinds]));
        }
        return node;
    }

    public void Fill()
    {
        // A template that is asked for meanwhile gets a Builder of its own, so this list doesn't
        // change while it is walked.
        foreach (var (component, element, scope) in unfilled) new ContentReader(files, scope, component.Node).Fill(component, element);
        if (!files.Thorough) return;
        // those that nobody uses yet would otherwise never be read
        foreach (var (section, holder) in sections) Try(section.At, () => files.Sections.Read(section, holder));
        // A loop of its own, since a check may look at other components, which must be filled by
        // then.
        foreach (var (component, element, _) in unfilled) ContentCheck.Look(component, element.At, files.Report);
    }

    void Add(Node node, Element element, Scope scope)
    {
        var component = node.Add(files.Types.Find(element.Name, typeof(Component)));
        // Read here because ContentReader.Fill passes over this attribute on components.
        if (element["enabled"] is { } enabled) component.Enabled = files.Values.Read<bool>(enabled);
        unfilled.Add((component, element, scope));
    }

    void Place(Node node, Element element)
    {
        if (node.Area is not { } area) return;
        // The rectangle comes first, then pivot and at through Set. With neither rect nor at the
        // node fills its parent; with at alone, placing it is left to Set.
        if (element["rect"] is { } rect) Try(element.At, () => Placement.SetRect(area, rect));
        else if (element["at"] == null) Placement.SetRect(area, "fill");
    }

    void Set(Node node, ElementAttribute attribute)
    {
        var value = attribute.Value;
        switch (attribute.Name)
        {
            // Dealt with elsewhere: name in Make, rect in Place, copyOf when ContentFiles expands
            // the element.
            case "name" or "copyOf" or "rect": break;
            case "pivot": Placement.SetPivot(node.MakeArea(), value); break;
            case "at": Placement.SetAt(node, value); break;
            case "turn": Placement.SetTurn(node, value); break;
            case "scale": Placement.SetScale(node, value); break;
            case "active": node.Active = files.Values.Read<bool>(value); break;
            case "tag": node.Tag = value; break;
            // An unknown layer fails the condition and falls to the next case, which throws.
            case "layer" when Layers.Exists(value): node.Layer = Layers.Index(value); break;
            case "layer": throw new FormatException($"There is no layer \"{value}\".{NearMiss.Hint(value, Layers.Names)}");
            default: throw new FormatException($"A node has no \"{attribute.Name}\".{NearMiss.Hint(attribute.Name, nodeAttributes)}");
        }
    }

    /// <summary>Whoever has a rectangle, or holds something that has, is one too; only a canvas may stand in the world.</summary>
    bool IsOnCanvas(Element element) =>
        element["rect"] != null || element.Children.Any(child => child.IsComponent
            ? IsGraphic(child.Name)
            : child.Name == "node" && !child.All(nameof(Canvas)).Any() && IsOnCanvas(child));

    /// <summary>
    /// A Canvas counts too, so its own node gets an area; IsOnCanvas skips child nodes that hold
    /// one, so the node above doesn't.
    /// </summary>
    bool IsGraphic(string name) =>
        files.Types.FindAll(name, typeof(Component)).Exists(static type => type == typeof(Canvas) || type.IsAssignableTo(typeof(Graphic)));

    void Try(FileLine at, Action action)
    {
        try { action(); }
        catch (Exception exception) { files.Report(at, exception.GetBaseException().Message); }
    }
}
