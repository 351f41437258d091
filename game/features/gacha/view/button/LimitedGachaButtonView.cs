/*
 * Adds the number of draws left to the normal offer button, and puts an end message in place of
 * the label when none remain.
 */
using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The only offer of its series, with the draws that are left of it.</summary>
public sealed class LimitedGachaButtonView : NormalGachaButtonView
{
    [Authored] Text gachaCountValueText = null!;
    [Authored] Node gachaCountView = null!;

    public override void InitializeView(GachaModel gachaModel)
    {
        // Must come first: it stores RepeatCount, by which SetGachaButtonImage chooses the colour.
        base.InitializeView(gachaModel);
        SetGachaCountValueText(gachaModel);
    }

    public void SetGachaCountValueText(GachaModel gachaModel)
    {
        // Zero in both limits means no limit, and then the count is hidden and never disables the
        // button.
        var isUnlimited = gachaModel is { LimitedCount: 0, DailyLimitedCount: 0 };
        // Null counts as none left, so a limited offer without a number shows as ended.
        var left = gachaModel.DrawsLeft ?? 0;
        SetGachaButtonImage(isUnlimited || left > 0, isLimited: true);
        gachaCountView.Active = !isUnlimited;
        gachaCountValueText.Content = left.Grouped();
        if (isUnlimited || left > 0) return;
        SetGachaButtonEndValueText(true, GachaConfig.NoMoreGachaMessage);
        face.Plate.Node.Active = false;
    }

    public void SetGachaButtonEndValueText(bool isGachaButtonEndValueString, string? gachaButtonEndValueString)
    {
        face.ShowEnd(isGachaButtonEndValueString);
        face.End.Write(gachaButtonEndValueString);
    }
}
