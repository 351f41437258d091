using Engine;

namespace Duzoru.View.Common;

/// <summary>What a loading screen is put together from when it comes. All of it goes together.</summary>
sealed class ShownParts
{
    readonly List<Node> parts = [];

    public bool Any => parts.Count > 0;

    public Node Add(Node template, Node parent, string name)
    {
        var part = template.Copy(parent);
        part.Name = name;
        parts.Add(part);
        return part;
    }

    public void Clear()
    {
        foreach (var part in parts) part.Destroy();
        parts.Clear();
    }
}
