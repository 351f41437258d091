namespace Server.GuildBattle;

/// As rows of rewards number it.
enum Outcome { Win = 1, Loss = 2, Draw = 3 }

static class Outcomes
{
    public static Outcome Of(long own, long other) => own > other ? Outcome.Win : own < other ? Outcome.Loss : Outcome.Draw;

    public static T Pick<T>(this Outcome outcome, T win, T draw, T loss) =>
        outcome == Outcome.Win ? win : outcome == Outcome.Draw ? draw : loss;
}

/// Two guilds that meet in a slot of a day, and afterwards what each made of it. A player's guild is at home.
sealed record Fixture(DateTime Day, int SlotIndex, int HomeId, int AwayId)
{
    static readonly DateTime FirstDay = new(2000, 1, 1);

    public Showing? Home { get; init; }
    public Showing? Away { get; init; }

    /// What the guild had before, should the battle have to be taken back.
    public Ledger? LedgerBefore { get; init; }
    public int RankBefore { get; init; }

    /// Whether the player had come to it when it was paid, if that was on a clock that was ahead, and it is still to be fought.
    public bool? WasPaid { get; init; }

    public int Id => ((Day - FirstDay).Days * BattleSlot.All.Count + SlotIndex) * 1000 + HomeId % 1000;
    public BattleSlot Slot => BattleSlot.All[SlotIndex];
    public DateTime Start => Day + Slot.Start;
    public DateTime Doors => Start.AddSeconds(Meeting.DoorsOpen);
    public DateTime End => Day + Slot.End;

    /// The one that it counts for.
    public GuildEventKind? Event => GuildEvent.At(Start) is { Phase: GuildEventPhase.In } week ? week.Kind : null;

    public bool Has(int guildId) => HomeId == guildId || AwayId == guildId;

    /// 1 for a guild's first battle of the day, 2 for its second.
    public int TermOf(Guild guild) => BattleSlot.In(guild.SlotsOn(Day)).Any(slot => slot.Index < SlotIndex) ? 2 : 1;
}

/// What a guild brought to a battle and took from it.
sealed record Showing(int GuildId, int Points, int BonusPercent, int Size, int Entered)
{
    /// The member whom it sang for. 0 where that isn't written down.
    public int Favorite { get; init; }

    /// What an event counts.
    public long YellPoints => (long)Points * (100 + BonusPercent) / 100;
}

/// A finished battle from one guild's side.
sealed record Result(Fixture Fixture, Showing Own, Showing Other)
{
    public Outcome Outcome => Outcomes.Of(Own.Points, Other.Points);
    public int WinPoints => Outcome.Pick(win: 3, draw: 2, loss: 1);
}
