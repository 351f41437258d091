using Engine;

namespace Duzoru.View.Common;

/// <summary>A row of tabs that share its width, each with a dot for what waits there.</summary>
public sealed class TabStrip : Component
{
    readonly List<Node> tabs = [];

    [Authored] Node tabTemplate = null!;

    public int Current { get; private set; }

    /// <param name="chosen">Hears of the player's taps on tabs that aren't open.</param>
    public void Show(IReadOnlyList<string> labels, int current, Action<int> chosen)
    {
        foreach (var old in tabs) old.DestroyNow();
        tabs.Clear();
        foreach (var (index, label) in labels.Index())
        {
            var tab = tabTemplate.Copy(Node);
            tab.Name = $"Tab{index}";
            foreach (var text in tab.FindAllDown<Text>(inactiveToo: true)) text.Content = label;
            tab.Get<Button>()!.OnClick.Add(() =>
            {
                if (index == Current) return;
                Select(index);
                chosen(index);
            });
            tabs.Add(tab);
        }
        Select(current);
    }

    /// <summary>Opens a tab without telling anybody.</summary>
    public void Select(int index)
    {
        Current = index;
        foreach (var (at, tab) in tabs.Index()) tab.ShowChosen(at == index);
    }

    public void SetBadge(int index, bool isShown) => tabs[index].Find("Badge")!.Active = isShown;
}
