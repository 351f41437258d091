using System.Runtime.CompilerServices;
using Duzoru.Data.Mst;
using Server.Decks;

namespace Server.GuildBattle;

/// The results of all guilds: those in the books as they were fought, and those among fellows as luck and power have them.
sealed class Season
{
    /// A list describes twenty guilds in one call, and each asks for its place.
    static readonly ConditionalWeakTable<Call, Season> OfCalls = [];

    readonly Call call;
    readonly Matching matching;
    readonly Dictionary<DateTime, List<Fixture>> days = [];
    readonly Dictionary<(DateTime, DateTime), ILookup<int, Result>> spans = [];

    Season(Call call) => (this.call, matching) = (call, new(call));

    /// What a guild of the town brings to any battle.
    sealed record Choir(int Size, double Voice, int BonusPercent);

    public static Season Of(Call call) => OfCalls.GetValue(call, static call => new(call));

    /// Of the battles that ended in that time, by guild and the earliest first.
    public ILookup<int, Result> Results(DateTime since, DateTime until) => spans.GetValueOrDefault((since, until))
        ?? (spans[(since, until)] = (
            from day in Enumerable.Range(0, Math.Max((until.Date - since.Date).Days + 1, 0))
            from fixture in On(since.Date.AddDays(day))
            where since <= fixture.End && fixture.End <= until
            orderby fixture.End
            from result in BothSides(fixture)
            select result).ToLookup(result => result.Own.GuildId));

    public long Points(int guildId, DateTime since, DateTime until) =>
        Results(since, until)[guildId].Sum(result => (long)result.Own.Points);

    public long PointsOfTheWeek(int guildId) => Points(guildId, call.Calendar.Monday, call.Now.DateTime);

    /// By the week's points. 0 for a guild that hasn't fought in it yet.
    public int PlaceOf(int guildId) => 1 + Results(call.Calendar.Monday, call.Now.DateTime).Select(results => results.Key)
        .OrderByDescending(PointsOfTheWeek).ThenBy(id => id).ToList().IndexOf(guildId);

    /// Fellows forget over the weekend whom they met last, so a week follows from nothing before it.
    List<Fixture> On(DateTime day) => days.GetValueOrDefault(day)
        ?? (days[day] = matching.All(day, yesterday: day.DayOfWeek == DayOfWeek.Monday ? [] : On(day.AddDays(-1))));

    Result[] BothSides(Fixture fixture) =>
        (fixture.Home ?? Imagined(fixture, fixture.HomeId), fixture.Away ?? Imagined(fixture, fixture.AwayId)) is ({ } home, { } away)
            ? [new(fixture, home, away), new(fixture, away, home)]
            : [];

    /// The figures are fitted to what the referee makes of the same guilds. Null for one that a player has founded.
    Showing? Imagined(Fixture fixture, int guildId)
    {
        const double pointsOfAVoice = 210, moreForEachMember = 16;
        if (call.At(fixture.Start).Master.Derived(Choirs).GetValueOrDefault(guildId) is not { } choir) return null;
        var form = call.Luck("guild's form", guildId, fixture.Start.Ticks);
        var points = choir.Voice * (pointsOfAVoice + moreForEachMember * choir.Size) * double.Lerp(0.7, 1.3, form);
        return new(guildId, (int)points, choir.BonusPercent, choir.Size, (int)Math.Ceiling(choir.Size * double.Lerp(0.5, 0.9, form)));
    }

    static Dictionary<int, Choir> Choirs(Master master)
    {
        var bonusEvent = master.Rows<GvgEventMstRecord>().FirstOrDefault();
        return Town.Of(master).Fellows.GroupBy(fellow => fellow.Row.TownGuildMstId).ToDictionary(guild => guild.Key, guild =>
        {
            var bonus = bonusEvent == null ? 0 : guild.Sum(fellow => fellow.Deck.GuildEventBonus(bonusEvent));
            return new Choir(guild.Count(), guild.Sum(fellow => Math.Sqrt(fellow.Power)), (int)Math.Round(100 * bonus));
        });
    }
}
