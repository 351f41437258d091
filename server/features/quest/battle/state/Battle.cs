using Duzoru.Config.QuestBattle;
using Server.Battles;

namespace Server.QuestBattle;

/// All that there is to know about one quest battle. `Referee` has the rules.
sealed class Battle
{
    public const int WaveCount = 3, Places = 5;

    public int Id { get; set; }
    public Outset Outset { get; set; } = null!;
    public BattleDice Dice { get; set; } = new();
    public int ChatRoomId { get; set; }

    public QuestBattleStatus Status { get; set; }
    public QuestBattleResultType Result { get; set; }
    public bool IsSettled { get; set; }

    /// From 1. A guest may come later than the first.
    public int Wave { get; set; }

    /// Seconds of fighting. Whatever lasts so many seconds counts these, and so stands still between waves and during a burst.
    public int Fought { get; set; }
    public int LastHistoryId { get; set; }

    /// Changes with every second, also between waves: one that changed nothing would pass although nothing can be saved.
    public int Ticks { get; set; }

    /// For how long it has stood still, between waves or because nothing could be saved. That is taken off its clock, and so costs no time.
    public TimeSpan StoodStill { get; set; }

    /// Those on the stage, by rank.
    public List<Singer> Party { get; set; } = [];

    /// The fellows who will join in person, each when her `Wait` has been fought.
    public List<Singer> Expected { get; set; } = [];

    /// The second at which a silent guest gives up; 0 for never.
    public int Leaving { get; set; }

    public List<List<Shadow>> Waves { get; set; } = [];

    public int Combo { get; set; }
    public int ComboBreaks { get; set; }
    public int LastHitter { get; set; }

    public int Gauge { get; set; }

    /// Seconds for which it has been full.
    public int GaugeFullFor { get; set; }
    public Burst? Burst { get; set; }
    public int BurstsSung { get; set; }
    public List<TeamBurstEffectType> Effects { get; set; } = [];
    public int EffectsEnd { get; set; }

    public int ContinuesLeft { get; set; }
    public int AllDownFor { get; set; }
    public bool HasFellowPaid { get; set; }

    /// Seconds since the player last sang, not counting those that she lay on the floor.
    public int Unled { get; set; }

    public int SpSpent { get; set; }
    public int BurstsJoined { get; set; }

    public DateTime ClockAt(DateTimeOffset now) => now.DateTime - StoodStill;

    public Singer Player => Party.Find(singer => singer.Presence == Presence.Player)!;
    public List<Shadow> Shadows => Waves[Wave - 1];
    public int WaveId => Outset.StageId * 10 + Wave;
    public bool HasEnded => Status == QuestBattleStatus.StageFinished;
    public string RoomId => FormattableString.Invariant($"quest_{Player.Id}_{Id}");

    /// The shadows that have fallen since the player came.
    public IEnumerable<Shadow> Beaten =>
        Waves.Take(Wave).Skip(Outset.FirstWave - 1).SelectMany(wave => wave).Where(shadow => !shadow.Stands);
}
