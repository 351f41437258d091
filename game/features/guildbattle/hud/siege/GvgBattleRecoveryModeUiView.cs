using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The statue of the player's guild, seen from the recovery room.</summary>
public sealed class GvgBattleRecoveryModeUiView : StatueGauges
{
    Tween? fade;

    public void SetActive(bool isActive)
    {
        var group = Get<Group>()!;
        fade?.Stop();
        if (isActive && !Node.Active) Refill();
        if (isActive) (Node.Active, group.Alpha) = (true, 1);
        else fade = group.FadeTo(0, updateSiegeDataDoFillAmountDuration).OnComplete(() => Node.Active = false);
    }
}
