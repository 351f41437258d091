using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>While this is shown, the other guild's fans have changed their penlights to the attackers' colour.</summary>
public sealed class GvgBattleSiegeModeEffectContainerView : Component
{
    [Authored] Node enemyPenlights = null!;
    [Authored] Color attackers, defenders;

    protected override void OnEnabled() => Tint(attackers);
    protected override void OnDisabled() => Tint(defenders);

    void Tint(Color color)
    {
        if (enemyPenlights.IsAlive()) enemyPenlights.FindAllDown<SpriteRenderer>(inactiveToo: true).ForEach(lights => lights.Color = color);
    }
}
