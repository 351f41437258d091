namespace Server.GuildBattle;

/// What is written down about the battles of players' guilds. Those among fellows are worked out when somebody looks.
sealed class Books
{
    /// Days with battles. Counted, not reckoned back from today: a year on a wrong clock would cost all of them.
    public const int DaysKept = 62;

    /// The oldest first.
    public List<Fixture> Fixtures { get; set; } = [];
    public Dictionary<int, Ledger> Ledgers { get; set; } = [];

    public static Books Of(Call call) => call.World.Shared<Books>();

    /// A guild of the town has a past that fits its rank.
    public static Ledger LedgerOf(Call call, int guildId)
    {
        if (Of(call).Ledgers.TryGetValue(guildId, out var kept)) return kept;
        if (Town.Of(call.Master).Guilds.GetValueOrDefault(guildId) is not { Rank: var rank }) return new();
        return new(Wins: 8 + rank * rank * 9 + guildId, Losses: 30 + rank * 12 - guildId % 7, Draws: guildId % 3);
    }
}

/// <param name="Meter">How far it is on its way to the next rank, or to the one below.</param>
sealed record Ledger(int Wins = 0, int Losses = 0, int Draws = 0, int Meter = 0)
{
    public const int Rises = 6, Falls = -4, ForAWin = 2, TopRank = 5;
    const int ExpForALevel = 100;

    int AllExp => 30 * Wins + 10 * (Losses + Draws);
    public int Level => 1 + AllExp / ExpForALevel;
    public int Exp => AllExp % ExpForALevel;

    /// With the guild's rank afterwards. At the ends the meter stops short.
    public (Ledger Ledger, int Rank) After(Outcome outcome, int rank)
    {
        var meter = Meter + outcome.Pick(win: ForAWin, draw: 1, loss: -1);
        var reached = Math.Clamp(rank + (meter >= Rises ? 1 : meter <= Falls ? -1 : 0), 0, TopRank);
        var counted = outcome.Pick(this with { Wins = Wins + 1 }, this with { Draws = Draws + 1 }, this with { Losses = Losses + 1 });
        return (counted with { Meter = reached != rank ? 0 : Math.Clamp(meter, Falls + 1, Rises - 1) }, reached);
    }
}

/// The meetings behind the diary's reports. A log is worked out again when the player opens it, which is far less to keep than its lines.
sealed class PastMeetings
{
    public List<Meeting> All { get; set; } = [];
}
