using Duzoru.View.Battle;

namespace Duzoru.View.GvgBattle;

/// <summary>The bar under the combo of the player's guild. It stands still between modes, as the combo's clock does.</summary>
public sealed class GvgBattleComboLimitMaterPartsView() : ComboLimitMeter(maxWidth: 187)
{
    public void UpdateComboLimitMater(DateTime time, DateTime resetTime) => UpdateMater(time, resetTime);
    public void StartComboLimitMater() => StartMater();
    public void StopComboLimitMater() => StopMater();
    public void ResetComboLimitMater() => materTween?.Restart();
}
