using Engine;

namespace Duzoru.View.Battle;

/// <summary>A mark for each who aims at a character, as far as they go.</summary>
public sealed class BattleCommonTargetMarkerList : Component
{
    [Authored] Node[] targetMarkerListItems = [];

    public void SetCount(int count)
    {
        foreach (var (index, marker) in targetMarkerListItems.Index()) marker.Active = index < count;
    }
}
