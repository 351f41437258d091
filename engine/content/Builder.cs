namespace Engine;

/// <summary>Makes the objects of one file: first all nodes and components, then their fields, so that references find their targets.</summary>
sealed class Builder(ContentFiles files, ComponentTypes types, Action<FileLine, string> complain)
{
    static readonly string[] nodeAttributes = ["name", "copyOf", "rect", "pivot", "at", "turn", "scale", "active", "layer", "tag"];

    readonly List<(Component Component, Element Element)> unfilled = [];

    public Node Make(Element element, Node? parent)
    {
        var node = new Node(element["name"] ?? element.Name) { Layer = parent?.Layer ?? 0 };
        if (parent?.Area != null || IsOnCanvas(element)) node.MakeArea();
        if (parent != null) node.SetParent(parent);
        Place(node, element);
        foreach (var attribute in element.Attributes) Try(attribute.At, () => Set(node, attribute));

        foreach (var child in element.Children)
        {
            if (child.IsComponent) Try(child.At, () => Add(node, child));
            else if (child.Name == "node") Make(child, node);
            else complain(child.At, $"\"{child.Name}\" can't stand in a {element.Name}: components begin with a capital, objects are written as node.");
        }
        return node;
    }

    public void Fill()
    {
        var filler = new Filler(files, complain);
        foreach (var (component, element) in unfilled) filler.Fill(component, component.Node, element);
    }

    void Add(Node node, Element element)
    {
        var component = node.Add(types.Find(element.Name));
        if (element["enabled"] is { } enabled) component.Enabled = (bool)files.Values.Read(enabled, typeof(bool))!;
        unfilled.Add((component, element));
    }

    void Place(Node node, Element element)
    {
        if (node.Area is not { } area) return;
        if (element["rect"] is { } rect) Try(element.At, () => Placement.SetRect(area, rect));
        else if (element["at"] == null) Placement.SetRect(area, "fill");
    }

    void Set(Node node, ElementAttribute attribute)
    {
        var value = attribute.Value;
        switch (attribute.Name)
        {
            case "name" or "copyOf" or "rect": break;
            case "pivot": Placement.SetPivot(node.MakeArea(), value); break;
            case "at": Placement.SetAt(node, value); break;
            case "turn": Placement.SetTurn(node, value); break;
            case "scale": Placement.SetScale(node, value); break;
            case "active": node.Active = (bool)files.Values.Read(value, typeof(bool))!; break;
            case "tag": node.Tag = value; break;
            case "layer": node.Layer = Layers.Exists(value) ? Layers.Index(value) : throw new FormatException($"There is no layer \"{value}\".{NearMiss.Hint(value, Layers.Names)}"); break;
            default: throw new FormatException($"A node has no \"{attribute.Name}\".{NearMiss.Hint(attribute.Name, nodeAttributes)}");
        }
    }

    /// <summary>Whoever has a rectangle, or holds something that has, is one too; only a canvas may stand in the world.</summary>
    bool IsOnCanvas(Element element) =>
        element["rect"] != null || element.Children.Any(child => child.IsComponent
            ? IsGraphic(child.Name)
            : child.Name == "node" && !child.All(nameof(Canvas)).Any() && IsOnCanvas(child));

    bool IsGraphic(string name)
    {
        try { return types.Find(name) is var type && (type == typeof(Canvas) || type.IsAssignableTo(typeof(Graphic))); }
        catch (FormatException) { return false; }
    }

    void Try(FileLine at, Action action)
    {
        try { action(); }
        catch (Exception exception) { complain(at, exception.GetBaseException().Message); }
    }
}
