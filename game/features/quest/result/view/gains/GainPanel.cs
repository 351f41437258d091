/*
 * Shows a gained amount and its campaign rate, and moves a LevelGauge along on panels that have
 * one. The caller starts with one of the Show overloads and then sends the amount so far to
 * ShowGained at each step.
 */
using System.Globalization;
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>What coach, ring or purse has gained, with the campaign that has added to it.</summary>
public sealed class GainPanel : Component
{
    const int PlainRate = 100;

    [Authored] Image picture = null!;
    [Authored] Text valueText = null!;
    [Authored] Node campaignBaseImage = null!;
    [Authored] Text campaignText = null!;
    [Authored(Optional = true)] LevelGauge? gauge;

    /// <summary>
    /// Only for panels with a gauge; without one this throws.
    /// </summary>
    public int Level => gauge!.Level;
    public bool IsAtTop => gauge!.IsAtTop;

    /// <param name="rate">In percent.</param>
    public void Show(int rate)
    {
        campaignBaseImage.Active = rate > PlainRate;
        // A rate of 150 reads "1.5倍!!", and 200 reads "2倍!!".
        campaignText.Content = rate > PlainRate ? string.Create(CultureInfo.InvariantCulture, $"{(double)rate / PlainRate:0.##}倍!!") : "";
        ShowGained(0);
    }

    public void Show(int rate, LevelTable levels, LevelPlace before)
    {
        // The gauge begins first, because Show ends by drawing a gain of zero on it.
        gauge!.Begin(levels, before);
        Show(rate);
    }

    /// <summary>
    /// Without a sprite the present picture stays.
    /// </summary>
    public void ShowPicture(Sprite? sprite) => picture.Sprite = sprite ?? picture.Sprite;

    public void ShowGained(int amount)
    {
        valueText.Content = amount.Grouped();
        gauge?.ShowGained(amount);
    }
}
