using Server.Battles;

namespace Server.GuildBattle;

/// A coach in the course of a battle. All times are seconds from its start.
sealed class Member : Fighter
{
    public const int MostSp = 200, FrontPlaces = 5, Never = int.MaxValue, LongAgo = -1000;

    public Member(Entrant entrant, Side side, int hp)
    {
        Entrant = entrant;
        Side = side;
        Id = entrant.Id;
        Name = entrant.Name;
        Hp = hp;
        MaxHp = hp;
        Kit = entrant.Kit;
    }

    public Entrant Entrant { get; }
    public Side Side { get; }

    public Kit Kit
    {
        get;
        set => (field, Attack, Defence) = (value, value.Attack, value.Defence);
    }

    /// Those of the member's kit that have a skill for her row, in the order in which she draws them.
    public List<BattleCard> Cards { get; set; } = [];
    public int Sp { get; set; } = MostSp;

    public int Arrives { get; set; } = Never;
    public bool IsPresent { get; set; }
    public bool WantsAuto { get; set; }
    public int? RestsUntil { get; set; }
    public int Fell { get; set; }

    /// By hand. What the server has played for a player who was away or on auto doesn't hold her up: her buttons show no rest after it.
    public int LastAct { get; set; } = LongAgo;
    public int UsedArt { get; set; }

    public bool HasEntered { get; set; }

    /// While the member was present, by hand or on auto.
    public bool HasActed { get; set; }
    public int Points { get; set; }
    public int Combos { get; set; }
    public int Healed { get; set; }
    public int LevelsGiven { get; set; }

    public bool IsFellow => Entrant.Temper != null;
    public bool IsFront => Rank <= FrontPlaces;
    public bool IsAuto => IsPresent && WantsAuto;
    public bool PlaysByHand => !IsFellow && IsPresent && !WantsAuto;

    public void GainSp(int sp) => Sp = Math.Min(Sp + sp, MostSp);
}
