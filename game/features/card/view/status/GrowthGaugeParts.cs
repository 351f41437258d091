using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.View.Card;

/// <summary>How far the next level is, and behind it how far it will be.</summary>
public sealed class GrowthGaugeParts : Component
{
    [Authored] Slider beforeGauge = null!;
    [Authored] Slider afterGauge = null!;
    [Authored] Node levelMaxImage = null!;

    public void SetBefore(int percent, bool isMaxLevel)
    {
        beforeGauge.SetShare(isMaxLevel ? 1 : percent / 100f);
        afterGauge.SetShare(0);
        levelMaxImage.Active = isMaxLevel;
    }

    /// <param name="isNextLevel">What there was fills a level that is over by then.</param>
    public void SetAfter(int percent, bool isNextLevel, bool isMaxLevel)
    {
        if (isNextLevel) beforeGauge.SetShare(0);
        afterGauge.SetShare(isMaxLevel ? 1 : percent / 100f);
        levelMaxImage.Active = isMaxLevel;
    }
}
