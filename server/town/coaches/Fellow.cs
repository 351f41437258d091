using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Server.Cards;

namespace Server;

/// A coach who is played by the server. Nothing runs for her: what she does follows from the seed and the time, when somebody looks.
sealed class Fellow(FellowMstRecord row, Master master)
{
    const int TutorialOver = 10, DaysLookedBack = 7;

    /// She comes or stays away for so long at a time.
    static readonly TimeSpan Visit = TimeSpan.FromMinutes(30);

    public FellowMstRecord Row => row;
    public int Id => row.FellowMstId;
    public Temper Temper => row.Temper;

    /// Shared by all who ask: not to be changed.
    public Lineup Deck => field ??= new(master, Grown(row.Deck, firstId: 1), Grown(row.SubDeck ?? [], firstId: row.Deck.Length + 1));

    public int Power => field > 0 ? field : field = Deck.Power;

    internal UserDataRecord Record => field ??= Describe();

    /// As in `fellow.ByTemper(eager: 20, steady: 60, silent: 600)`.
    public T ByTemper<T>(T eager, T steady, T silent) => Temper switch { Temper.Eager => eager, Temper.Steady => steady, _ => silent };

    public bool IsOnline(Call call) => IsOnlineAt(call, call.Now.DateTime);

    /// In her hours, most of the time; an eager one always.
    public bool IsOnlineAt(Call call, DateTime time) => row.AwayDays == 0 && row.Hours.Contains(time.Hour)
        && call.Luck("online", Id, time.Ticks / Visit.Ticks) < ByTemper(eager: 1, steady: 0.75, silent: 0.5);

    /// Now, if she is here. Null for one who has left the game.
    public DateTime? NextOnline(Call call) =>
        IsOnline(call) ? call.Now.DateTime : Visits(call, direction: 1).Cast<DateTime?>().FirstOrDefault();

    public DateTime LastAccess(Call call)
    {
        if (IsOnline(call)) return call.Now.DateTime;
        var minutes = TimeSpan.FromMinutes(Id % 10);
        var longAgo = call.Calendar.Today.AddDays(row.AwayDays > 0 ? -row.AwayDays - 1 : -DaysLookedBack).AddHours(row.Hours[^1]);
        return Visits(call, direction: -1).FirstOrDefault(longAgo) + Visit - minutes;
    }

    /// What she has put into a contest that began then: it only grows, in her hours, by about 1 a day for the keenest of the town and
    /// by a tenth of that for most. One in five doesn't take part. Multiply it by what a day is worth.
    public double Effort(Call call, string contest, DateTime began, DateTime until)
    {
        const double TakingPart = 0.8, TopLevel = 120;
        if (until <= began || row.AwayDays > 0 || call.Luck(contest, Id, began.Ticks) >= TakingPart) return 0;
        var zeal = Math.Pow(call.Luck(contest, -Id, began.Ticks), 2) * 0.9 + 0.1;
        return (DaysPlayed(until) - DaysPlayed(began)) * zeal * row.Level / TopLevel * ByTemper(eager: 1.15, steady: 0.9, silent: 0.7);
    }

    double DaysPlayed(DateTime until) =>
        DateOnly.FromDateTime(until).DayNumber + row.Hours.Average(hour => Math.Clamp(until.TimeOfDay.TotalHours - hour, 0, 1));

    /// The beginnings of her visits before or after the present one.
    IEnumerable<DateTime> Visits(Call call, int direction)
    {
        var present = new DateTime(call.Now.Ticks / Visit.Ticks * Visit.Ticks);
        return Enumerable.Range(1, row.AwayDays > 0 ? 0 : (int)(TimeSpan.FromDays(DaysLookedBack) / Visit))
            .Select(i => present + direction * i * Visit).Where(time => IsOnlineAt(call, time));
    }

    OwnedCard[] Grown(int[] kinds, int firstId) => [.. kinds.Select((kind, i) =>
    {
        var card = OwnedCard.Grown(master, kind, row.LimitBreaks, row.Growth);
        card.Id = firstId + i;
        return card;
    })];

    UserDataRecord Describe()
    {
        var user = new UserDataRecord
        {
            playerId = Id,
            comment = row.Comment,
            gameStatus = TutorialOver,
            currentCharacterMstId = 1,
            currentJobMstId = row.JobMstId,
            currentJobRoleType = row.JobRoleType,
            currentCostumeMstId = row.CostumeMstId,
            favoriteQiraMember1 = row.Favorites[0],
            favoriteQiraMember2 = row.Favorites.ElementAtOrDefault(1),
            favoriteQiraMember3 = row.Favorites.ElementAtOrDefault(2),
            isFrontRowChange = row.RearGuard == 0,
        };
        Levels.Reach(user, master.Row<UserLevelupMstRecord>(row.Level));
        return user;
    }
}
