namespace Engine;

/// <summary>Objects that came together and go together. Several can be loaded side by side.</summary>
public sealed class Scene
{
    internal Scene(World world, string name) => (World, Name) = (world, name);

    public string Name { get; }
    public World World { get; }
    public bool Loaded { get; internal set; } = true;

    internal readonly List<Node> RootList = [];
    public IReadOnlyList<Node> Roots => RootList;

    /// <summary>Puts an object among the roots; an active one gets its created and enabled hooks inside this call.</summary>
    public Node Add(Node root)
    {
        if (root.Parent != null) root.SetParent(null);
        root.LeaveTree();
        RootList.Add(root);
        root.SetScene(this);
        Life.Refresh(root);
        World.Touch();
        return root;
    }

    public Node Add(string name) => Add(new Node(name));

    /// <summary>The first component of a type, in active objects only.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var root in RootList)
            if (root.FindDown<T>() is { } found) return found;
        return null;
    }

    public override string ToString() => Name;
}
