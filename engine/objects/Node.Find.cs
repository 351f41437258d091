namespace Engine;

public sealed partial class Node
{
    /// <summary>The object's first component of a class or interface, in component order.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>All of them, as a copy that may be walked while components come and go.</summary>
    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var component in components)
            if (component is T match) found.Add(match);
        return found;
    }

    /// <summary>On this object or the nearest one above it.</summary>
    public T? FindUp<T>(bool fromParent = false) where T : class
    {
        for (var node = fromParent ? Parent : this; node != null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>On this object or the first one below it, parents before children.</summary>
    public T? FindDown<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !active) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.FindDown<T>(inactiveToo) is { } found) return found;
        return null;
    }

    public List<T> FindAllDown<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Collect(this);
        return found;

        void Collect(Node node)
        {
            if (!inactiveToo && !node.active) return;
            foreach (var component in node.components)
                if (component is T match) found.Add(match);
            foreach (var child in node.children) Collect(child);
        }
    }

    /// <summary>Follows a path such as "Window/Ok", "..", "../Tabs" or "."; nothing when a part of it is missing.</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var part in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            node = part switch
            {
                "." => node,
                ".." => node.Parent,
                _ => node.children.Find(child => child.Name == part),
            };
            if (node == null) return null;
        }
        return node;
    }
}
