/*
 * Turns the events of an enemy's attack clip into what the player sees. ActionEnemyAction
 * registers both public methods as skeleton callbacks before it plays any clip. The attack event
 * settles the act: numbers, reactions and health bars for each detail, then one sound. The other
 * handler looks up effects in the skill's row by the name of the event that came, and puts them on
 * the enemy's bones or on the targets.
 */
using Duzoru.Config.Battle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Config.QuestBattle.ActionDetailFlag;

namespace Duzoru.View.QuestBattle;

// The moments in a shadow's clip: its blow lands, and its skill shows the effects that its row names.
public sealed partial class QuestBattleActionBehaviour
{
    public void EnemySkeletonAnimatorEventOnAttack(ActionData act)
    {
        // Characters may have left since the act was queued. Filtering by HasTarget first is what
        // allows the lookup in the loop to go without a null check.
        var details = act.ActionDetailDataList.FindAll(HasTarget);
        foreach (var detail in details)
        {
            if (detail.ActionDetailFlag is Damage or Recovery) ShowNumber(detail, miniDamageScale);
            if (detail.ActionDetailFlag == Damage)
            {
                var target = Characters.GetTarget(detail)!;
                // a plain blow has no row to name its effect
                if (act.CardMstId == 0) ShowHit(Resources.EnemyDamageEffect[(int)BattleConfig.DamageEffectType.Blow], target);
                React(act, detail, target);
            }
            ExecuteActionHpVariationData(detail);
        }
        // The first detail alone chooses the sound, so a blow on three coaches is heard once. For
        // a change of levels, a negative value in either field makes it a debuff.
        if (details is not [var first, ..] || Characters.GetTarget(first) is not { } receiver) return;
        BattleSounds.Play(first.ActionDetailFlag switch
        {
            Damage => receiver.PlayActionSoundForAttack(act.ActionUserSide, act.AttackEffect, act.AttributeType, 0),
            Recovery => receiver.HealSound(0),
            _ => receiver.BuffSound(isDebuff: first.ActionValue < 0 || first.SubActionValue < 0, 0),
        });
    }

    public void EnemySkeletonAnimatorEventOnAction(
        QuestBattleCharacterEnemy enemy, FigureEvent moment, QuestEnemySkillMstModel? skill, ActionData act)
    {
        // A plain blow has no skill row, and so no effects to look up; its hit effect comes from
        // the attack event instead.
        if (skill == null) return;
        foreach (var effect in skill.FindActionEffectDataByActionEventKey(moment.Name))
            Run(enemy.SkeletonEnemy.LoadOnBone(effect.effectName, effect.boneName));
        foreach (var detail in act.ActionDetailDataList)
        {
            if (HitEffectOf(skill, moment.Name, detail) is not { } hit) continue;
            Run(QuestBattleActionEffectHelper.LoadOrWarn(hit.effectName, template =>
            {
                // Loading may take a while, so the target is looked up only once the template is
                // there, and the effect is dropped if she has left.
                if (Characters.GetTarget(detail) is not { } target) return;
                var effect = ShowHit(template, target);
                if (target.IsEnemySide) effect.Turn = StageEffects.TurnedRound;
            }));
        }
    }

    /// <summary>A change of both levels that has no effect of its own takes that of its attack, or else that of its defence.</summary>
    static QuestEnemySkillMstModel.HitEffectData? HitEffectOf(QuestEnemySkillMstModel skill, string key, ActionDetailData detail)
    {
        var own = skill.FindHitEffectDataByActionEventKeyAndHitEffectType(key, detail.ActionDetailFlag);
        if (own != null || !ChangesBoth(detail.ActionDetailFlag)) return own;
        // With ActionValue -10 and SubActionValue 5, the row is asked for AttackDebuff and,
        // failing that, for DefenceBuff. Zero counts as a buff.
        return skill.FindHitEffectDataByActionEventKeyAndHitEffectType(key, detail.ActionValue < 0 ? AttackDebuff : AttackBuff)
            ?? skill.FindHitEffectDataByActionEventKeyAndHitEffectType(key, detail.SubActionValue < 0 ? DefenceDebuff : DefenceBuff);
    }
}
