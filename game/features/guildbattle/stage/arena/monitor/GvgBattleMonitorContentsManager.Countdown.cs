/*
 * Puts the countdown on the monitor, passes the remaining time to it and scales it away while
 * notices play. PlayBeforeBattle must come first; StopBeforeBattleStartTimer ends it and has the
 * monitor emptied by ResetContents.
 */
using System.Numerics;
using Duzoru.View.GvgBattle;
using Engine;

namespace Duzoru.Manager.GvgBattle;

// The countdown makes way for notices by shrinking to nothing: hidden, its animator would begin anew.
public sealed partial class GvgBattleMonitorContentsManager
{
    [Authored] Node beforeBattleStartTimerContents = null!;

    GvgBattleBeforeBattleStartTimerView? gvgBattleBeforeBattleStartTimerView;
    bool isPlayBattleBeforeTimer;

    /// <summary>
    /// Treats a destroyed view as null, so hiding, showing or updating does nothing before
    /// PlayBeforeBattle or after the countdown is gone.
    /// </summary>
    GvgBattleBeforeBattleStartTimerView? Countdown =>
        gvgBattleBeforeBattleStartTimerView.IsAlive() ? gvgBattleBeforeBattleStartTimerView : null;

    public void PlayBeforeBattle()
    {
        gvgBattleBeforeBattleStartTimerView = beforeBattleStartTimerContents.Copy(Node).Get<GvgBattleBeforeBattleStartTimerView>()!;
        gvgBattleBeforeBattleStartTimerView.Init();
        isPlayBattleBeforeTimer = true;
    }

    public void HideBeforeBattleStartTimer() => Countdown?.Node.Scale = Vector3.Zero;
    public void ShowBeforeBattleStartTimer() => Countdown?.Node.Scale = Vector3.One;
    public void UpdateBeforeBattleStartTimer(TimeSpan timeSpan) => Countdown?.UpdateCountdownTimer(timeSpan);

    public void StopBeforeBattleStartTimer()
    {
        if (Countdown is { } countdown) Run(countdown.Stop(ResetContents));
        // Falls at once, although the view lives on for its stop delay. Notices that come or end
        // in that time no longer change its scale.
        isPlayBattleBeforeTimer = false;
    }
}
