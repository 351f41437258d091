using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Data.QuestBattle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Engine;
using Clip = Duzoru.Config.QuestBattle.EnemyAnimationType;

namespace Duzoru.View.QuestBattle;

// A shadow appears, acts, is hit and comes apart.
public sealed partial class QuestBattleActionBehaviour
{
    const float BounceTime = 0.4f;

    public IEnumerator ActionEnemyAction(BattleActionExecParam param)
    {
        var act = (ActionData)param.Args[0];
        if (Find(act.ActionUserSide, act.ActionUserId) is not QuestBattleCharacterEnemy shadow) yield break;
        var skill = QuestEnemySkillMstModelRepository.Instance.FindByQuestEnemySkillMstId(act.CardMstId);
        var (finished, landed) = (false, false);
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
            yield return this.RunAll(effects.Select(effect => QuestBattleActionEffectHelper.LoadEffectPrefab(effect.effectName, null)));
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
            if (Enabled && !landed) Abandon(act);
            if (shadow.IsAlive())
            {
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
        yield return Walk(shadow, shadow.DefaultPosition + Vector3.UnitX, BounceTime, Ease.OutElastic);
        yield return Wait.Seconds(0.3f);
        Bubbles.ShowAutoWord(act.ActionUserId, AutoWordMessage.KillEnemy);
        BaseController.Tell<IQuestBattleUIEventHandler>(scene => scene.OnEnemyDeadProcess(blow.TargetUserId, act.ActionUserId));
    }

    public IEnumerator ActionEnemyTeamBurstDamage(BattleActionExecParam param)
    {
        var blow = (ActionDetailData)param.Args[0];
        if (Flinch(blow) is not { } shadow) yield break;
        Ui.ShowDamage(blow.TargetSide, blow.TargetUserId, blow.ActionValue, DamageType.Damage, TeamBurstDamageScale);
        yield return Bounce(shadow, 1.5f);
    }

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
        shadow.SetPlayEventAction(nameof(EnemyAnimationEventType.ShaderOn), (_, _, moment) =>
        {
            shadow.PlayDeadShaderAnimation(moment.Value);
            shadow.ClearAllSkeletonEvent();
            shadow.HideShadow();
            dissolving = true;
        });
        QuestBattleStageRewardList.Instance?.Create(member.RewardTypeList, shadow.DefaultPosition);
        yield return Wait.Seconds(0.2f);
        shadow.HideStatusParts();
        yield return Wait.Until(() => dissolving || !shadow.IsAlive());
        yield return effects.Count == 0 ? Wait.Seconds(2) : Wait.Until(() => effects.TrueForAll(Effect.IsOver));
    }

    public IEnumerator ActionEnemyBossAppear(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterEnemy boss) yield break;
        Camera.FocusPosition(boss.CharacterPosition, cameraBossAppearMoveDuration, cameraBossAppearFocusDuration, isAutoBack: true);
        yield return Wait.Seconds(cameraBossAppearMoveDuration);

        var popped = false;
        boss.ShowCharacter();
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

    static Clip LastClip(QuestBattleCharacterEnemy shadow) => shadow.SkeletonEnemy.LastAnimationType;

    /// <returns>Nothing for one that has gone, or is coming apart already.</returns>
    static QuestBattleCharacterEnemy? Flinch(ActionDetailData blow)
    {
        if (Characters.GetTarget(blow) is not QuestBattleCharacterEnemy shadow || shadow.IsDeadStatus()) return null;
        shadow.PlayMotionDamageForce();
        shadow.SetPlayCompleteAction((_, _, _) =>
        {
            if (LastClip(shadow) == Clip.Damage) shadow.PlayAnimation(Clip.Idle, isLoop: true);
        });
        return shadow;
    }

    static IEnumerator Bounce(QuestBattleCharacterEnemy shadow, float distance)
    {
        yield return Walk(shadow, shadow.DefaultPosition + Vector3.UnitX * distance, BounceTime / 2, Ease.OutQuint);
        yield return Walk(shadow, shadow.DefaultPosition, BounceTime / 2, Ease.InQuart);
    }

    static Node ShowDeath(QuestBattleCharacterEnemy shadow)
    {
        var size = BattleConfig.EnemyRatio(BattleConfig.EnemyEffectSizeRatio, shadow.Kind, shadow.Size) * shadow.SkeletonObject.Scale.Y;
        var place = shadow.SkeletonObject.WorldPosition + Vector3.UnitY * size;
        var effect = Resources.EnemyDeath[shadow.IsEnemyBoss ? 1 : 0].ShowAt(Resources.EffectViewSlot, place);
        effect.Scale = new(size);
        return effect;
    }
}
