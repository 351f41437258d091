namespace Engine;

/// <summary>
/// Makes a copy with changes. Attributes replace those of the same name. A child node, graph or clip is known by its name,
/// a component by its type (the second of a type changes the second); what isn't there yet comes last.
/// <c>without name="..."</c> removes a child node, or a component by its type.
/// </summary>
static class Changes
{
    public static Element ToNode(Element original, Element changes, Action<FileLine, string> complain)
    {
        var children = original.Children.ToList();
        var seen = new Dictionary<string, int>();
        foreach (var changed in changes.Children)
        {
            if (changed.Name == "without")
            {
                Remove(children, changed, complain);
                continue;
            }
            var key = Key(changed);
            var nth = seen[key] = seen.GetValueOrDefault(key) + 1;
            var at = IndexOf(children, key, nth);
            if (at < 0) children.Add(changed);
            else if (changed.IsComponent) children[at] = ToComponent(children[at], changed);
            else children[at] = changed.Name == "node" ? ToNode(children[at], changed, complain) : changed;
        }
        return new Element(changes.Name, changes.At, Merge(original, changes), children);
    }

    /// <summary>The same for what stands beside the nodes: parts with a name are changed, all others are added.</summary>
    public static Element ToSection(Element original, Element changes)
    {
        var children = original.Children.ToList();
        foreach (var changed in changes.Children)
        {
            var at = changed["name"] is { } name ? children.FindIndex(child => child.Name == changed.Name && child["name"] == name) : -1;
            if (at < 0) children.Add(changed);
            else children[at] = ToSection(children[at], changed);
        }
        return new Element(changes.Name, changes.At, Merge(original, changes), children, changes.Text == "" ? original.Text : changes.Text);
    }

    /// <summary>A field is replaced whole, whether either file gives it as an attribute or as elements.</summary>
    static Element ToComponent(Element original, Element changes)
    {
        var attributes = Merge(original, changes);
        attributes.RemoveAll(own => changes.Children.Any(child => child.Name == own.Name));
        var kept = original.Children.Where(child => changes[child.Name] == null && !changes.All(child.Name).Any());
        var text = changes.Text == "" ? original.Text : changes.Text;
        return new Element(changes.Name, changes.At, attributes, [.. kept, .. changes.Children], text);
    }

    static List<ElementAttribute> Merge(Element original, Element changes)
    {
        var merged = original.Attributes.Where(own => own.Name != "copyOf" && changes[own.Name] == null).ToList();
        merged.AddRange(changes.Attributes.Where(static changed => changed.Name != "copyOf"));
        return merged;
    }

    static string Key(Element part) => part.IsComponent ? part.Name : $"{part.Name} {part["name"]}";

    static int IndexOf(List<Element> children, string key, int nth)
    {
        for (var i = 0; i < children.Count; i++)
            if (Key(children[i]) == key && --nth == 0) return i;
        return -1;
    }

    static void Remove(List<Element> children, Element without, Action<FileLine, string> complain)
    {
        var name = without["name"] ?? "";
        var at = children.FindIndex(child => child.Name == "node" && child["name"] == name);
        if (at < 0) at = children.FindIndex(child => child.IsComponent && child.Name == name);
        if (at >= 0) children.RemoveAt(at);
        else complain(without.At, $"There is no \"{name}\" here to leave out."
            + NearMiss.Hint(name, children.Select(child => child["name"] ?? child.Name)));
    }
}
