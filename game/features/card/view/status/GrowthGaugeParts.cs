using Engine;

namespace Duzoru.View.Card;

/// <summary>How far the next level is, and behind it how far it will be. Both are parts of the whole width, from 0 to 1.</summary>
public sealed class GrowthGaugeParts : Component
{
    [Authored] Slider beforeGauge = null!, afterGauge = null!;
    [Authored] Node levelMaxImage = null!;

    public void SetBefore(float fill) => beforeGauge.Value = fill;
    public void SetAfter(float fill) => afterGauge.Value = fill;
    public void SetMax(bool isMaxLevel) => levelMaxImage.Active = isMaxLevel;
    public void SetTrackColor(Color color) => afterGauge.Get<Image>()!.Color = color;
}
