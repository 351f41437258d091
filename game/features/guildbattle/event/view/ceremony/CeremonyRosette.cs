using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A place below 100 on a rosette: gold, silver and bronze for the first three.</summary>
public sealed class CeremonyRosette : Component
{
    [Authored] Image rosette = null!;

    /// <summary>By place. The last is that of all who follow.</summary>
    [Authored] Sprite[] rosettes = [];

    /// <summary>From 0 to 9.</summary>
    [Authored] Sprite[] rankNumImages = [];
    [Authored] Image rankNumber = null!, tenRankNumber = null!, oneRankNumber = null!;

    public void Show(int place)
    {
        var isShort = place < 10;
        rosette.Sprite = rosettes[Math.Min(place, rosettes.Length) - 1];
        rankNumber.Fit(isShort ? rankNumImages[place] : null);
        tenRankNumber.Fit(isShort ? null : rankNumImages[place / 10 % 10]);
        oneRankNumber.Fit(isShort ? null : rankNumImages[place % 10]);
    }
}
