/*
 * Announces a new wave with a counter that slides through the screen. Init writes the numbers and
 * hides the counter; PlayWaveChange then shows it with the old number and swaps in the new one on
 * the way. The total is written only by Init.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Passes with the scenery, and turns the wave's number on as it does.</summary>
public sealed class QuestBattleDirectionWaveChangeView : Component
{
    const float moveStartPositionDistance = 80, positionY = 175;

    [Authored] Text nowWaveCountText = null!, maxWaveCountText = null!;
    [Authored] Group canvasGroup = null!;

    public void Init(int current, int total)
    {
        nowWaveCountText.Content = $"{current}";
        maxWaveCountText.Content = $"/{total}";
        (canvasGroup.Alpha, Node.Active) = (0, false);
    }

    /// <param name="total">Stays what it was at the start.</param>
    public void PlayWaveChange(int current, int total)
    {
        var (area, number) = (Node.Area!, nowWaveCountText.Node);
        Node.Active = true;
        // Starts 80 to the right of the centre line and leaves 80 to the left.
        area.AnchoredPosition = new Vector2(moveStartPositionDistance, positionY);
        // Lasts 2.3 seconds: 0.4 in, 0.1 rest, 0.2 for the number to swell and shrink, 0.6 to
        // read, 1 out. The number changes at 0.6, when it is largest. The last fade waits 0.3 and
        // takes 0.7, so it ends with the slide.
        new Sequence()
            .Append(canvasGroup.FadeTo(1, 0.4f)).Join(area.SlideXTo(0, 0.4f).Ease(Ease.InOutCubic))
            .Wait(0.1f)
            .Append(number.ScaleTo(1.2f, 0.1f).Ease(Ease.InElastic).OnComplete(() => nowWaveCountText.Content = $"{current}"))
            .Append(number.ScaleTo(1, 0.1f).Ease(Ease.InElastic))
            .Wait(0.6f)
            .Append(area.SlideXTo(-moveStartPositionDistance, 1).Ease(Ease.InOutCubic)).Join(canvasGroup.FadeTo(0, 0.7f).Delay(0.3f))
            .OnComplete(() =>
            {
                Log.Debug("PlayWaveChange");
                Node.Active = false;
            });
    }
}
