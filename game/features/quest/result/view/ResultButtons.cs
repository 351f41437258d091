/*
 * Passes presses on to the result screen's controller through
 * IQuestOutBattleResultButtonEventHandller: one button asks for the next animation, the other
 * reports the phase that is set on it.
 */
using Duzoru.Controller.QuestOutBattleResult;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>The whole screen, and the button at its foot.</summary>
public sealed class QuestOutBatleResultNextAnimation : BaseButton<IQuestOutBattleResultButtonEventHandller>
{
    public override void Execute(IQuestOutBattleResultButtonEventHandller controller) => controller.NextAnimation();
}

public sealed class QuestOutBattleResultButton : BaseButton<IQuestOutBattleResultButtonEventHandller>
{
    /// <summary>
    /// Left unauthored, it stays at the enum's zero value, and that is what Execute reports.
    /// </summary>
    [Authored(Optional = true)] QuestOutBattleResultController.ResultPhase resultPhase;

    public override void Execute(IQuestOutBattleResultButtonEventHandller controller) => controller.OnSelectQuestBattleResult(resultPhase);
}
