/*
 * Shows a guild's name, points and combo, letting the two numbers climb to a new value instead of
 * jumping. A combo count takes two calls: SetCurrentComboCount stores the target, and
 * UpdateComboCount starts the routine that steps the shown count up to it. Points need one call,
 * as SetYalePoint builds the whole swell, count and shrink itself.
 */
using System.Collections;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>One guild's half of the header: its points and its combo.</summary>
public sealed class GvgBattleGuildPartsView : Component
{
    const float doScaleFactor = 1.3f, doScaleDurationTimeFirst = 0.05f, doScaleDurationTimeSecond = 0.05f, CountInterval = 0.02f;

    // the points are written large and shown small, so that they are sharp when they swell
    const float RestScale = 0.3f, RisingScale = 0.45f, EnlargedScale = 1, WidthBesideClock = 280;

    [Authored] Text guildNameText = null!, comboValueText = null!, guildYaleText = null!;
    [Authored] Node comboQiraEffect = null!;

    /// <summary>
    /// The first is the combo's target and the second what the text reads; wantedYalePoint is
    /// likewise the target that CurrentYalePoint runs towards.
    /// </summary>
    int currentComboCount, shownComboCount, wantedYalePoint;
    Routine? currentIncrementTask;
    Sequence? currentSequence;

    public int CurrentYalePoint
    {
        get;
        private set => guildYaleText.Content = (field = value).Grouped();
    }

    public Tween? CurrentYalePointTweener
    {
        get;
        private set
        {
            // The old tween must end first, or two of them would write the same points and scale.
            field?.Stop();
            field = value;
        }
    }

    public void SetGuildName(string name) => guildNameText.Content = name.Literal();

    /// <param name="isImmediately">Otherwise a higher count waits for <see cref="UpdateComboCount"/>: until its blow is seen.</param>
    public void SetCurrentComboCount(int count, bool isImmediately)
    {
        // With 5 shown, a waiting 8 moves just the target, while 3 or 0 is shown at once, since
        // the routine can't count down.
        if (isImmediately || count == 0 || count < currentComboCount)
        {
            currentIncrementTask?.Stop();
            ShowCombo(count);
        }
        currentComboCount = count;
    }

    public void UpdateComboCount()
    {
        currentIncrementTask?.Stop();
        currentIncrementTask = Run(IncrementComboAsync());
    }

    public void SetYalePoint(int point, bool isEnlarge)
    {
        // Compared with the target, not the shown number, so a repeated refresh doesn't restart a
        // count that is under way.
        if (point == wantedYalePoint) return;
        wantedYalePoint = point;
        var text = guildYaleText.Node;
        var change = new Sequence();
        if (point <= CurrentYalePoint) CurrentYalePoint = point;
        else
        {
            // Keeps the swollen text within its room: at an unscaled width of 400 the limit is 280
            // / 400 = 0.7, which then beats EnlargedScale.
            var largest = WidthBesideClock / guildYaleText.WidthOf(point.Grouped());
            change.Append(text.ScaleTo(Math.Min(isEnlarge ? EnlargedScale : RisingScale, largest), 0.1f))
                .Join(Tween.Count(CurrentYalePoint, point, isEnlarge ? 1 : 0.5f, shown => CurrentYalePoint = shown))
                .Wait(0.2f);
        }
        CurrentYalePointTweener = change.Append(text.ScaleTo(RestScale, 0.1f)).On(this);
    }

    public void PlayQiraComboEffect() => comboQiraEffect.Active = true;
    public void StopQiraComboEffect() => comboQiraEffect.Active = false;

    protected override void OnCreated() => StopQiraComboEffect();

    IEnumerator IncrementComboAsync()
    {
        // The target is read anew at each step, so one raised meanwhile is still reached.
        while (shownComboCount < currentComboCount)
        {
            CountUpAction(shownComboCount + 1);
            yield return Wait.Seconds(CountInterval);
        }
    }

    void CountUpAction(int count)
    {
        ShowCombo(count);
        currentSequence?.Stop();
        currentSequence = new Sequence()
            .Append(comboValueText.Node.ScaleTo(doScaleFactor, doScaleDurationTimeFirst).Ease(Ease.InExpo))
            .Append(comboValueText.Node.ScaleTo(1, doScaleDurationTimeSecond).Ease(Ease.OutExpo));
    }

    void ShowCombo(int count) => comboValueText.Content = $"{shownComboCount = count}";
}
