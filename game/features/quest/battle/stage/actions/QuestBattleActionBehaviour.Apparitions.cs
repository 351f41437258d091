/*
 * Plays two set pieces for enemies: the death of one, and the entrance of a boss. The action queue
 * runs each as a coroutine, which finds its enemy through OwnerOf and ends at once if there is
 * none. From there the enemy's own clip sets the pace: callbacks on its skeleton start the shader
 * animation and flip a local flag, and the coroutine waits for that flag. A shared effect is shown
 * only when the enemy's row names none for the clip.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using Clip = Duzoru.Config.QuestBattle.EnemyAnimationType;

namespace Duzoru.View.QuestBattle;

// A boss appears, and a shadow comes apart.
public sealed partial class QuestBattleActionBehaviour
{
    public IEnumerator ActionEnemyDead(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterEnemy shadow) yield break;
        var member = shadow.Member;
        shadow.SetDeadStatus();
        shadow.ResumeMotion();
        shadow.PlayAnimation(Clip.Dead, isLoop: false);
        BattleSounds.Play(sounds => shadow.IsEnemyBoss ? sounds.SeBossDeath : sounds.SeEnemyDeath);
        // effects that its row names are shown by the shadow itself
        var effects = member.FindEffectDataListByEnemyAnimationState(Clip.Dead).Count > 0 ? [] : ShowDeath(shadow).FindAllDown<Effect>();

        var dissolving = false;
        // The clip decides when the body dissolves. The handler then clears the skeleton's
        // callbacks, and its flag lets the wait below go on.
        shadow.SetPlayEventAction(nameof(EnemyAnimationEventType.ShaderOn), (_, _, moment) =>
        {
            shadow.PlayDeadShaderAnimation(moment.Value);
            shadow.ClearAllSkeletonEvent();
            shadow.HideShadow();
            dissolving = true;
        });
        // Rewards appear at the default position, because a killing blow leaves the shadow one
        // unit away from it (see ActionEnemyDamage).
        QuestBattleStageRewardList.Instance?.Create(member.RewardTypeList, shadow.DefaultPosition);
        yield return Wait.Seconds(0.2f);
        shadow.HideStatusParts();
        // A shadow that is removed meanwhile can't send the event any more, so its absence ends
        // the wait too.
        yield return Wait.Until(() => dissolving || !shadow.IsAlive());
        // TrueForAll is true of an empty list and would end this at once, so a death without
        // collected effects gets a flat two seconds.
        yield return effects.Count == 0 ? Wait.Seconds(2) : Wait.Until(() => effects.TrueForAll(Effect.IsOver));
    }

    public IEnumerator ActionEnemyBossAppear(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterEnemy boss) yield break;
        Camera.FocusPosition(boss.CharacterPosition, cameraBossAppearMoveDuration, cameraBossAppearFocusDuration, isAutoBack: true);
        // The boss stays unseen until the camera has had its 0.6 seconds to arrive.
        yield return Wait.Seconds(cameraBossAppearMoveDuration);

        var popped = false;
        boss.ShowCharacter();
        // Shown but transparent: the body becomes visible only when the clip's ShaderOn event
        // starts the pop shader.
        boss.SetShaderTransparent();
        boss.SetPlayEventAction(nameof(EnemyAnimationEventType.ShaderOn), (_, _, moment) => boss.PlayPopShaderAnimation(moment.Value));
        boss.SetPlayCompleteAction((_, _, _) => popped = true);
        boss.PlayAnimation(Clip.Pop, isLoop: false);
        BattleSounds.Play(sounds => sounds.SeBossAppear);
        if (boss.Member.FindEffectDataListByEnemyAnimationState(Clip.Pop).Count == 0)
        {
            var effect = Resources.EnemyBossAppear[0].ShowFollowing(Resources.EffectViewSlot, boss.GetBoneTransform("root") ?? boss.Node);
            effect.Scale = new(boss.Member.GetViewScale());
            effect.Turn = StageEffects.TurnedRound;
        }
        yield return Wait.Until(() => popped);
        boss.ClearAllSkeletonEvent();
        boss.PlayAnimation(Clip.Idle, isLoop: true);
        boss.ShowCharacterAllParts();
    }

    /// <summary>
    /// One size serves as both the height above the skeleton and the scale of the effect: a ratio
    /// of 0.5 on a skeleton of scale 2 gives 1 for each.
    /// </summary>
    static Node ShowDeath(QuestBattleCharacterEnemy shadow)
    {
        var size = BattleConfig.EnemyRatio(BattleConfig.EnemyEffectSizeRatio, shadow.Kind, shadow.Size) * shadow.SkeletonObject.Scale.Y;
        var place = shadow.SkeletonObject.WorldPosition + Vector3.UnitY * size;
        var effect = Resources.EnemyDeath[shadow.IsEnemyBoss ? 1 : 0].ShowAt(Resources.EffectViewSlot, place);
        effect.Scale = new(size);
        return effect;
    }
}
