/*
 * Gives a prepared account's guild a history of battles, by playing out past fixtures and bending
 * each result to a fixed pattern. Fight arranges the fixtures, replays those that are over from
 * the oldest to the latest, sets the ledger's meter, and opens the doors of a battle that is on.
 * Replay records through Booking.Write, so nothing is paid.
 */
using Duzoru.Data.Guild;

namespace Server.GuildBattle;

/// The battles that the guilds of `veteran` and `leader` have behind them, and the one that may be on.
static class PastShare
{
    const int LeastDays = 3, PassersBy = 99;

    /// From the latest battle backwards, and then again.
    static readonly Outcome[] Outcomes = [Outcome.Win, Outcome.Loss, Outcome.Win, Outcome.Draw, Outcome.Loss];

    [Prepares(Stage.Play)]
    static void Fight(Call call, Account account)
    {
        if (new Guilds(call).Own is not { } guild) return;
        var today = call.Calendar.Last(Calendar.MainMatchingEnd).Date;
        // On a Monday 0 + 1 is raised to 3, and the days run -2, -1, 0, the oldest first.
        var days = Math.Max((today - call.Calendar.Monday).Days + 1, LeastDays);
        var fixtures = Enumerable.Range(1 - days, days).SelectMany(day => new Matching(call).Of(guild, today.AddDays(day))).ToList();
        // The first Reverse gives the latest battle age 0, the second restores the order of time,
        // which streaks and ledger depend on. Age 0 is a win, age 1 a loss, age 5 a win again; at
        // ages 2 and 6 the player stays away.
        foreach (var (age, fixture) in fixtures.Where(fixture => fixture.End <= account.Now).Reverse().Index().Reverse())
        {
            var isFarewell = account.IsVeteran && age == 1;
            var fought = isFarewell ? AgainstPassersBy(call, fixture) : fixture;
            Replay(call.At(fixture.End), fought, Outcomes[age % Outcomes.Length], enters: age % 4 != 2);
            if (isFarewell) new Guilds(call).Save(new Guilds(call).Find(PassersBy)! with { Members = [] });
            // the accounts are known by their ranks
            new Guilds(call).Save(guild);
        }
        // After the replays, which move the meter themselves. A leader's stands at 6 - 2 = 4, so
        // below the top rank one win lifts the guild.
        Books.Of(call)
            .Ledgers[guild.Id] = Books.LedgerOf(call, guild.Id) with { Meter = account.IsLeader ? Ledger.Rises - Ledger.ForAWin : 1 };

        if (fixtures.Find(fixture => fixture.Doors <= account.Now && account.Now < fixture.End) is { } running)
            Doors.Open(call, Doors.Meet(call, running)!);
        Round.Resume(call, account.Now);
    }

    /// A guild of fellows who have none otherwise, which dissolves after this one battle.
    static Fixture AgainstPassersBy(Call call, Fixture fixture)
    {
        // Needs at least one fellow without a guild, since the first gives the favourite.
        var fellows = call.Fellows.Where(coach => coach.Guild == null).OrderByDescending(coach => coach.Power)
            .Take(Guild.MostMembers).ToList();
        new Guilds(call).Save(new()
        {
            Id = PassersBy,
            Name = "旅まわり一座",
            Founded = fixture.Day.AddDays(-1),
            FavoriteMember = fellows[0].User.favoriteQiraMember1,
            Slots = new Guilds(call).Own!.Slots,
            Members = [.. fellows.Select(coach => new Membership(coach.Id, GuildRoleMstEnum.None, fixture.Day))],
        });
        var fixtures = Books.Of(call).Fixtures;
        // The changed fixture must be in the books before the replay, because Booking looks it up
        // by value and would skip the guild's part if it weren't found.
        return fixtures[fixtures.IndexOf(fixture)] = fixture with { AwayId = PassersBy };
    }

    static void Replay(Call call, Fixture fixture, Outcome outcome, bool enters)
    {
        var meeting = Doors.Meet(call, fixture)!;
        if (enters) meeting.Inputs.AddRange([new(0, Move.Enter), new(0, Move.Auto, 1)]);
        (meeting.IsAnnounced, meeting.IsSettled) = (enters, true);
        var report = Report.Of(meeting, new Referee(meeting, call.Master).PlayUntil(Meeting.Seconds));
        new Booking(call, meeting, report.Outcome == outcome ? report : report with { Away = Bent(report, outcome) }).Write();
    }

    /// No luck brings a draw to order, so the opponent's figures are stretched to fit.
    static Tally Bent(Report report, Outcome outcome)
    {
        // With 1000 points at home and a loss wanted, the target is 1120. Shares of 500 and 400
        // become 622 and 497, rounded down, and the missing 1 goes into MovedPoints. If nobody
        // scored, the divisor is 1 and MovedPoints takes the whole target.
        var away = report.Away;
        var points = (int)(report.Home.Points * outcome.Pick(win: 0.87, draw: 1, loss: 1.12));
        var earned = Math.Max(away.Shares.Sum(share => share.Points), 1);
        Share[] shares = [.. away.Shares.Select(share => share with { Points = (int)((long)share.Points * points / earned) })];
        return away with { Shares = shares, MovedPoints = points - shares.Sum(share => share.Points) };
    }
}
