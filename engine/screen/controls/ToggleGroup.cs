namespace Engine;

/// <summary>Of the toggles below it one is on at a time.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>The player may switch off the one that is on.</summary>
    [Authored(Optional = true)] public bool AllowNone { get; set; }

    IEnumerable<Toggle> Members => Node.FindAllDown<Toggle>(inactiveToo: true);

    public Toggle? Selected => Members.FirstOrDefault(static toggle => toggle.On);

    internal bool MayGoOff(Toggle toggle) => AllowNone || Members.Any(other => other != toggle && other.On);

    internal void SwitchOffOthers(Toggle selected)
    {
        foreach (var toggle in Members)
            if (toggle != selected) toggle.On = false;
    }
}
