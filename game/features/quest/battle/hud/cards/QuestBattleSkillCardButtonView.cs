/*
 * Adds quest behaviour to the shared skill card: a tap plays the card and sends its world position
 * along, and a long press asks for its details. The speed-up glow is a copy laid on the card's
 * image, and SetActivate keeps it in step with the card's state.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>A card of the hand in a quest, where it also tells from where it is played, and shines under the speed-up.</summary>
public sealed class QuestBattleSkillCardButtonView : GvgBattleSkillCardButtonView
{
    static readonly Vector3 EdgeOn = new(0, 90, 0);

    [Authored] Node attackSpeedUpEffectImage = null!;

    Node? attackSpeedUpEffectImageInstance;

    public override void SetActivate(bool active)
    {
        base.SetActivate(active);
        // A quarter turn about the vertical axis leaves a flat image edge-on and so unseen, while
        // its node stays active.
        attackSpeedUpEffectImageInstance?.Turn = active ? Vector3.Zero : EdgeOn;
    }

    public void PlayCardUpEffect()
    {
        StopCardUpEffect();
        attackSpeedUpEffectImageInstance = attackSpeedUpEffectImage.Copy(cardImage.Node);
        // Repeats the current state only to turn the new copy the right way; otherwise an inactive
        // card would get a visible glow.
        SetActivate(IsActivate());
    }

    public void StopCardUpEffect()
    {
        attackSpeedUpEffectImageInstance?.Destroy();
        attackSpeedUpEffectImageInstance = null;
    }

    public override void OnPointerClick(Pointer pointer)
    {
        if (IsTap)
            BaseController.Tell<IQuestBattleUIEventHandler>(handler => handler.OnClickUseSkillAttack(cardDataId, Node.WorldPosition));
    }

    protected override IEnumerator PressCoroutine()
    {
        yield return Wait.Seconds(pressTime);
        BaseController.Tell<IQuestBattleUIEventHandler>(handler => handler.OnClickShowSkillDetail(cardDataId));
        isPress = true;
    }
}
