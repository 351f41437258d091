using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Lets the gauge beside it shine while SP comes faster.</summary>
public sealed class QuestBattleSpGaugeView : Component
{
    [Authored] Material material = null!;
    [Authored] Node sparkles = null!;

    public void PlayEffect() => (Get<Image>()!.Material, sparkles.Active) = (material, true);
    public void StopEffect() => (Get<Image>()!.Material, sparkles.Active) = (null, false);
}
