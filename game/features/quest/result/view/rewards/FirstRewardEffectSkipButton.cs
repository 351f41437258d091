/*
 * Passes a tap on to the scene's handler as the end of the popup, but only once the wait begun in
 * OnStarted has set isExecute.
 */
using System.Collections;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>Ends the popup early, once there has been time to see it.</summary>
public sealed class FirstRewardEffectSkipButton : BaseButton<IGetItemPopupEventHandler>
{
    const float ArmingTime = 1.4f;

    bool isExecute;

    [Authored] PopupView popup = null!;

    public override void Execute(IGetItemPopupEventHandler controller)
    {
        // An early tap is dropped, not kept: after one at 1.0 seconds, the player has to tap
        // again.
        if (isExecute) controller.EndAnimation(popup);
    }

    protected override void OnStarted() => Run(Arm());

    IEnumerator Arm()
    {
        yield return Wait.Seconds(ArmingTime);
        isExecute = true;
    }
}
