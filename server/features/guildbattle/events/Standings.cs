namespace Server.GuildBattle;

/// What counts in an event: win points first, then yell points.
abstract record Contender(IReadOnlyList<Result> Results)
{
    public int WinPoints { get; } = Results.Sum(result => result.WinPoints);
    public long YellPoints { get; } = Results.Sum(result => result.Own.YellPoints);
    public int Place { get; set; }
}

sealed record GuildStanding(Guild Guild, IReadOnlyList<Result> Results) : Contender(Results)
{
    /// That of its last battle: choosing another afterwards doesn't rewrite the event.
    public int Favorite => Results[^1].Own.Favorite is > 0 and var sungFor ? sungFor : Guild.FavoriteMember;

    /// Among the guilds that have the same favourite.
    public int PlaceAmongFans { get; set; }
}

/// A member with the guilds whose favourite she is, the best first.
sealed record MemberStanding(int MemberId, GuildStanding[] Guilds) : Contender([.. Guilds.SelectMany(guild => guild.Results)]);

/// An event's rankings at one of its tallies.
sealed class Standings
{
    public Standings(Call call, DateTime tally)
    {
        var guilds = new Guilds(call);
        var results = Season.Of(call).Results(GuildEvent.At(tally).Opens, tally);
        Tally = tally;
        Guilds = Ranked(results.Select(own => new GuildStanding(guilds.Find(own.Key)!, [.. own])), standing => standing.Guild.Id);
        Members = Ranked(Guilds.GroupBy(standing => standing.Favorite).Select(fans => new MemberStanding(fans.Key, [.. fans])),
            standing => standing.MemberId);
        foreach (var (index, fan) in Members.SelectMany(member => member.Guilds.Index())) fan.PlaceAmongFans = index + 1;
    }

    public DateTime Tally { get; }
    public List<GuildStanding> Guilds { get; }
    public List<MemberStanding> Members { get; }

    /// Null before the week's first tally.
    public static Standings? Latest(Call call) => GuildEvent.At(call.Now.DateTime).Tallies is [var last, ..] ? new(call, last) : null;

    public GuildStanding? Of(Guild? guild) => Guilds.Find(standing => standing.Guild.Id == guild?.Id);

    static List<T> Ranked<T>(IEnumerable<T> all, Func<T, int> id) where T : Contender
    {
        List<T> ranked = [.. all.OrderByDescending(one => one.WinPoints).ThenByDescending(one => one.YellPoints).ThenBy(id)];
        foreach (var (index, one) in ranked.Index()) one.Place = index + 1;
        return ranked;
    }
}
