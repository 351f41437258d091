namespace Engine;

/// <summary>
/// All layouts at work in a world. Once a frame those are done that something has changed for; at rest it costs one look.
/// </summary>
sealed class Layouts
{
    // a layout may resize the object of another one, which then follows in the next round
    const int MostRounds = 8;

    readonly List<Layout> members = [];
    readonly List<Node> roots = [];
    bool changed, working;

    public void Add(Layout layout)
    {
        layout.Stale = true;
        members.Add(layout);
    }

    public void Remove(Layout layout) => members.Remove(layout);

    /// <summary>The object's size, or that it's there at all, has changed: whoever reckons with it is done again.</summary>
    public void Changed(Node node)
    {
        if (working) return;
        changed = true;
        MarkStale(node);
        for (var above = node.Parent; above != null && MarkStale(above);) above = above.Parent;
    }

    static bool MarkStale(Node node)
    {
        var found = false;
        foreach (var component in node.ComponentList)
            if (component is Layout layout) found = layout.Stale = true;
        return found;
    }

    public void Update()
    {
        for (var round = 0; changed && round < MostRounds; round++)
        {
            changed = false;
            roots.Clear();
            foreach (var layout in members)
                if (layout.Node.Area is { } area && (layout.Stale || layout.SizeWhenDone != area.Size)) AddRoot(layout.Node);
            foreach (var root in roots) Do(root);
            changed = roots.Count > 0;
        }
        changed = false;
    }

    void AddRoot(Node node)
    {
        while (node.Parent is { } parent && parent.Get<Layout>() is { IsRunning: true }) node = parent;
        if (!roots.Contains(node)) roots.Add(node);
    }

    /// <summary>Sets all sizes and places below an object now, whether something has changed or not.</summary>
    public void Do(Node root)
    {
        var outer = working;
        working = true;
        Arrange(root, 0);
        Arrange(root, 1);
        working = outer;
    }

    static void Arrange(Node node, int axis)
    {
        if (node.Area == null) return;
        // the object's own size comes first
        foreach (var component in node.ComponentList)
            if (component is Fitter { Enabled: true } fitter) Done(fitter, axis);
        foreach (var component in node.ComponentList)
            if (component is LayoutGroup { Enabled: true } group) Done(group, axis);
        foreach (var child in node.ChildList)
            if (child.Active) Arrange(child, axis);
    }

    static void Done(Layout layout, int axis)
    {
        layout.Arrange(axis);
        layout.Stale = false;
        layout.SizeWhenDone = layout.Node.Area!.Size;
    }
}
