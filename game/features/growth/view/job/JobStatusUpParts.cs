/*
 * Shows the summed bonuses of the rings and the number of arts, and opens the way to the bonus
 * list only when there is an art to see.
 */
using Engine;

namespace Duzoru.View.Job;

/// <summary>What all the player's rings add up to.</summary>
public sealed class JobStatusUpParts : Component
{
    [Authored] Text maxHpValueText = null!, attackValueText = null!, defenceValueText = null!, artCountValueText = null!;
    [Authored] Button jobAcquisitionBonusButton = null!;

    public void SetMaxHpValueText(int value) => maxHpValueText.Content = Gain(value);
    public void SetAttackValueText(int value) => attackValueText.Content = Gain(value);
    public void SetDefenceValueText(int value) => defenceValueText.Content = Gain(value);

    public void SetArtCountValueText(int count)
    {
        artCountValueText.Content = count.Grouped();
        // Text and button follow the same count, so 0 greys the button.
        jobAcquisitionBonusButton.Interactable = count > 0;
    }

    /// <summary>
    /// Zero and below become a dash, never +0.
    /// </summary>
    static string Gain(int value) => value < 1 ? "-" : $"+{value.Grouped()}";
}
