using Engine;

namespace App.Steps;

/// <summary>What a player would find on the screen.</summary>
sealed class Seen(World world)
{
    /// <summary>All active objects whose path ends with the name; that one is a copy doesn't matter.</summary>
    public List<Node> Objects(string name)
    {
        var parts = name.Split('/');
        return Below(Roots, node => Ends(node, parts));
    }

    /// <summary>The running components of a kind, on the whole screen or at and below the objects of a name.</summary>
    public IEnumerable<T> All<T>(string? within = null) where T : Component =>
        Below(within == null ? Roots : Objects(within), static node => node.Get<T>() is { IsRunning: true })
            .Distinct().SelectMany(static node => node.GetAll<T>());

    public List<Text> Texts(string wanted, string? within = null) =>
        [.. All<Text>(within).Where(text => text.PlainContent.Contains(wanted, StringComparison.Ordinal))];

    public static ReadOnlySpan<char> NameOf(Node node)
    {
        const string copy = "(Clone)";
        var name = node.Name.AsSpan();
        while (name.EndsWith(copy, StringComparison.Ordinal)) name = name[..^copy.Length];
        return name;
    }

    IEnumerable<Node> Roots => world.Scenes.SelectMany(static scene => scene.Roots);

    // asked in every frame of a wait, so it makes no list but the answer
    static List<Node> Below(IEnumerable<Node> roots, Func<Node, bool> fits)
    {
        var found = new List<Node>();
        foreach (var root in roots) Visit(root);
        return found;

        void Visit(Node node)
        {
            if (!node.ActiveInTree) return;
            if (fits(node)) found.Add(node);
            for (var i = 0; i < node.Children.Count; i++) Visit(node.Children[i]);
        }
    }

    static bool Ends(Node? node, string[] parts)
    {
        for (var i = parts.Length - 1; i >= 0; i--, node = node.Parent)
            if (node == null || !NameOf(node).SequenceEqual(parts[i])) return false;
        return true;
    }
}
