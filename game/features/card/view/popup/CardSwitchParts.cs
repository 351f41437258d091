using Duzoru.Data.Card;
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>One row of switches in a popup. Its template names the group, by one of the two fields, and has a switch for each of the group's.</summary>
public sealed class CardSwitchParts : Component
{
    [Authored(Optional = true)] public CardRefineType RefineType { get; private set; }
    [Authored(Optional = true)] public CardRecommendType RecommendType { get; private set; }

    Toggle[]? switches;

    /// <summary>The player has switched something.</summary>
    public event Action? Changed;

    Toggle[] Switches => switches ??= [.. Node.FindAllDown<Toggle>(inactiveToo: true)];

    CardSwitches Group => RefineType != 0 ? CardSwitches.Refine[RefineType] : CardSwitches.Recommend[RecommendType];

    public bool IsEnable => Switches.Any(static toggle => toggle.On);

    public void Read(CardListSettingRecord setting)
    {
        var set = Group.Read(setting);
        for (var i = 0; i < Switches.Length; i++) Switches[i].On = (set >> i & 1) != 0;
    }

    public void Write(CardListSettingRecord setting)
    {
        var set = 0;
        for (var i = 0; i < Switches.Length; i++)
            if (Switches[i].On) set |= 1 << i;
        Group.Write(setting, set);
    }

    protected override void OnCreated()
    {
        foreach (var toggle in Switches) toggle.OnChange.Add(_ => Changed?.Invoke());
    }

    public void Reset()
    {
        foreach (var toggle in Switches) toggle.On = false;
    }
}
