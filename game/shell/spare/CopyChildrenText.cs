using Engine;

namespace Duzoru.View.Common;

/// <summary>Writes the same words into all texts on its object and below, such as a text and its shadow.</summary>
public sealed class CopyChildrenText : Component
{
    List<Text> targets = [];

    public string text
    {
        get => targets.FirstOrDefault()?.Content ?? "";
        set
        {
            if (targets.Count == 0) Setup();
            targets.ForEach(target => target.Content = value);
        }
    }

    /// <summary>Looks for them again.</summary>
    public void Setup() => targets = Node.FindAllDown<Text>(inactiveToo: true);
}
