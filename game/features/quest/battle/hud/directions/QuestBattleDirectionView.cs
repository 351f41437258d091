using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>One of the five directions that the battle waits for. It is over when its animator leaves "Play".</summary>
public sealed class QuestBattleDirectionView : Component, IAnimatorStateExitHandler
{
    [Authored, Asks("state Play", "state End")] Animator animator = null!;

    public void OnStateExit(StateInfo state, int layer)
    {
        // one that was cut short has been ended by the next
        if (!animator.Node.Active) return;
        Node.Active = false;
        Node.FindUp<QuestBattleDirectionContainerView>()!.EndDirection();
    }
}
