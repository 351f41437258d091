using Duzoru.Config;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>How long the combo lasts without another hit. Both battles have the quest's limit.</summary>
public abstract class ComboLimitMeter(float maxWidth) : Component
{
    [Authored] Node comboLimitMaterPartsRectTransForm = null!;

    int beforeSecond;

    protected Tween? materTween { get; private set; }

    /// <summary>It runs down by itself, and is only set anew when the combo has been prolonged.</summary>
    public void UpdateMater(DateTime time, DateTime resetTime)
    {
        var limit = Math.Max(LoadedConfig.QuestMaxComboLimitSeconds, 1);
        var seconds = (int)Math.Clamp((resetTime - time).TotalSeconds, 0, limit);
        // a hit in every second keeps the remaining time the same, and prolongs it just as well
        if (seconds > 0 && seconds >= beforeSecond)
        {
            var bar = comboLimitMaterPartsRectTransForm.Area!;
            materTween?.Stop();
            bar.SizeDelta = bar.SizeDelta with { X = maxWidth / limit * seconds };
            materTween = bar.SizeTo(bar.SizeDelta with { X = 0 }, seconds).Ease(Ease.Linear).Named("materTween");
        }
        beforeSecond = seconds;
    }

    public void StartMater() => materTween?.Play();
    public void StopMater() => materTween?.Pause();
}
