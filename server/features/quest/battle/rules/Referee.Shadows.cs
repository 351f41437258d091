/*
 * Plays the shadows' side of a battle. PlayShadows counts down each shadow's wait and, when it
 * runs out, has Move choose a skill, find its receivers and apply the effect; the records are
 * collected in serverActs. Skills, intervals and attack come from the master row of the shadow's
 * current form, which ChangeForm can replace as its HP falls.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Server.Battles;

namespace Server.QuestBattle;

enum ShadowAim { One, All, Itself, ItsKind }

/// What a shadow's skill does, as its text says. The amount counts blows, percent of full HP or levels, by the effect.
sealed record ShadowMoveMstRecord(int SkillMstId, ShadowAim Aim, ActionFlag Effect, double Amount);

// What the shadows do.
sealed partial class Referee
{
    /// <summary>
    /// Skill id 0 makes Act record a normal attack instead of a skill.
    /// </summary>
    static readonly ShadowMoveMstRecord PlainBlow = new(0, ShadowAim.One, ActionFlag.Damage, 1);

    void PlayShadows()
    {
        // Returns before any countdown, so the waits are frozen rather than used up.
        if (Has(TeamBurstEffectType.EnemyStop)) return;
        foreach (var shadow in battle.Shadows)
        {
            // Tested anew for each shadow, since an earlier move may have ended the fight or
            // felled the last singer, and a single aim needs someone standing to pick.
            if (!IsFighting || IsAllDown || !shadow.Stands || --shadow.Wait > 0) continue;
            shadow.Wait = Form(shadow).actionInterval;
            serverActs.AddRange(Move(shadow).Records);
        }
    }

    Act Move(Shadow shadow)
    {
        const int secondsOfLevels = 20;
        var skill = ChooseSkill(shadow);
        var move = skill == null ? PlainBlow : master.Row<ShadowMoveMstRecord>(skill.skillMstId);
        // clients look the motion up by the row that travels in a card's place
        var act = new Act(++battle.LastHistoryId, shadow, skill?.questEnemySkillMstId ?? 0, move.SkillMstId);
        foreach (var receiver in Receivers(shadow, move.Aim))
        {
            // Amount is read by effect: 1.5 is one and a half blows for damage, 25 is a quarter
            // for recovery, and otherwise it is cut to whole levels that last 20 seconds.
            if (move.Effect == ActionFlag.Damage) Hurt(act, receiver, Blow(shadow, receiver) * move.Amount);
            else if (move.Effect == ActionFlag.Recovery) Heal(act, receiver, move.Amount / 100);
            else Shift(act, receiver, move.Effect, (int)move.Amount, secondsOfLevels);
        }
        Judge();
        return act;
    }

    /// <summary>
    /// The first skill that passes wins, in order of priority; null means a plain blow.
    /// </summary>
    QuestEnemySkillMstRecord? ChooseSkill(Shadow shadow)
    {
        const int belowHalf = 1;
        foreach (var skill in master.Derived(SkillSets)[Form(shadow).questEnemySkillSetMstId])
        {
            var used = shadow.Used.GetValueOrDefault(skill.questEnemySkillMstId);
            if (skill.questEnemySkillConditionMstId == belowHalf && shadow.Health >= 0.5) continue;
            // A limit of 0 means no limit. The dice are rolled only for a skill that still has
            // uses left.
            if ((skill.limitSkillCount > 0 && used >= skill.limitSkillCount) || !Dice.Hits(skill.probability)) continue;
            shadow.Used[skill.questEnemySkillMstId] = used + 1;
            return skill;
        }
        return null;
    }

    /// <summary>
    /// The set's id is the skill's without its last digit: 1203 belongs to set 120. Sorting comes
    /// first because a lookup keeps that order within each group.
    /// </summary>
    static ILookup<int, QuestEnemySkillMstRecord> SkillSets(Master master) => master.Rows<QuestEnemySkillMstRecord>()
        .OrderByDescending(skill => skill.priority).ToLookup(skill => skill.questEnemySkillMstId / 10);

    IEnumerable<Fighter> Receivers(Shadow shadow, ShadowAim aim) => aim switch
    {
        ShadowAim.One => [Dice.Pick(battle.Party.FindAll(singer => singer.Stands))],
        ShadowAim.All => battle.Party.FindAll(singer => singer.Stands),
        ShadowAim.Itself => [shadow],
        _ => battle.Shadows.FindAll(other => other.Stands),
    };

    /// <summary>
    /// Defence can't push a blow below the plain attack: attack 100 against defence 4000 gives 400
    /// - 100 = 300, against 16000 it gives 100, each times Scale.
    /// </summary>
    double Blow(Shadow shadow, Fighter victim) => Math.Max(4 * AttackOf(shadow) - DefenceOf(victim) / 40, AttackOf(shadow)) * shadow.Scale;

    QuestEnemyMstRecord Form(Shadow shadow) => master.Row<QuestEnemyMstRecord>(shadow.FormId);

    void ChangeForm(Shadow shadow)
    {
        var form = Form(shadow);
        // Reaching the percentage exactly is enough, and a next form of 0 marks the last one.
        if (form.modeChangeQuestEnemyMstId == 0 || shadow.Health * 100 > form.modeChangeHpPercent) return;
        // Set before the attack is read, because Form looks the row up by this id. HP, wait and
        // used skills carry over.
        shadow.FormId = form.modeChangeQuestEnemyMstId;
        shadow.Attack = Form(shadow).attack;
    }
}
