using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Model.QuestBattle;
using Server.Battles;
using Server.Config;

namespace Server.QuestBattle;

// What a coach's act does, whoever chose it.
sealed partial class Referee
{
    const int AutoPlace = 2, QuestPlace = 3, SecondsOfHerSong = 5;
    const double ShareOfEach = 2.0 / 3;

    /// One song of an act: the card's skill, the automatic one that follows it, or a plain attack.
    readonly record struct Song(RoleType Role, bool IsForAll, int Sp, int Level = 1, int Attribute = 0)
    {
        /// What the singer's level in it makes of a song.
        public double Growth => 1 + 0.03 * (Level - 1);

        /// In SP, for each receiver.
        public double Worth => Sp * (IsForAll ? ShareOfEach : 1) * Growth;
    }

    SkillMstRecord Skill(BattleCard card) => master.Row<SkillMstRecord>(Kind(card).quest);
    int Cost(BattleCard? card) => card == null ? GameRules.Quest.attackUseSp : Skill(card).sp;

    /// <param name="card">Null for a plain attack.</param>
    Act Sing(Singer singer, BattleCard? card)
    {
        var cost = Cost(card);
        var act = new Act(++battle.LastHistoryId, singer, card?.CardMstId ?? 0, card == null ? 0 : Kind(card).quest, cost);
        singer.Sp -= cost;
        if (singer == Player) (battle.SpSpent, battle.Unled) = (battle.SpSpent + cost, 0);
        if (card != null) singer.Cards.Play(card);
        foreach (var song in card == null ? [new(RoleType.Attack, IsForAll: false, Sp: 1)] : SongsOf(card)) Perform(act, singer, song);
        FillGauge();
        Judge();
        return act;
    }

    IEnumerable<Song> SongsOf(BattleCard card)
    {
        const int autoWorth = 2, percentForAStep = 10;
        var (kind, skill) = (Kind(card), Skill(card));
        yield return Of(skill, skill.sp, QuestPlace);
        if (master.Find<SkillMstRecord>(kind.auto) is { } auto && Dice.Hits(percentForAStep * auto.autoSkillPercentageType))
            yield return Of(auto, autoWorth, AutoPlace);

        Song Of(SkillMstRecord row, int sp, int place) =>
            new((RoleType)row.roleType, row.rangeType == (int)RangeType.Multi, sp, card.SkillLevels[place], kind.atr);
    }

    void Perform(Act act, Singer singer, Song song)
    {
        const double healedForAnSp = 0.06;
        var talent = GameRules.Talent(singer.Role);
        foreach (var receiver in Receivers(singer, song).ToArray())
        {
            if (song.Role == RoleType.Attack) Strike(act, singer, (Shadow)receiver, song.Worth * talent.Attack / 100, song.Attribute);
            else if (song.Role == RoleType.Recovery) Heal(act, receiver, healedForAnSp * song.Worth * talent.Recovery / 100);
            else Support(act, receiver, song, talent.Buff);
        }
    }

    /// A support's grade, which is known by its price, decides how much it does. How long it lasts grows with the singer's level and role.
    void Support(Act act, Fighter receiver, Song song, int talent)
    {
        var levels = song.Sp switch { >= 6 => 3, 5 => 2, _ => 1 } * (song.Role == RoleType.Debuff ? -1 : 1);
        var seconds = (int)((10 + 2 * song.Sp) * song.Growth * talent / 100);
        Shift(act, receiver, ActionFlag.AttackBuff, levels, seconds);
        Shift(act, receiver, ActionFlag.DefenceBuff, levels, seconds);
    }

    IEnumerable<Fighter> Receivers(Singer singer, Song song) => song.Role switch
    {
        RoleType.Recovery => song.IsForAll ? battle.Party : [Patient(singer.OwnTarget)],
        RoleType.Buff => Aim(battle.Party, singer.OwnTarget, song.IsForAll),
        _ => Aim(battle.Shadows, singer.EnemyTarget, song.IsForAll),
    };

