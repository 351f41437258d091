/*
 * Shows an act's effects, numbers and sounds at its targets. SkeletonAnimatorEventOnAttack lands
 * the main hits, either on the animator's event or when PlayMotion finds that it never came, and
 * PlaySkillSubEffect lands the rest afterwards. Both send a member's hit through Land, which
 * branches by pattern, and then move the gauge, even if Land found the target hidden. A statue is
 * not among the members, so a blow at it has a path of its own.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

// The moment in which an act lands: effects, numbers and sounds at its targets.
public sealed partial class GvgCharacterActionView
{
    const float miniDamageScale = 1.2f, largeDamageScale = 1.8f;

    /// <summary>
    /// Goes by who strikes, not by who is struck: the numbers of the player's own member are the
    /// large ones.
    /// </summary>
    float DamageScale => IsOwn ? largeDamageScale : miniDamageScale;

    public void SkeletonAnimatorEventOnAttack(GvgActionEffectData actionData)
    {
        // PlayMotion reads this after the motion and lands the act itself if it is still true. It
        // is cleared before any return, so an act that shows nothing counts as landed too.
        isHitDue = false;
        var isAtStatue = actionData.MainInfluenceData!.receivedUserId == GvgBattleDefalutConfig.GvgStatueUserId;
        // One number is shown for the whole act, that of the first main record, so the list must
        // not be empty.
        if (actionData.AttackMode == AttackModeCheck.Siege && isAtStatue)
            PlayDamageToSiegeTarget(actionData.ActionEffect, actionData.MainEffectCharaDataList[0].ActionValue);
        // From here on there are only hits on members. What returns here has moved no gauge;
        // ReleaseTargets does that when the act ends.
        if (actionData.AttackMode != AttackModeCheck.Normal || isAtStatue || actionData.AttackPattern == AttackPattern.None) return;

        foreach (var hit in actionData.MainEffectCharaDataList)
        {
            Land(actionData, hit, actionData.AttackPattern, actionData.ActionEffect, ConvertCardRarityToEffectTriggerNum(hit.CardRarity));
            ExecuteActionHpVariationData(hit);
        }
    }

    /// <summary>What else the act does, once its motion is over.</summary>
    public void PlaySkillSubEffect(GvgActionEffectData actionData)
    {
        // Sub effects carry no rarity, so that of the first main target sets the trigger for them
        // all.
        var triggerNum = ConvertCardRarityToEffectTriggerNum(actionData.MainEffectCharaDataList[0].CardRarity);
        foreach (var sub in actionData.SubEffectDataList)
        {
            foreach (var info in sub.EffectInfoDataList.Where(static info => info.AttackPattern != AttackPattern.None))
            {
                var effect = info.ActionEffect;
                var isBuff = info.AttackPattern is AttackPattern.BuffAT or AttackPattern.BuffDF;
                // Exactly two effects on one target, from a member in front, may be shown as the
                // combined one.
                if (isBuff && IsFront && sub.EffectInfoDataList is [var a, var b])
                {
                    if (a.ActionEffect == null || b.ActionEffect == null) return;
                    // The pair goes the same way, so the sign of the first value can choose
                    // between buff and debuff for both.
                    if (MakeOneEffect(a.ActionEffect, b.ActionEffect))
                        effect = GetBuffDebuffEffectObj(a.ActionValue, info.AttackPattern, isBoth: true);
                }
                // Land takes the record of a main target, so the sub effect is wrapped in one. Its
                // gauge index stays with info, from which the change is played below.
                var hit = new GvgActionEffectCharaData
                {
                    ActionValue = info.ActionValue, TargetCharacter = sub.TargetCharacter, TargetPosition = sub.TargetPosition,
                };
                hit.SetKilled(info.Killed ? 1 : 0);
                Land(actionData, hit, info.AttackPattern, effect, triggerNum);
                ExecuteActionHpVariationData(sub, info);
            }
        }
    }

    /// <summary>
    /// Makes the figure flinch at once, without her queue and without asking whether her state
    /// allows it, unlike LandBlow.
    /// </summary>
    public void PlayDamageToTarget(GvgBattleStageCharacterData targetCharacterData, Node? actionEffect, int actionValue)
    {
        targetCharacterData.charActionView.PlayDamagedMotion();
        EffectView(AttackType.Normal, AttackPattern.Attack, 0, actionEffect, targetCharacterData.characterObject.WorldPosition, 1);
        BarOf(targetCharacterData)?.ShowDamage(actionValue, DamageType.Damage, DamageScale);
        GvgHitSounds.Instance?.PlayAttack(AttributeType.Void, rank: 0, IsOwn);
    }

    public void PlayDamageToSiegeTarget(Node? actionEffect, int actionValue)
    {
        // A blow of 0 leaves no trace at the statue.
        if (actionValue == 0 || GvgBattleSiegeEnemyManager.Instance is not { } statue) return;
        statue.ShowDamagedEffect();
        GvgBattleUiManager.Instance?.SetSiegeDamage(actionValue, DamageScale);
        // Scatters the blows: x lies between -1 and 1, y between 1.5 and 2.5. EffectView adds
        // ChestHeight for a normal blow, so the effect appears 3 to 4 above the statue's position.
        var spot = new Vector3(1 - World.Dice.NextSingle() * 2, 1.5f + World.Dice.NextSingle(), 0);
        EffectView(AttackType.Normal, AttackPattern.Attack, 0, actionEffect, statue.GetStatuePosition() + spot, 1);
    }

    public void PlayHealToTarget(GvgBattleStageCharacterData targetCharacterData, Node? actionEffect, int actionValue, int triggerNum)
    {
        BarOf(targetCharacterData)?.ShowDamage(actionValue, DamageType.Recovery, DamageScale);
        EffectView(AttackType.Skill, AttackPattern.Heal, triggerNum, actionEffect, targetCharacterData.characterObject.WorldPosition, 1);
        // Takes back the 1 that ConvertCardRarityToEffectTriggerNum added, so a trigger below 1
        // would give a negative rank.
        GvgHitSounds.Instance?.PlayHeal(rank: triggerNum - 1, IsOwn);
    }

    public void PlayBuffDebuffToTarget(
        GvgBattleStageCharacterData targetCharacterData, Node? actionEffect, int actionValue, AttackPattern attackPattern, int triggerNum)
    {
        EffectView(AttackType.Skill, attackPattern, triggerNum, actionEffect, targetCharacterData.characterObject.WorldPosition, 1);
        // A negative value means a debuff, the same rule by which GetBuffDebuffEffectObj picks its
        // list.
        GvgHitSounds.Instance?.PlayBuff(isDebuff: actionValue < 0, rank: triggerNum - 1, IsOwn);
    }

    /// <summary>Attack and defence going the same way.</summary>
    static bool MakeOneEffect(Node first, Node second)
    {
        // Goes by the prefabs' names, in either order. CommonBuff01 with CommonBuff02 fits, while
        // CommonBuff01 with CommonDeBuff02 completes neither pair and stays two effects.
        return Has("CommonBuff01") && Has("CommonBuff02") || Has("CommonDeBuff01") && Has("CommonDeBuff02");

        bool Has(string name) =>
            first.Name.Contains(name, StringComparison.Ordinal) || second.Name.Contains(name, StringComparison.Ordinal);
    }

    void Land(GvgActionEffectData act, GvgActionEffectCharaData hit, AttackPattern pattern, Node? effect, int triggerNum)
    {
        // a blow can be on its way when a siege clears the stage of the target's guild
        if (hit.TargetCharacter is not { characterObject.ActiveInTree: true } target) return;
        // Whatever is neither blow nor heal counts as a buff, so callers must sort out
        // AttackPattern.None beforehand, as both do.
        if (pattern == AttackPattern.Attack) LandBlow(act, hit, target, triggerNum);
        else if (pattern == AttackPattern.Heal) PlayHealToTarget(target, effect, hit.ActionValue, triggerNum);
        else PlayBuffDebuffToTarget(target, effect, hit.ActionValue, pattern, triggerNum);
    }

    void LandBlow(GvgActionEffectData act, GvgActionEffectCharaData hit, GvgBattleStageCharacterData target, int triggerNum)
    {
        EffectView(act.AttackType, act.AttackPattern, triggerNum, act.ActionEffect, target.characterObject.WorldPosition, 1);
        BarOf(target)?.ShowDamage(hit.ActionValue, DamageType.Damage, DamageScale);
        GvgHitSounds.Instance?.PlayAttack(act.AttributeType, rank: triggerNum - 1, IsOwn);

        // A figure whose state allows no flinch gets no damage action, and so no fall from it. The
        // mark of this slayer is dropped then, or she would wait for a blow that has already
        // landed.
        var figure = target.charActionView;
        if (figure.IsDamageMotionModifiableState()) figure.Enqueue(GvgActionInfo.ActionPlayerDamage, target.side, target.userId, hit);
        else figure.ForgetSlayer(act.OwnerCharacterUserId);
    }
}
