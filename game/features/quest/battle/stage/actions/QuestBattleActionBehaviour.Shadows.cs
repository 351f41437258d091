/*
 * Plays an enemy's attack and its reactions to blows, as coroutines that the action queue runs.
 * For an attack, callbacks are set on the skeleton, effects are loaded, and the enemy steps
 * forward, plays its clip and steps back; the clip's events apply the hits, and a finally block
 * settles whatever was left open. The two damage actions share Flinch, which picks out enemies
 * that can still react, and Bounce, which pushes them away and back.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Data.QuestBattle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Engine;
using Clip = Duzoru.Config.QuestBattle.EnemyAnimationType;

namespace Duzoru.View.QuestBattle;

// A shadow acts and is hit.
public sealed partial class QuestBattleActionBehaviour
{
    /// <summary>
    /// Seconds for a whole bounce, half of it out and half back. The push of a killing blow takes
    /// all of it in one direction.
    /// </summary>
    const float BounceTime = 0.4f;

    public IEnumerator ActionEnemyAction(BattleActionExecParam param)
    {
        var act = (ActionData)param.Args[0];
        if (Find(act.ActionUserSide, act.ActionUserId) is not QuestBattleCharacterEnemy shadow) yield break;
        // For an enemy, CardMstId is the id of a skill row. A plain blow finds none, and the null
        // is carried through the steps below.
        var skill = QuestEnemySkillMstModelRepository.Instance.FindByQuestEnemySkillMstId(act.CardMstId);
        var (finished, landed) = (false, false);
        // The step clips complete through this callback as well, so only the attack clips may set
        // the flag; the |= keeps it set once it is.
        shadow.SetPlayCompleteAction((_, _, _) => finished |= LastClip(shadow) is Clip.Attack or Clip.Attack2 or Clip.Skill);
        shadow.SetPlayEventAction(null, (_, _, moment) => EnemySkeletonAnimatorEventOnAction(shadow, moment, skill, act));
        shadow.SetPlayEventAction(nameof(EnemyAnimationEventType.AttackEvent), (_, _, _) =>
        {
            landed = true;
            EnemySkeletonAnimatorEventOnAttack(act);
        });
        EntryActionHpVariationData(act);
        try
        {
            yield return Hesitate();
            var effects = skill?.FindActionEffectDataAll() ?? [];
            // Effects are loaded before the step forward, so that they are ready when the clip's
            // events ask for them.
            yield return this.RunAll(effects.Select(effect => QuestBattleActionEffectHelper.LoadEffectPrefab(effect.effectName, null)));
            // The shadow may vanish during any wait, so this is asked again after each one.
            // Leaving here still runs the finally block.
            if (!shadow.IsAlive()) yield break;

            shadow.PlayAnimation(Clip.Frontstep, isLoop: false);
            var place = RandamaizePositionX(shadow.CharacterSlotView.OneStep(shadow.DefaultPosition));
            yield return Walk(shadow, place, battleConfig.ActionOutboundDuration);
            if (!shadow.IsAlive()) yield break;
            shadow.PlayActionAnimation(skill?.MotionId ?? 0);
            // one that turns to stone in the middle of its blow would never finish it
            yield return Wait.Until(() => finished || !shadow.IsAlive() || shadow.SkeletonEnemy.AnimationSpeed == 0);
            if (!shadow.IsAlive()) yield break;
            shadow.PlayAnimation(Clip.Backstep, isLoop: false);
            yield return Walk(shadow, shadow.DefaultPosition, battleConfig.ActionInboundDuration);
        }
        finally
        {
            // Covers an act cut short before its attack event: bars are released and marked
            // victims freed. It is skipped when StopAll has disabled the behaviour.
            if (Enabled && !landed) Abandon(act);
            if (shadow.IsAlive())
            {
                // Callbacks go first, because they hold this act and would otherwise answer to
                // later clips.
                shadow.ClearAllSkeletonEvent();
                shadow.PlayAnimation(Clip.Idle, isLoop: true);
                BringHome(shadow);
            }
        }
    }

    public IEnumerator ActionEnemyDamage(BattleActionExecParam param)
    {
        var (blow, act) = ((ActionDetailData)param.Args[0], (ActionData)param.Args[1]);
        if (Flinch(blow) is not { } shadow) yield break;
        if (!blow.Killed)
        {
            yield return Bounce(shadow, 1);
            yield break;
        }
        // A dying shadow is pushed one unit away and stays there, while a survivor bounces back.
        // The scene is then told who killed whom; the death clip isn't started here.
        yield return Walk(shadow, shadow.DefaultPosition + Vector3.UnitX, BounceTime, Ease.OutElastic);
        yield return Wait.Seconds(0.3f);
        Bubbles.ShowAutoWord(act.ActionUserId, AutoWordMessage.KillEnemy);
        BaseController.Tell<IQuestBattleUIEventHandler>(scene => scene.OnEnemyDeadProcess(blow.TargetUserId, act.ActionUserId));
    }

    public IEnumerator ActionEnemyTeamBurstDamage(BattleActionExecParam param)
    {
        var blow = (ActionDetailData)param.Args[0];
        if (Flinch(blow) is not { } shadow) yield break;
        // A burst's blow doesn't pass through the usual hit handlers, so its number has to be
        // shown here.
        Ui.ShowDamage(blow.TargetSide, blow.TargetUserId, blow.ActionValue, DamageType.Damage, TeamBurstDamageScale);
        yield return Bounce(shadow, 1.5f);
    }

    static Clip LastClip(QuestBattleCharacterEnemy shadow) => shadow.SkeletonEnemy.LastAnimationType;

    /// <returns>Nothing for one that has gone, or is coming apart already.</returns>
    static QuestBattleCharacterEnemy? Flinch(ActionDetailData blow)
    {
        if (Characters.GetTarget(blow) is not QuestBattleCharacterEnemy shadow || shadow.IsDeadStatus()) return null;
        shadow.PlayMotionDamageForce();
        // This callback outlives the bounce, so it checks which clip has ended and returns to Idle
        // only after Damage.
        shadow.SetPlayCompleteAction((_, _, _) =>
        {
            if (LastClip(shadow) == Clip.Damage) shadow.PlayAnimation(Clip.Idle, isLoop: true);
        });
        return shadow;
    }

    static IEnumerator Bounce(QuestBattleCharacterEnemy shadow, float distance)
    {
        // Both halves are measured from the default position, so repeated blows can't make the
        // shadow drift. A distance of 1.5 means 0.2 seconds out and 0.2 back.
        yield return Walk(shadow, shadow.DefaultPosition + Vector3.UnitX * distance, BounceTime / 2, Ease.OutQuint);
        yield return Walk(shadow, shadow.DefaultPosition, BounceTime / 2, Ease.InQuart);
    }
}
