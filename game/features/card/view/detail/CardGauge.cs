using Engine;

namespace Duzoru.View.CardDetail;

static class CardGauge
{
    /// <summary>Less than this can't be seen, because of the round ends.</summary>
    const float MinGaugeBarWidth = 20;

    /// <param name="share">From 0 to 1.</param>
    public static void SetShare(this Slider gauge, float share)
    {
        var width = gauge.Node.Area!.Size.X;
        gauge.Value = share <= 0 ? 0 : (MinGaugeBarWidth + (width - MinGaugeBarWidth) * Math.Min(share, 1)) / width;
    }
}
