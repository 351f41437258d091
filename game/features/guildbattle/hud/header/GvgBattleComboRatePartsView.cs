/*
 * Draws the combo's rate, and during a group combo lays a growing, fading copy of the digits over
 * them, which is replaced at each update.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>In a group combo it counts that in, grows, turns yellow and flashes.</summary>
public sealed class GvgBattleComboRatePartsView : ComboRateDigits
{
    const float QiraScale = 1.2f, comboQiraEffectScale = 1.5f, comboQiraEffectDuration = 0.33f;

    static readonly Color yellow = new(1, 1, 0), white = Color.White;

    [Authored] Group comboRateNumberContainer = null!;

    Node? comboRateNumberContainerInstance;

    public bool IsQiraCombo { get; set; }

    /// <summary>
    /// 250 has a logarithm of about 2.4, cut to 2, which gives 3 digits; numbers below 1 are caught
    /// first because they have no usable logarithm.
    /// </summary>
    [Spare] public static int DigitLength(int num) => num < 1 ? 0 : (int)Math.Log10(num) + 1;

    public override void UpdateComboRate(int rate, bool isMax)
    {
        var digits = comboRateNumberContainer.Node;
        base.UpdateComboRate(IsQiraCombo ? rate + LoadedConfig.ComboQiraeffect : rate, isMax);
        digits.Scale = new Vector3(IsQiraCombo ? QiraScale : 1);
        foreach (var image in digits.FindAllDown<Image>(inactiveToo: true)) image.Color = IsQiraCombo ? yellow : white;

        comboRateNumberContainerInstance?.Destroy();
        // Copied after the digits, scale and colour are set, so that the flash looks like what
        // lies under it.
        comboRateNumberContainerInstance = IsQiraCombo && Node.ActiveInTree ? digits.Copy(Node) : null;
        if (comboRateNumberContainerInstance is not { } flash) return;
        flash.ScaleTo(comboQiraEffectScale, comboQiraEffectDuration).Ease(Ease.InOutFlash).Loop(100);
        flash.Get<Group>()!.FadeTo(0, comboQiraEffectDuration).Ease(Ease.InOutQuad).Loop(100);
    }
}
