using Duzoru.Data.User;

namespace Server.GuildBattle;

/// The player's own part of the books.
sealed class Diary
{
    /// Two weeks: a clock that is far ahead fills one at once, and the battles before it must still be there when it is put right.
    public const int BattlesKept = 28;

    /// Of the last battles of the player's guild, the oldest first.
    public List<Report> Reports { get; set; } = [];

    /// One for each battle of two months that the player was on the roster of.
    public List<Entry> Entries { get; set; } = [];

    /// The ring that the player wore in the last.
    public int Ring { get; set; }

    /// <param name="HasEntered">The player has also sung, so that it counts and was paid.</param>
    public sealed record Entry(DateTime Start, int GuildId, int Points, bool HasEntered)
    {
        /// The player's wins and so on before it.
        public Score? Before { get; init; }
    }

    public sealed record Score(int Wins, int Losses, int Draws, int WinsInARow, int MostInARow)
    {
        public static Score Of(UserDataRecord user) => new(user.gvgWin, user.gvgLose, user.gvgDraw, user.gvgWinning, user.gvgMaxWinning);

        public void GiveTo(UserDataRecord user) =>
            (user.gvgWin, user.gvgLose, user.gvgDraw, user.gvgWinning, user.gvgMaxWinning) = (Wins, Losses, Draws, WinsInARow, MostInARow);
    }

    public static Diary Of(Call call) => call.Player.Get<Diary>();

    /// Battles that are over although their time is still to come, the latest first. They are fought again, but pay nothing twice.
    public void TakeBack(Call call, Guild guild)
    {
        var books = Books.Of(call);
        var early = books.Fixtures.Where(fixture => fixture.HomeId == guild.Id && fixture.Home != null && fixture.End > call.Now.DateTime);
        foreach (var fixture in early.OrderByDescending(fixture => fixture.Start).ToList())
        {
            var entry = Entries.Find(entry => entry.Start == fixture.Start);
            books.Fixtures[books.Fixtures.IndexOf(fixture)] = new(fixture.Day, fixture.SlotIndex, fixture.HomeId, fixture.AwayId)
            {
                WasPaid = fixture.WasPaid == true || entry?.HasEntered == true,
            };
            if (fixture.LedgerBefore is { } before)
            {
                books.Ledgers[guild.Id] = before;
                new Guilds(call).Save(new Guilds(call).Find(guild.Id)! with { Rank = fixture.RankBefore });
            }
            entry?.Before?.GiveTo(call.User);
            Entries.RemoveAll(entry => entry.Start == fixture.Start);
            Reports.RemoveAll(report => report.Fixture.Id == fixture.Id);
            call.Player.Get<PastMeetings>().All.RemoveAll(meeting => meeting.Id == fixture.Id);
        }
    }

    /// The player's among the guild's members by the week's points, and by power while those are equal.
    public int PlaceIn(Guild guild, Call call)
    {
        var points = Reports.Where(report => report.Home.GuildId == guild.Id && report.Fixture.Day >= call.Calendar.Monday)
            .SelectMany(report => report.Home.Shares).ToLookup(share => share.UserId, share => (long)share.Points);
        var ranked = guild.Members.Select(member => member.UserId)
            .OrderByDescending(id => points[id].Sum()).ThenByDescending(id => call.Coach(id).Power).ThenBy(id => id);
        return ranked.ToList().IndexOf(call.UserId) + 1;
    }
}
