namespace Server.GuildBattle;

enum GuildEventKind { Festival = 1, Kestra = 2, Box = 3 }

enum GuildEventPhase { None, Before, In, After }

/// The event of a moment's week. Three take turns; each is announced on Wednesday and fought from Thursday to Saturday night.
readonly record struct GuildEvent(DateTime Now)
{
    const int Kinds = 3, Days = 3;
    static readonly DateTime AFestivalsMonday = new(2030, 1, 14);
    static readonly TimeSpan TallyTime = BattleSlot.All[^1].End, LastEvening = TimeSpan.FromHours(18);

    public DateTime Monday => new Calendar(Now).Monday;
    public GuildEventKind Kind => GuildEventKind.Festival + ((Monday - AFestivalsMonday).Days / 7 % Kinds + Kinds) % Kinds;
    public int Id => IdOf(Kind);

    public DateTime Announced => Monday.AddDays(2);
    public DateTime Opens => Monday.AddDays(3);
    public DateTime Closes => Opens.AddDays(Days - 1) + TallyTime;
    public DateTime Pays => Monday.AddDays(6.5);
    public DateTime Ends => Monday.AddDays(7).AddMinutes(-1);

    public GuildEventPhase Phase =>
        Now < Announced ? GuildEventPhase.None
        : Now < Opens ? GuildEventPhase.Before
        : Now < Closes ? GuildEventPhase.In
        : GuildEventPhase.After;

    /// Those that have been made, the latest first.
    public DateTime[] Tallies
    {
        get
        {
            var (last, now) = (Closes, Now);
            return [.. Enumerable.Range(0, Days).Select(day => last.AddDays(-day)).Where(tally => tally <= now)];
        }
    }

    /// On the last evening, so that the ceremony has something to tell.
    public bool HidesRanks => Now.Date == Closes.Date && Now.TimeOfDay >= LastEvening;

    /// In the other events a guild always reads its own.
    public bool HidesOwnRank => HidesRanks && Kind == GuildEventKind.Festival;

    public static GuildEvent At(DateTime time) => new(time);

    /// Its row of gvg_warmoot.csv; the first is that of battles outside any event.
    public static int IdOf(GuildEventKind? kind) => 1 + (int)(kind ?? 0);

    public bool Runs(GuildEventKind kind) => Kind == kind && Phase == GuildEventPhase.In;
}
