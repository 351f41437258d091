using Engine;

namespace Duzoru.View.Guild;

/// <summary>Chips to choose from, such as the six slots or the three action types. Beside a toggle group, one at a time.</summary>
public sealed class ChoiceChips : Component
{
    const float Greyed = 0.35f;

    [Authored] Node chip = null!;

    public event Action? Changed;

    public List<Toggle> Toggles { get; } = [];
    public List<Text> Labels => Toggles.ConvertAll(static toggle => toggle.Node.FindDown<Text>()!);

    /// <summary>Places from 0, ascending. One that has no chip is passed over.</summary>
    public int[] Chosen
    {
        get => [.. Enumerable.Range(0, Toggles.Count).Where(place => Toggles[place].On)];
        set
        {
            // on first: a group lets its last one go only for another
            foreach (var place in value) Toggles.ElementAtOrDefault(place)?.On = true;
            foreach (var (place, toggle) in Toggles.Index()) toggle.On = value.Contains(place);
        }
    }

    public void Show(IEnumerable<string> labels, int[] chosen)
    {
        Toggles.ForEach(static old => old.Node.DestroyNow());
        Toggles.Clear();
        foreach (var label in labels)
        {
            var copy = chip.Copy(Node);
            copy.Name = $"Choice{Toggles.Count}";
            copy.FindDown<Text>()!.Content = label;
            Toggles.Add(copy.Get<Toggle>()!);
        }
        Chosen = chosen;
        foreach (var toggle in Toggles) toggle.OnChange.Add(_ => Changed?.Invoke());
    }

    /// <summary>Greys the others while so many are chosen.</summary>
    public void AllowAtMost(int most)
    {
        var isFull = Chosen.Length >= most;
        foreach (var toggle in Toggles)
        {
            toggle.Interactable = toggle.On || !isFull;
            toggle.Get<Group>()!.Alpha = toggle.Interactable ? 1 : Greyed;
        }
    }
}