    /// The rank that was named if it stands, else the lowest that does.
    static IEnumerable<Fighter> Aim(IEnumerable<Fighter> side, int rank, bool all)
    {
        var standing = side.Where(fighter => fighter.Stands);
        return all ? standing : standing.OrderBy(fighter => fighter.Rank != rank).Take(1);
    }

    Singer Patient(int rank) => battle.Party.Find(singer => !singer.Stands)
        ?? battle.Party.Find(singer => singer.Rank == rank && singer.Hp < singer.MaxHp)
        ?? battle.Party.MinBy(singer => singer.Health)!;

    void Strike(Act act, Singer singer, Shadow shadow, double notes, int attribute)
    {
        // what the player learns to do must be what wins
        if (IsLesson && singer != Player) notes /= 3;
        var combo = 1 + BattleView.ComboRate(battle) / 100.0;
        Hurt(act, shadow, Note(singer, shadow) * notes * Affinity(attribute, shadow) * combo * (0.95 + 0.1 * Dice.Next()));
        battle.Combo = Math.Min(battle.Combo + 1, GameRules.Quest.totalComboCountMax);
        battle.ComboBreaks = battle.Fought + GameRules.Quest.maxComboSeconds;
        battle.LastHitter = singer.Id;
    }

    /// What a plain attack takes, and the measure of all others.
    double Note(Singer singer, Shadow shadow) => Math.Max(AttackOf(singer) - DefenceOf(shadow), AttackOf(singer) / 4) / 25;

    /// Fire (1) beats wind (3), wind beats water (2), water beats fire.
    double Affinity(int attribute, Shadow shadow)
    {
        var other = Row(shadow).attribute;
        if (attribute == 0 || other == 0 || attribute == other) return 1;
        var beatsOther = attribute == other % 3 + 1;
        return beatsOther ? 1.5 : 0.75;
    }

    double AttackOf(Fighter fighter) => Fighter.AtLevel(fighter.Attack, BattleView.Levels(battle, fighter).Attack);
    double DefenceOf(Fighter fighter) => Fighter.AtLevel(fighter.Defence, BattleView.Levels(battle, fighter).Defence);

    void Hurt(Act act, Fighter victim, double damage)
    {
        var value = Bearable(victim, damage, act.Actor);
        var record = act.Note(victim, ActionFlag.Damage, value);
        Wound(victim, value);
        record.killed = victim.Stands ? 0 : 1;
    }

    /// At least 1. But in a lesson no coach falls, a wave's last shadow waits until the player sings, and the third one's boss for the
    /// burst that it teaches: each blow takes a quarter of what they have left.
    int Bearable(Fighter victim, double damage, Fighter actor)
    {
        var isSpared = IsLesson && (victim is not Shadow shadow
            || (actor != Player && battle.Unled > SecondsOfHerSong && battle.Shadows.Count(other => other.Stands) == 1)
            || (Row(shadow).isBoss > 0 && battle is { Outset.Lesson: BurstLesson, BurstsSung: 0 }));
        return isSpared ? Math.Min((int)damage, Math.Min(victim.Hp / 4 + 1, victim.Hp - 1)) : Math.Max((int)damage, 1);
    }

    void Wound(Fighter victim, int damage)
    {
        victim.Hp = Math.Max(victim.Hp - damage, 0);
        if (!victim.Stands) victim.LoseLevels();
        else if (victim is Shadow shadow) ChangeForm(shadow);
    }

    static void Heal(Act act, Fighter patient, double share)
    {
        var value = Math.Max((int)(patient.MaxHp * share), 1);
        act.Note(patient, ActionFlag.Recovery, value);
        patient.Hp = Math.Min(patient.Hp + value, patient.MaxHp);
    }

    void Shift(Act act, Fighter receiver, ActionFlag flag, int levels, int seconds)
    {
        act.Note(receiver, flag, levels);
        receiver.Shift(flag == ActionFlag.AttackBuff, levels, battle.Fought + seconds);
    }
}
