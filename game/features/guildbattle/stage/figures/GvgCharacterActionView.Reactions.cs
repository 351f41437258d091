/*
 * Coroutines that play what a queued record says happened to its target. Each casts the first
 * argument to its own record type, so an action must be queued with the record that its coroutine
 * expects. They move the target's figure and bar, while this figure only lends her id and side as
 * the owner. A killing hit leads on from damage to death through the target's own queue.
 */
using System.Collections;
using Duzoru.Data.GvgBattle;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;
using static Duzoru.View.GvgBattle.GvgBattleCharacterStatusPartsView;

namespace Duzoru.View.Character;

// What is done to a member. It waits in her own queue, so that she never flinches in the middle of an act.
public sealed partial class GvgCharacterActionView
{
    const float FlinchTime = 0.5f, LastFlinchTime = 0.2f, ArtEffectTime = 0.1f;

    public IEnumerator ActionPlayerDamage(BattleActionExecParam param)
    {
        var hit = (GvgActionEffectCharaData)param.Args[0];
        var target = hit.TargetCharacter!;
        target.charActionView.PlayDamagedMotion();
        // A killing hit holds for 0.2 instead of 0.5 seconds, so that the fall follows sooner.
        yield return Wait.Seconds(hit.Killed ? LastFlinchTime : FlinchTime);
        if (!hit.Killed) yield break;
        // Queued on the target's view under her own id and side. Enqueue drops it if she is
        // hidden.
        target.charActionView.Enqueue(GvgActionInfo.ActionPlayerDead, target.side, target.userId, new GvgActionSimpleParam
        {
            OwnerCharacterId = UserId, OwnerSide = Side,
            TargetCharacterId = target.userId, TargetSide = target.side, TargetCharacter = target,
        });
    }

    public IEnumerator ActionPlayerDead(BattleActionExecParam param)
    {
        if (((GvgActionSimpleParam)param.Args[0]).TargetCharacter is not { } target) yield break;
        // Cleared first, so that no walk or attack flag is still set when she lies down.
        target.charActionView.ResetMotionFlags();
        target.charActionView.ApplyDeadCondition(true, force: true);
        BarOf(target)?.StatusUpdateNow();
    }

    public IEnumerator ActionPlayerArtEffect(BattleActionExecParam param)
    {
        var art = (GvgArtEffectData)param.Args[0];
        var (target, pattern) = (art.TargetCharacter!, art.AttackPattern);
        switch (pattern)
        {
            case AttackPattern.Attack: PlayDamageToTarget(target, art.ActionEffect, art.ActionValue); break;
            case AttackPattern.Heal: PlayHealToTarget(target, art.ActionEffect, art.ActionValue, DefaultEffectTriggerNum); break;
            case AttackPattern.BuffAT or AttackPattern.BuffDF:
                PlayBuffDebuffToTarget(target, art.ActionEffect, art.ActionValue, pattern, DefaultEffectTriggerNum);
                break;
            default: yield break;
        }
        // Buffs change no HP: the bar stays null, the index becomes NoHpVariation and the gauge
        // isn't refreshed at the end.
        var bar = pattern is AttackPattern.Attack or AttackPattern.Heal ? BarOf(target) : null;
        // The model's present HP, or 0 if the member can't be found.
        var hp = Members.FindByUserId(target.userId)?.Hp ?? 0;
        var index = bar?.RegistHpVariationData(art.ActionValue, hp, HpVariationNonCheckHistoryId) ?? NoHpVariation;
        PlayHpChange(target, index);
        yield return Wait.Seconds(ArtEffectTime);
        // without a place in the history the change isn't played: the gauge takes what the model says instead
        bar?.StatusUpdateNow();
    }
}
