namespace Server.GuildBattle;

/// The player's own part of the books.
sealed class Diary
{
    public const int BattlesKept = 14;

    /// Of her guild's last battles, the oldest first.
    public List<Report> Reports { get; set; } = [];

    /// One for each battle of two months that she was on the roster of.
    public List<Entry> Entries { get; set; } = [];

    /// The ring that she wore in the last.
    public int Ring { get; set; }

    public sealed record Entry(DateTime Start, int GuildId, int Points, bool HasEntered);

    public static Diary Of(Call call) => call.Player.Get<Diary>();

    /// Hers among the guild's members by the week's points, and by power while those are equal.
    public int PlaceIn(Guild guild, Call call)
    {
        var points = Reports.Where(report => report.Home.GuildId == guild.Id && report.Fixture.Day >= call.Calendar.Monday)
            .SelectMany(report => report.Home.Shares).ToLookup(share => share.UserId, share => (long)share.Points);
        var ranked = guild.Members.Select(member => member.UserId)
            .OrderByDescending(id => points[id].Sum()).ThenByDescending(id => call.Coach(id).Power).ThenBy(id => id);
        return ranked.ToList().IndexOf(call.UserId) + 1;
    }
}
