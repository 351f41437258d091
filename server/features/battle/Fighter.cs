using Duzoru.Data.Job;
using Duzoru.Data.Mst;
using Server.Members;

namespace Server.Battles;

/// What everybody on a stage has: HP, strength, and levels of attack and defence that songs raise and lower for a while.
abstract class Fighter
{
    public const int MostLevels = 3;
    const double OneLevel = 0.15;

    public int Id { get; set; }
    public string Name { get; set; } = "";

    /// The place within the side, from 1.
    public int Rank { get; set; }

    public int Hp { get; set; }
    public int MaxHp { get; set; }
    public int Attack { get; set; }
    public int Defence { get; set; }
    public int AttackLevel { get; set; }
    public int DefenceLevel { get; set; }

    /// The second of the battle at which both levels are 0 again.
    public int LevelsLapse { get; set; }

    /// Seconds until the server plays the fighter next.
    public int Wait { get; set; }

    public bool Stands => Hp > 0;
    public double Health => (double)Hp / MaxHp;

    /// As the deck screens show it.
    public static int HpOf(Call call, Coach coach, JobBonusRecord rings) =>
        call.Master.Row<UserLevelupMstRecord>(coach.Level).maxHp + rings.hpBonus
        + (coach.Fellow == null ? new Love(call.As(coach.Id)).HpBonus : 0);

    /// Songs add up, and the longest counts for all. One that only weakens what is there doesn't make it last.
    public void Shift(bool isAttack, int levels, int lapse)
    {
        var level = isAttack
            ? AttackLevel = Limited(AttackLevel + levels)
            : DefenceLevel = Limited(DefenceLevel + levels);
        if (level * levels > 0) LevelsLapse = Math.Max(LevelsLapse, lapse);
    }

    public void LoseLevels() => AttackLevel = DefenceLevel = LevelsLapse = 0;

    public static int Limited(int level) => Math.Clamp(level, -MostLevels, MostLevels);
    public static double AtLevel(int strength, int level) => strength * (1 + OneLevel * Limited(level));
}
