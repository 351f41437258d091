using Engine;

namespace Duzoru.View.Common;

/// <summary>What a loading screen is put together from when it comes. All of it goes together.</summary>
sealed class ShownParts
{
    readonly List<Node> parts = [];

    /// <summary>Counts the times that all was taken away: a fade that ends late must not take what came after it.</summary>
    public int Round { get; private set; }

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
        Round++;
    }
}
