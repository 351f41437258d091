using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A row of stars for the event cards in a member's deck.</summary>
public sealed class GvgBattleMemberCardBonusView : Component
{
    [Authored] Node[] cellImage = [];

    List<ParticleSystem>? particles;

    public void SetEffectLevel(int level)
    {
        foreach (var (index, cell) in cellImage.Index()) cell.Active = index < level;
    }

    public void SetEnableEffect(bool isEnable)
    {
        foreach (var sparkle in particles ??= Node.FindAllDown<ParticleSystem>(inactiveToo: true)) sparkle.Node.Active = isEnable;
    }
}
