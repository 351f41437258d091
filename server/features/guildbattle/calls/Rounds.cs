namespace Server.GuildBattle;

/// The clock of a guild's day. While the player is in one, a single appointment walks from the matching to the doors of each battle
/// and on to the next matching, so her battles are fought in order whether the game runs or not.
sealed record Round : Appointment
{
    internal override bool IsOfItsHour => true;

    static readonly TimeSpan MadeUp = TimeSpan.FromDays(7);

    static IEnumerable<TimeSpan> Times =>
        BattleSlot.All.Select(slot => slot.Start + TimeSpan.FromSeconds(Meeting.DoorsOpen)).Prepend(Calendar.MainMatchingEnd);

    public override void Keep(Call call)
    {
        if (new Guilds(call).Own is not { } guild) return;
        var now = call.Now.DateTime;
        var oldest = WorldTime.Now(call.Server.Options.Clock).DateTime - MadeUp;
        if (now < oldest)
        {
            call.Appoint(After(oldest), this);
            return;
        }
        // each stop is saved, so it passes the slots in which the player's guild doesn't fight
        var fixtures = new Matching(call).Of(guild, now.Date);
        call.Appoint(fixtures.Find(fixture => fixture.Doors > now)?.Doors ?? call.Calendar.Next(Calendar.MainMatchingEnd), this);
        var due = fixtures.Find(fixture => fixture.Doors == now && fixture.Home == null);
        if (due != null && Doors.Meet(call, due) is { } meeting) Doors.Open(call, meeting);
    }

    /// Begins anew with the first stop after this moment.
    public static void Resume(Call call, DateTime after)
    {
        call.Cancel<Round>(_ => true);
        call.Appoint(After(after), new Round());
    }

    static DateTime After(DateTime time) => Times.Min(new Calendar(time).Next);
}

static class Rounds
{
    /// From the day's matching, so that the guild's earlier battles have results for the player to read.
    [Hears(Deed.GuildJoined)]
    static void Begin(Call call, Announcement news) => Round.Resume(call, call.Calendar.Last(Calendar.MainMatchingEnd).AddTicks(-1));

    /// The clock may have been ahead: then the next stop is too far away, and battles are fought that the player can still come to.
    [Hears(Deed.LoggedIn)]
    static void PutRight(Call call, Announcement news)
    {
        if (new Guilds(call).Own is not { } guild) return;
        var now = call.Now.DateTime;
        Diary.Of(call).TakeBack(call, guild);
        if (Books.Of(call).Fixtures.Find(fixture => fixture.HomeId == guild.Id && fixture.Doors <= now && now < fixture.End) is { } running)
            Doors.OpenAgain(call, running);
        Round.Resume(call, now);
    }
}
