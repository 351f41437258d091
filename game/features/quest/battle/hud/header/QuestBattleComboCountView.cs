/*
 * Keeps two counts, the one last handed in and the one on screen. SetCurrentComboCount stores the
 * first and, unless it came early, writes it out at once. UpdateComboCount then brings the panel
 * in and runs a routine that raises the shown number by one at a time until it meets the stored
 * one. A broken combo resets the number and sends the panel away.
 */
using System.Collections;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The party's combo. The server's count is only stored; the number catches up with it as the blows are seen to land.</summary>
public sealed class QuestBattleComboCountView : Component
{
    const float originPositionX = -420, doScaleFactor = 1.2f, doScaleDurationTimeFirst = 0.07f, doScaleDurationTimeSecond = 0.02f;
    const float CountInterval = 0.1f, ShowTime = 0.2f, HideTime = 0.3f, HideDelay = 0.3f, SpacingForADigit = 5;

    [Authored] Text headerComboCountText = null!;
    [Authored] QuestBattleComboLimitMaterPartsView comboLimitMaterPartsView = null!;
    [Authored] QuestBattleComboRatePartsView comboRatePartsView = null!;

    int currentComboCount, shownCount;
    Routine? countUp;
    Tween? punch, hideAnimation;

    Group Group => Get<Group>()!;

    /// <param name="isImmediately">It comes straight from the server, before its blows: it is stored, not shown.</param>
    public void SetCurrentComboCount(int count, bool isImmediately)
    {
        // Judged before the stored count is overwritten: 12 followed by 3 is a break, 12 followed
        // by 12 is not.
        var isBroken = count == 0 || count < currentComboCount;
        currentComboCount = count;
        if (isBroken || !isImmediately)
        {
            // A count-up left running would climb from the new number back to its old goal.
            countUp?.Stop();
            ShowNumber(count);
        }
        if (isBroken) Hide();
    }

    public void UpdateComboCount()
    {
        Show();
        countUp?.Stop();
        // With 2 shown and 5 stored it takes three ticks, 0.3 seconds. The goal is fixed at the
        // start, so a higher count stored later needs another call.
        if (shownCount < currentComboCount) countUp = Run(CountUp(currentComboCount));
    }

    public void UpdateComboRate(int comboRate, bool isMax) => comboRatePartsView.UpdateComboRate(comboRate, isMax);
    public void UpdateComboLimitMater(DateTime time, DateTime resetTime) => comboLimitMaterPartsView.UpdateMater(time, resetTime);
    public void StartComboLimitMater() => comboLimitMaterPartsView.StartMater();
    public void StopComboLimitMater() => comboLimitMaterPartsView.StopMater();

    public void Show()
    {
        hideAnimation?.Stop();
        // A hide stopped during its delay leaves the panel fully visible, so there is nothing to
        // bring back.
        if (Group.Alpha >= 1) return;
        Group.FadeTo(1, ShowTime);
        Node.Area!.SlideXTo(0, ShowTime);
    }

    public void Hide()
    {
        // A repeated call must not start the delay over.
        if (hideAnimation is { Ended: false }) return;
        hideAnimation = new Sequence().Wait(HideDelay)
            .Append(Group.FadeTo(0, HideTime)).Join(Node.Area!.SlideXTo(originPositionX, HideTime).Ease(Ease.InOutQuint));
    }

    IEnumerator CountUp(int incrementalComboCount)
    {
        while (shownCount < incrementalComboCount)
        {
            yield return Wait.Seconds(CountInterval);
            CountUpAction(shownCount + 1);
        }
    }

    void CountUpAction(int value)
    {
        ShowNumber(value);
        punch?.Stop();
        // Both halves take 0.09 seconds together, just inside the 0.1 between two ticks.
        punch = new Sequence()
            .Append(headerComboCountText.Node.ScaleTo(doScaleFactor, doScaleDurationTimeFirst).Ease(Ease.InExpo))
            .Append(headerComboCountText.Node.ScaleTo(1, doScaleDurationTimeSecond).Ease(Ease.OutSine));
    }

    /// <summary>
    /// The only place that changes shownCount, so it agrees with the text. "120" gives a spacing of
    /// 15.
    /// </summary>
    void ShowNumber(int count)
    {
        (shownCount, headerComboCountText.Content) = (count, $"{count}");
        // a longer number swells by more
        Get<Row>()!.Spacing = SpacingForADigit * headerComboCountText.Content.Length;
    }
}

public sealed class QuestBattleComboLimitMaterPartsView() : ComboLimitMeter(maxWidth: 240);

public sealed class QuestBattleComboRatePartsView : ComboRateDigits;
