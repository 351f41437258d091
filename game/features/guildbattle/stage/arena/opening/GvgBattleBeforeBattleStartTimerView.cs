/*
 * Draws the time left before the battle, as three digits and then as one large number for the last
 * ten seconds. Init hides both forms, each UpdateCountdownTimer picks one of them, and Stop
 * removes the view after a short delay and then calls back.
 */
using System.Collections;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The monitor's countdown to the start: minutes and seconds, and in the end one large number that beats.</summary>
public sealed class GvgBattleBeforeBattleStartTimerView : Component
{
    const int LastSeconds = 10;
    const float StopDelay = 1;

    /// <summary>Minutes, tens of seconds, seconds.</summary>
    [Authored] GvgBattleBeforeBattleStartTimerCountdownNumberView[] countdownNumberViewList = [];

    /// <summary>0 to 10.</summary>
    [Authored] Sprite[] numberSpriteList = [];

    [Authored] SpriteRenderer updateCountdownNumberSprite = null!;
    [Authored] Node beforeBattleStartTimerCountdown = null!;
    [Authored, Asks("state StandBy01", "trigger isTenSecond")] Animator animator = null!;

    public void Init()
    {
        beforeBattleStartTimerCountdown.Active = updateCountdownNumberSprite.Node.Active = false;
        animator.Play("StandBy01");
    }

    public void UpdateCountdownTimer(TimeSpan timeSpan)
    {
        var isLast = timeSpan.TotalSeconds <= LastSeconds;
        beforeBattleStartTimerCountdown.Active = !isLast;
        updateCountdownNumberSprite.Node.Active = isLast;
        if (isLast)
        {
            // Set again on every update within the last ten seconds, not just on the first.
            animator.SetTrigger("isTenSecond");
            // The cast drops the fraction and Max keeps late updates at 0: 9.7 seconds shows 9,
            // and -0.4 shows 0. Only exactly 10 seconds reaches index 10, so the list needs eleven
            // sprites.
            updateCountdownNumberSprite.Sprite = numberSpriteList[(int)Math.Max(timeSpan.TotalSeconds, 0)];
            return;
        }
        // Only the last digit of the minutes has a place: 12:34 gives 2, 3 and 4.
        countdownNumberViewList[0].UpdateNumber(timeSpan.Minutes % 10);
        countdownNumberViewList[1].UpdateNumber(timeSpan.Seconds / 10);
        countdownNumberViewList[2].UpdateNumber(timeSpan.Seconds % 10);
    }

    /// <summary>
    /// The caller must run this routine on a component that outlives the view, or destroying the
    /// node would end it before the callback.
    /// </summary>
    public IEnumerator Stop(Action? callback)
    {
        yield return Wait.Seconds(StopDelay);
        Node.Destroy();
        callback?.Invoke();
    }
}

/// <summary>
/// One digit of the clock. The number is the index into the sprites, so they must be authored from
/// 0 to 9.
/// </summary>
public sealed class GvgBattleBeforeBattleStartTimerCountdownNumberView : Component
{
    [Authored] Sprite[] numberSpriteList = [];
    [Authored] SpriteRenderer displayNumberSprite = null!;

    public void UpdateNumber(int timerNumber) => displayNumberSprite.Sprite = numberSpriteList[timerNumber];
}
