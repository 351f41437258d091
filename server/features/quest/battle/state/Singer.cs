using Server.Battles;

namespace Server.QuestBattle;

/// A guest is a fellow who is there in person; a helper has only lent her deck.
enum Presence { Player, Guest, Helper }

/// A coach on the stage.
sealed class Singer : Fighter
{
    public const int FirstSp = 10, MostSp = 20;

    public Presence Presence { get; set; }
    public Temper Temper { get; set; }
    public int Role { get; set; }
    public int Costume { get; set; }
    public int Favorite { get; set; }

    public int Sp { get; set; } = FirstSp;
    public List<BattleCard> Cards { get; set; } = [];

    /// The ranks of those whom the singer helps and attacks.
    public int OwnTarget { get; set; }
    public int EnemyTarget { get; set; }

    public bool IsAuto { get; set; }
    public DateTime LastAct { get; set; }

    /// Seconds on auto without a card in hand.
    public int EmptyHandedFor { get; set; }
}
