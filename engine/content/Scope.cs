namespace Engine;

/// <summary>An element with those around it, from which names of graphs, clips and the like are looked up outwards.</summary>
sealed record Scope(Element Element, Scope? Outer)
{
    /// <summary>The file that is being read, whatever it copies.</summary>
    public string File => Outer?.File ?? Element.At.File;

    /// <summary>The section of that kind and name which is nearest, with where it stands.</summary>
    public (Element Section, Scope Scope)? Find(string kind, string name)
    {
        for (var scope = this; scope != null; scope = scope.Outer)
            if (scope.Own(kind, name) is { } section) return (section, scope);
        return null;
    }

    public (Element Section, Scope Scope)? FindBelow(string kind, string name)
    {
        if (Own(kind, name) is { } section) return (section, this);
        foreach (var node in Element.All("node"))
            if (new Scope(node, this).FindBelow(kind, name) is { } found) return found;
        return null;
    }

    Element? Own(string kind, string name) => Element.Children.FirstOrDefault(child => child.Name == kind && child["name"] == name);
}
