using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>What the guild's cards add to its points in an event.</summary>
public sealed class GvgBattleGuildYaleBonusView : Component
{
    [Authored] Text bonusValueText = null!;

    public void SetVisible(bool isVisible) => Node.Active = isVisible;
    public void SetBonusValue(int value) => bonusValueText.Content = $"+{value}";
}
