/*
 * Shows a love level with its title and draws the gauge towards the next level. SetLovePointText
 * and SetHp are independent, but SetHp compares against MaxLevel, so that must be set beforehand.
 */
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>A love level, its title, and how far it is to the next.</summary>
public sealed class MemberLovePointPartsView : Component
{
    const float MinExperienceGaugeBarX = 20;
    const string HeartText = "♥", HeartTextColorFormat = "<color=#f5266eff>{0}</color>";
    const int MaxExp = 1;

    [Authored] Text lovePointText = null!, lovePointTitleText = null!;
    [Authored] Node loveHpBackgroundGauge = null!, loveHpGauge = null!, levelMaxIconImage = null!;

    /// <summary>
    /// Left at 0, it would make every level from 0 up count as the highest.
    /// </summary>
    public int MaxLevel { get; set; }

    /// <summary>0 to 1.</summary>
    public float hpPercentGaugePercentage { get; private set; }

    public void SetLovePointText(int lovePoint, string? lovePointTitle)
    {
        // Only the hearts in the title are coloured, each wrapped in the markup. A null title
        // empties the text.
        var heart = HeartTextColorFormat.Filled(HeartText);
        lovePointText.Content = $"{lovePoint}";
        lovePointTitleText.Content = lovePointTitle?.Replace(HeartText, heart, StringComparison.Ordinal) ?? "";
    }

    public void SetHp(int current, int max, int currentLevel)
    {
        levelMaxIconImage.Active = currentLevel >= MaxLevel;
        // At the highest level there is nothing left to gain, so the given points are replaced by
        // 1 of 1 and the gauge is full.
        if (levelMaxIconImage.Active) current = max = MaxExp;
        // A maximum of 0 gives 0 instead of a division by zero. The cast comes first, as whole
        // numbers would turn 30 of 120 into 0 and not 0.25.
        hpPercentGaugePercentage = max > 0 ? (float)current / max : 0;

        // any narrower, and its round ends would run into each other
        var width = MathF.Max(hpPercentGaugePercentage * loveHpBackgroundGauge.Area!.Size.X, MinExperienceGaugeBarX);
        // Decided by the share and not by the width, which is never under 20. On a background 400
        // wide, 1 of 100 would be 4 and is drawn as 20, while 0 is hidden.
        loveHpGauge.Active = hpPercentGaugePercentage > 0;
        loveHpGauge.Area!.SizeDelta = loveHpGauge.Area.SizeDelta with { X = width };
    }
}
