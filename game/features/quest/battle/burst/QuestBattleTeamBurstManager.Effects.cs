/*
 * Holds what a burst does to coaches and shadows. AttackExecute takes the server's records, keeps
 * the gifts and the main attack's data, and registers each loss of HP with the shadow's bar
 * without showing it. The Attack routine then plays the gifts, the end effect and the flinching,
 * and calls ShowDamage, which lets the held losses run. receivedEnemyList joins the two ends: it
 * is filled when the records come and cleared when the attack has been shown.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Duzoru.View.QuestBattle.TeamBurst;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour.QuestActionType;

namespace Duzoru.Manager.QuestBattle;

// What a burst does: the server's numbers, held back until they are seen to happen.
public sealed partial class QuestBattleTeamBurstManager
{
    /// <summary>
    /// In seconds, counted from the moment the effect is shown.
    /// </summary>
    const float effectDestroyTime = 2;

    /// <param name="dataIndex">Of the change that its bar holds.</param>
    sealed record ReceivedEnemy(int userId, int dataIndex, int actionValue);

    /// <summary>
    /// One entry for each record whose shadow was found. A shadow hit by two records stands here
    /// twice, each time with the index of its own held change.
    /// </summary>
    readonly List<ReceivedEnemy> receivedEnemyList = [];

    /// <summary>Where the gifts are shown: among those whom they are for.</summary>
    [Authored] Node amongCoaches = null!, amongShadows = null!;

    /// <summary>
    /// Either can be None, which Attack leaves out together with its waiting time.
    /// </summary>
    TeamBurstEffectType sub1EffectType, sub2EffectType;
    int mainEffectAttribute, mainEffectLevel;
    string mainEffectName = "";

    static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;

    /// <summary>
    /// Needs at least one record, since the first is read without a check. The attribute is taken
    /// from that record whatever its type, the name and level only when it is the main attack.
    /// </summary>
    public void AttackExecute(QuestBattleSituationTeamBurstData teamBurstData, QuestBattleTeamBurstInfluenceData[] records)
    {
        Log.Debug("AttackExecute");
        sub1EffectType = (TeamBurstEffectType)teamBurstData.sub1EffectType;
        sub2EffectType = (TeamBurstEffectType)teamBurstData.sub2EffectType;
        var first = records[0];
        mainEffectAttribute = first.actionAttribute;
        if (first.actionType == (int)TeamBurstEffectType.MainAttack)
        {
            mainEffectName = first.name ?? "";
            mainEffectLevel = first.actionLevel;
        }
        // Only notes the state in a set and runs nothing itself, so the loop below has queued all
        // damage before a routine on the same thread can see the state and go on.
        Reach(TeamBurstSequenceState.AttackExecute);
        Array.ForEach(records, AddQueueEnemyDamage);
    }

    /// <summary>
    /// Each record becomes an action of its own, with a single id in its list, so each healed coach
    /// shows the amount meant for that coach.
    /// </summary>
    public void PlaySubEffectAvatorHealEffect(QuestBattleTeamBurstInfluenceData[] records) => After(1.5f, () =>
    {
        foreach (var record in records)
            Actions.EnqueueAction(ActionPlayAttachedCharacterEffect, (int)SideType.Lhs, record.receivedUserId, null,
                new ActionMultiTargetProcessParam
                {
                    UserIdList = [record.receivedUserId], AttackValue = record.actionValue,
                    AttackType = AttackType.Skill, ActionFlag = ActionFlag.Recovery,
                });
    });

    public void TeamBurstSubEffectPlay(TeamBurstEffectType type)
    {
        // Gifts that help are shown among the coaches, those that hinder among the shadows. A type
        // without an arm, such as None or MainAttack, falls to default, whose template is null.
        var (template, among, cue) = type switch
        {
            TeamBurstEffectType.AttackDefenceBuff =>
                (Resources.TeamBurstBuffupEffect, amongCoaches, soundConfig.SeTeamBurstSubEffectAttackBuff),
            TeamBurstEffectType.HealSpeedUp =>
                (Resources.TeamBurstRecoveryEffect, amongCoaches, soundConfig.SeTeamBurstSubEffectHpRecovery),
            TeamBurstEffectType.DefenceDebuff =>
                (Resources.TeamBurstDefenceDownEffect, amongShadows, soundConfig.SeTeamBurstSubEffectDefenceDown),
            TeamBurstEffectType.EnemyStop => (Resources.TeamBurstStopEffect, amongShadows, soundConfig.SeTeamBurstSubEffectEnemyStop),
            TeamBurstEffectType.AttackSpeedUp =>
                (Resources.TeamBurstAttackSpeedUpEffect, amongCoaches, soundConfig.SeTeamBurstSubEffectAttackBuff),
            TeamBurstEffectType.SpRecoverySpeedUp =>
                (Resources.TeamBurstSpRecoverySpeedUpEffect, amongCoaches, soundConfig.SeTeamBurstSubEffectSpRecovery),
            _ => default,
        };
        // A null template ends the method here, before the equally null node of the default arm is
        // touched. No sound is played then either.
        if (template?.ShowAt(Resources.EffectViewSlot, among.WorldPosition) is not { } effect) return;
        effect.Scale = among.Scale;
        effect.Destroy(effectDestroyTime);
        BattleSounds.Play(cue);
    }

    /// <summary>
    /// Passes on the attributes that Join has collected, so it has to run before Attack clears that
    /// list.
    /// </summary>
    public void TeamBurstAttackEndEffectPlay() => Resources.TeamBurstAttackEndEffect!.ShowOn(Resources.EffectViewSlot)
        .Get<TeamBurstAttackEndEffectView>()!.Init(attributeTypeList, (AttributeType)mainEffectAttribute);

    public void TeamBurstAttackEndEffectDamageMotionPlay() => Run(Flinch());

    /// <summary>
    /// Null when nobody on the right side has this id, or when the one found isn't an enemy
    /// character. Callers skip such an id.
    /// </summary>
    static QuestBattleCharacterEnemy? Shadow(int userId) =>
        Characters.GetCharacterBySideAndUserId(SideType.Rhs, userId) as QuestBattleCharacterEnemy;

    void AddQueueEnemyDamage(QuestBattleTeamBurstInfluenceData record)
    {
        if (Shadow(record.receivedUserId) is not { } shadow) return;
        // The bar takes a change, so a blow of 300 is registered as -300. What comes back is the
        // index by which ShowDamage later starts it.
        var held = shadow.StatusPartsView?.RegistHpVariationData(-record.actionValue, shadow.Member.Hp, record.questHistoryId);
        // An index of -1 marks a shadow that had no status view to hold the change. The entry is
        // still kept, because flinching and the damage action don't need the bar.
        receivedEnemyList.Add(new(shadow.UserId, held ?? -1, record.actionValue));
    }

    /// <summary>Once for each comet, as it lands.</summary>
    IEnumerator Flinch()
    {
        // With this wait and the half seconds below, the flinches come 1.5, 2, 2.5, 3 and 3.5
        // seconds after the start. There are five whatever the number of joiners.
        yield return Wait.Seconds(1.5f);
        for (var comet = 0; comet < QuestBattleTeamBurstViewUtil.teamBurstJoinPlayerMaxCount; comet++)
        {
            // Shadows are looked up again at each comet, so one that has gone in the meantime is
            // passed over.
            foreach (var enemy in receivedEnemyList) Shadow(enemy.userId)?.PlayMotionDamageForce();
            yield return Wait.Seconds(0.5f);
        }
    }

    /// <summary>
    /// Starts the held change of each bar and queues the matching damage action. The value goes in
    /// as a positive number here, as the Damage flag gives its meaning. The index must come from
    /// the same entry, or the bar would play another blow.
    /// </summary>
    void ShowDamage()
    {
        foreach (var (userId, held, value) in receivedEnemyList)
        {
            if (Shadow(userId) is not { } shadow) continue;
            shadow.StatusPartsView?.StartUpdateHpFromVariationData(held);
            var blow = new ActionData().AddActionDetailData(SideType.Rhs, userId, ActionDetailFlag.Damage, value, 0, 0);
            Actions.EnqueueAction(ActionEnemyTeamBurstDamage, (int)SideType.Rhs, userId, null, blow);
        }
    }
}
