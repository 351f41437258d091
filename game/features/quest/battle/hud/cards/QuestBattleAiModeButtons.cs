/*
 * Turns taps into requests to change the AI mode: the switch passes null and so names no mode,
 * while the cover always asks for false.
 */
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Battle;

namespace Duzoru.View.QuestBattle;

public sealed class QuestBattleAiModeChangeButtonView : AiModeSwitch<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickChangeAiMode(null);
}

public sealed class QuestBattleAiModeCoverButtonView : AiModeCover<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickChangeAiMode(false);
}
