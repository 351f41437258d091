/*
 * Fills the step and title texts of a tutorial cut-in, then switches its parent node off when the
 * animator reports that a state has ended.
 */
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>Names what a wave of a tutorial teaches.</summary>
public sealed class QuestBattleTutorialStepCutinView : Component, IAnimatorStateExitHandler
{
    [Authored] Text questTutorialCutinStepText = null!, questTutorialCutinTitleText = null!;

    public void SetupText(string step, string title) =>
        (questTutorialCutinStepText.Content, questTutorialCutinTitleText.Content) = (step, title);

    public void OnStateExit(StateInfo state, int layer)
    {
        // The parent goes inactive, so it has to be active again before another cut-in can be
        // seen.
        Node.Parent!.Active = false;
        Log.Debug("OnStateExit");
    }
}
