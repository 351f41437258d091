using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A row of switches in a popup: the toggles below it, in their order.</summary>
public abstract class CardSwitchParts : Component
{
    /// <summary>A bit for each, the first switch being the lowest.</summary>
    int switches;

    /// <summary>Something was switched.</summary>
    public event Action? Changed;

    public bool IsEnable => switches != 0;

    /// <summary>Counted from 1.</summary>
    protected bool this[int number] => (switches & CardSwitches.Nth(number)) != 0;

    List<Toggle> Toggles => field ??= Node.FindAllDown<Toggle>(inactiveToo: true);

    /// <summary>The toggles follow at <see cref="SetButtonStatus"/>.</summary>
    public void Initialize(params bool[] flags) => switches = flags.Select(static (on, i) => on ? 1 << i : 0).Sum();

    public void Read(CardListSettingModel setting) => switches = SetIn(setting).Switches;
    public void Write(CardListSettingModel setting) => SetIn(setting).Switches = switches;

    public void Reset()
    {
        switches = 0;
        SetButtonStatus();
    }

    public void SetButtonStatus()
    {
        for (var i = 0; i < Toggles.Count; i++) Toggles[i].On = this[i + 1];
        Changed?.Invoke();
    }

    protected override void OnCreated()
    {
        foreach (var (i, toggle) in Toggles.Index()) toggle.OnChange.Add(on => Switch(i + 1, on));
    }

    protected abstract CardSwitchSet SetIn(CardListSettingModel setting);

    protected void Switch(int number, bool on)
    {
        if (this[number] == on) return;
        switches ^= CardSwitches.Nth(number);
        SetButtonStatus();
    }
}
