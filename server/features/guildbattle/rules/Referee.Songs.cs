/*
 * Carries out a card or a plain attack, for the player and the fellows alike. Sing pays through
 * Perform, then has Sound play the card's song and, if the dice allow, its automatic one. Sound
 * gets its targets from Receivers and its strength from Worth, and passes them to Hurt, Heal or
 * Support. Callers ask HasReceivers and Cost beforehand, as Sing refuses nothing. The dice are
 * drawn in a fixed order, so one draw more or less changes what follows.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Model.QuestBattle;
using Server.Battles;
using Server.Config;

namespace Server.GuildBattle;

// Cards and plain attacks, whoever chose them.
sealed partial class Referee
{
    public const int AttackSp = 1;
    const int AutoPlace = 2, Finale = Meeting.Seconds - 180;

    /// One song of an act: the card's skill, the automatic one that joins it, or a plain attack.
    readonly record struct Song(RoleType Role, bool IsForAll, int Sp, int Level = 1)
    {
        public static Song Of(SkillMstRecord skill, int sp, int level) =>
            new((RoleType)skill.roleType, skill.rangeType == (int)RangeType.Multi, sp, level);

        /// What the singer's level in it makes of a song.
        public double Growth => 1 + 0.03 * (Level - 1);
    }

    /// Which of a card's skill levels counts in the member's row.
    public static int SkillPlace(Member member) => member.IsFront ? 0 : 1;

    /// <summary>
    /// The skill can't be null for a dealt card: Deal drops cards without one for the member's row,
    /// and Swap deals again.
    /// </summary>
    RoleType RoleOf(Member member, BattleCard? card) => card == null ? RoleType.Attack : (RoleType)SkillOf(member, card)!.roleType;
    static Side Addressed(Member singer, RoleType role) => role is RoleType.Recovery or RoleType.Buff ? singer.Side : singer.Side.Enemy;
    bool HasReceivers(Member singer, BattleCard? card) => !Addressed(singer, RoleOf(singer, card)).IsDown;

    int Cost(Member member, BattleCard? card)
    {
        const int leastSp = 2;
        if (card == null) return AttackSp;
        var sp = SkillOf(member, card)!.sp;
        var attribute = master.Row<CardMstRecord>(card.CardMstId).atr;
        // An art with attribute 0 covers all cards. With a value of 300, 15 SP become 700 * 15 /
        // 1000 = 10.5, rounded up to 11; the price never falls below 2 this way.
        return Lasting(member.Side, DurationEffectType.DecreaseSp) is { } art
            && (art.durationEffectAttribute == 0 || art.durationEffectAttribute == attribute)
                ? Math.Max(leastSp, (int)MathF.Ceiling((1000 - art.durationEffectValue) * sp / 1000f))
                : sp;
    }

    /// <param name="card">Null for a plain attack.</param>
    void Sing(Member singer, BattleCard? card)
    {
        const int autoWorth = 5, percentForAStep = 10;
        var act = Perform(card == null ? ActKind.Attack : ActKind.Skill, singer, Cost(singer, card));
        if (card == null)
        {
            Sound(act, new(RoleType.Attack, IsForAll: false, AttackSp));
            return;
        }
        var skill = SkillOf(singer, card)!;
        (act.CardMstId, act.Skill) = (card.CardMstId, skill);
        singer.Cards.Play(card);
        // The song has the skill's full SP, not the price paid, so an art that saves SP does not
        // weaken it.
        Sound(act, Song.Of(skill, skill.sp, card.SkillLevels[SkillPlace(singer)]));
        var auto = master.Find<SkillMstRecord>(master.Row<CardMstRecord>(card.CardMstId).auto);
        // A percentage type of 3 gives 30 percent. The extra song costs nothing and chooses its
        // receivers afresh, perhaps none if the first felled them all.
        if (auto != null && dice.Hits(percentForAStep * auto.autoSkillPercentageType))
            Sound(act, Song.Of(auto, autoWorth, card.SkillLevels[AutoPlace]));
    }

    void Sound(Act act, Song song)
    {
        var (singer, talent) = (act.Actor, GameRules.Talent(act.Actor.Entrant.Role));
        foreach (var receiver in Receivers(singer, song))
        {
            if (song.Role == RoleType.Attack) Hurt(act, receiver, Damage(singer, receiver, Worth(singer, song, talent.Attack)));
            else if (song.Role == RoleType.Recovery) Heal(act, receiver, Math.Max((int)(Worth(singer, song, talent.Recovery) / 2), 1));
            else Support(act, receiver, song, talent.Buff);
        }
    }

    /// A support's grade, which is known by its price, decides how much it does. How long it lasts grows with the singer's level and role.
    void Support(Act act, Member receiver, Song song, int talent)
    {
        // At 18 SP a debuff takes 3 levels, at 14 it takes 2; an automatic song, worth 5, moves 1.
        var levels = song.Sp switch { >= 18 => 3, >= 14 => 2, _ => 1 } * (song.Role == RoleType.Debuff ? -1 : 1);
        // With 18 SP, singer's level 11 and a talent of 120: 38 * 1.3 * 1.2 = 59.28, so 59
        // seconds.
        var seconds = (int)((20 + song.Sp) * song.Growth * talent / 100);
        Shift(act, receiver, ActionFlag.AttackBuff, levels, seconds);
        Shift(act, receiver, ActionFlag.DefenceBuff, levels, seconds);
    }

    List<Member> Receivers(Member singer, Song song)
    {
        var standing = Addressed(singer, song.Role).Standing;
        // An empty row must return here, as the choices below need someone to choose from.
        if (song.IsForAll || standing.Count == 0) return standing;
        // Half of all single attacks seek the lowest HP; the others, like debuffs, hit anyone
        // standing.
        return song.Role switch
        {
            RoleType.Recovery => [standing.MinBy(member => member.Health)!],
            RoleType.Buff => [standing.MinBy(member => member.DefenceLevel)!],
            RoleType.Attack when dice.Hits(50) => [standing.MinBy(member => member.Hp)!],
            _ => [dice.Pick(standing)],
        };
    }

    /// In HP, for each receiver.
    double Worth(Member singer, Song song, int talent)
    {
        // An attack of 10000 has a root of 100, so 10 SP at talent 100 and level 1 are worth 500,
        // or 333 for each when the song is for all.
        const double ofAnSp = 0.5, shareOfEach = 2.0 / 3;
        return ofAnSp * Math.Sqrt(AttackOf(singer)) * talent / 100 * song.Growth * song.Sp * (song.IsForAll ? shareOfEach : 1);
    }

    int Damage(Member singer, Member target, double worth)
    {
        var attack = AttackOf(singer);
        var defence = Fighter.AtLevel(target.Defence, target.DefenceLevel);
        // Equal attack and defence leave the worth as it is, give or take a tenth; three times the
        // defence makes it half as much again. The inner Max prevents division by zero, the one
        // below ensures at least 1 damage.
        var damage = worth * 2 * attack / Math.Max(attack + defence, 1) * (0.9 + 0.2 * dice.Next());
        return Math.Max((int)(Second >= Finale ? damage * 1.5 : damage), 1);
    }

    double AttackOf(Member member)
    {
        const int frontRowOnly = 5;
        var art = Lasting(member.Side, DurationEffectType.EffectIncrease);
        // A value of 200 makes attack 1.2 times as strong. The back row gets nothing from an art
        // whose rangeType is 5.
        var perMille = art != null && (member.IsFront || art.rangeType != frontRowOnly) ? art.durationEffectValue : 0;
        return Fighter.AtLevel(member.Attack, member.AttackLevel) * (1 + perMille / 1000.0);
    }
}
