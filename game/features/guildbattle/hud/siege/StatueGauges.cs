using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A statue's HP and the time that its siege has left, whichever guild it belongs to.</summary>
public abstract class StatueGauges : Component
{
    protected const float updateSiegeDataDoFillAmountDuration = 0.5f;

    [Authored] Image siegeModeTimerImage = null!;
    [Authored] protected Image siegeModeHpGaugeImage = null!;
    [Authored] Text hpView = null!, timeView = null!;

    /// <summary>How long the gauge waits for the blows to be seen.</summary>
    protected virtual float HpDelay => 0;

    public void SetupHp(int hp, int maxHp)
    {
        hpView.Content = $"{hp}";
        Fill(siegeModeHpGaugeImage, hp, maxHp).Delay(HpDelay);
    }

    public void SetupTimer(int leftSecond, int maxSecond)
    {
        timeView.Content = $"{leftSecond}";
        Fill(siegeModeTimerImage, leftSecond, maxSecond);
    }

    protected void Refill()
    {
        siegeModeHpGaugeImage.FillAmount = 1;
        siegeModeTimerImage.FillAmount = 1;
        hpView.Content = timeView.Content = "";
    }

    static Tween Fill(Image gauge, int amount, int most) =>
        gauge.FillTo((float)amount / Math.Max(most, 1), updateSiegeDataDoFillAmountDuration).Ease(Ease.InOutCubic);
}
