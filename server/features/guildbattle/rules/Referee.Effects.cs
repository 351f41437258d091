/*
 * Turns acts into changes of HP, levels, points and rank. An act is opened first, by Perform or,
 * for a swap, by Begin, which logs it and takes its SP. Hurt, Heal and Shift then note the
 * receiver on it and pay the actor through Earn. Hurt and Heal note the HP from before, so the
 * note must come ahead of the change.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Model.GvgBattle;
using Server.Battles;
using Server.Config;

namespace Server.GuildBattle;

// What an act does to those whom it reaches, and what it earns.
sealed partial class Referee
{
    public const int RaiseSp = GvgBattleGuildMemberModel.RecoveryMemberSp, SwapSp = 10, MostCombo = 300, GroupComboPercent = 150;
    const int LevelSeconds = 30, PointsForALevel = 100, PointsForAFall = 1000, GroupComboEvery = 100, GroupComboSeconds = 20;

    int SwapCost => HasBegun ? SwapSp : 0;

    public bool IsInGroupCombo(Side side) => Second < side.GroupComboEnds;

    /// Begins an act of the kind that takes a member's turn and may carry the combo on.
    Act Perform(ActKind kind, Member actor, int cost)
    {
        var side = actor.Side;
        // Only moves by hand set LastAct, so what the server plays for her on auto does not hold
        // up her next move.
        if (isObeying) actor.LastAct = Second;
        actor.HasActed = actor.HasActed || actor.IsPresent;
        // The same member twice in a row neither lengthens the combo nor puts off its break; nor
        // does an act under siege.
        if (actor.IsPresent && side.LastActor != actor.Id && !IsStriking(side.Enemy))
        {
            side.LastActor = actor.Id;
            side.ComboBreaks = Second + GameRules.Quest.maxComboSeconds;
            actor.Combos++;
            // Starts at 100, 200 and 300, before the act takes effect, so the hundredth act
            // already earns the bonus.
            if (side.Combo < MostCombo && ++side.Combo % GroupComboEvery == 0) side.GroupComboEnds = Second + GroupComboSeconds;
        }
        return Begin(kind, actor, cost);
    }

    /// <summary>
    /// Fractions are cut off. 1000 points at a ComboRate of 20 in a group combo make 1000 * 270 /
    /// 100 = 2700.
    /// </summary>
    void Earn(Member member, int points) =>
        member.Points += points * (100 + member.Side.ComboRate + (IsInGroupCombo(member.Side) ? GroupComboPercent : 0)) / 100;

    void Hurt(Act act, Member victim, int damage) =>
        act.Note(victim, ActionFlag.Damage, damage, victim.Hp).Fells = Wound(act.Actor, victim, damage);

    /// Whether the victim falls.
    bool Wound(Member attacker, Member victim, int damage)
    {
        // Pays for HP really lost: 80 on a victim with 50 left earns 50, and 1000 for the fall,
        // before the combo's share.
        var taken = Math.Min(damage, victim.Hp);
        victim.Hp -= taken;
        Earn(attacker, taken + (victim.Stands ? 0 : PointsForAFall));
        if (!victim.Stands) Fell(victim);
        return !victim.Stands;
    }

    void Fell(Member member)
    {
        member.Hp = 0;
        member.LoseLevels();
        member.Fell = Second;
    }

    void Heal(Act act, Member patient, int hp)
    {
        act.Note(patient, ActionFlag.Recovery, hp, patient.Hp);
        Mend(act.Actor, patient, hp);
    }

    /// An art may heal the enemy too, which earns nothing.
    void Mend(Member healer, Member patient, int hp)
    {
        var given = Math.Min(hp, patient.MaxHp - patient.Hp);
        patient.Hp += given;
        if (patient.Side != healer.Side) return;
        healer.Healed += given;
        Earn(healer, given / 2);
    }

    void Shift(Act act, Member receiver, ActionFlag flag, int levels, int seconds = LevelSeconds)
    {
        act.Note(receiver, flag, levels, receiver.Hp);
        var before = receiver.AttackLevel + receiver.DefenceLevel;
        receiver.Shift(flag == ActionFlag.AttackBuff, levels, Second + seconds);
        // Counts the levels that really moved, up or down: if only 1 of 3 takes hold, 100 points
        // are the base.
        var given = Math.Abs(receiver.AttackLevel + receiver.DefenceLevel - before);
        act.Actor.LevelsGiven += given;
        Earn(act.Actor, given * PointsForALevel);
    }

    /// In the field a member can only get up herself, which is no feat.
    void Raise(Member helper, Member fallen)
    {
        var isRescue = IsStriking(helper.Side.Enemy);
        var act = Perform(isRescue ? ActKind.Raise : ActKind.GetUp, helper, RaiseSp);
        fallen.Hp = Math.Max(fallen.MaxHp / 2, 1);
        act.Note(fallen, ActionFlag.Recovery, fallen.Hp, beforeHp: 0);
        if (!isRescue) return;
        helper.Healed += fallen.Hp;
        Earn(helper, PointsForAFall);
    }

    /// <summary>
    /// Only a partner who ComesForward can be fetched to the front. That the member herself stands
    /// is for the caller to check.
    /// </summary>
    static bool MaySwap(Member member, Member partner) =>
        partner.IsFront != member.IsFront && partner.Stands && (partner.IsFront || partner.Entrant.ComesForward);

    void Swap(Member member, Member partner)
    {
        Begin(ActKind.Swap, member, SwapCost).Partner = partner;
        (member.Rank, partner.Rank) = (partner.Rank, member.Rank);
        (member.Side.Members[member.Rank - 1], member.Side.Members[partner.Rank - 1]) = (member, partner);
        // SkillOf goes by row, so both need new cards, and only once the ranks are exchanged.
        Deal(member);
        Deal(partner);
    }
}
