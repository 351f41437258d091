using Engine;

namespace App.Steps;

/// <summary>What a player would find on the screen.</summary>
sealed class Seen(World world)
{
    /// <summary>All active objects whose path ends with the name; that one is a copy doesn't matter.</summary>
    public List<Node> Objects(string name)
    {
        var parts = name.Split('/');
        return [.. All().Where(node => Ends(node, parts))];
    }

    public bool Text(string wanted) => All().SelectMany(static node => node.GetAll<Text>())
        .Any(text => text.IsRunning && text.PlainContent.Contains(wanted, StringComparison.Ordinal));

    /// <summary>A condition such as <c>scene Home</c>, <c>object Window/Ok</c>, <c>text "…"</c>; <c>no</c> before it turns it round.</summary>
    public Func<bool> Condition(string[] words) => words switch
    {
        ["no", .. var rest] when Condition(rest) is var holds => () => !holds(),
        ["scene", var name] => () => world.Scenes.Any(scene => scene.Name == name),
        ["object", var name] => () => Objects(name).Count > 0,
        ["text", var text] => () => Text(text),
        _ => throw new StepFailed("expects scene NAME, object NAME or text \"...\", perhaps with no before it"),
    };

    IEnumerable<Node> All() => world.Scenes.SelectMany(static scene => scene.Roots).SelectMany(Below).ToList();

    static IEnumerable<Node> Below(Node node) =>
        node.ActiveInTree ? node.Children.SelectMany(Below).Prepend(node) : [];

    static bool Ends(Node? node, string[] parts)
    {
        for (var i = parts.Length - 1; i >= 0; i--, node = node.Parent)
            if (node == null || node.Name.Replace("(Clone)", "", StringComparison.Ordinal) != parts[i]) return false;
        return true;
    }
}
