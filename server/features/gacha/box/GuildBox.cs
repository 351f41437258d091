using Duzoru.Net.Http.GvgBattleEvent;
using Prize = Server.Lottery.GuildGachaContentMstRecord;

namespace Server.Lottery;

/// How far each guild has got through its box. Only a player's draw is written down.
sealed class GuildBoxes
{
    public Dictionary<int, Progress> Guilds { get; set; } = [];

    public sealed record Progress(DateTime Monday, int ByPlayers, int ByFellows);
}

/// A guild's box of this week. Its prizes lie in an order that the seed decides, and whoever draws takes the next.
sealed class GuildBox
{
    public const int Id = 1, Ticket = 13, TicketsADraw = 1;
    public static readonly (string Bundle, string Name) Poster = ("guildgacha", "gacha_poster_box");

    /// So many fellows take this many prizes in a week; fewer take fewer.
    const int BusyGuild = 10, FellowsShare = 200;

    readonly Call call;
    readonly Guild guild;
    readonly Prize[] prizes;
    GuildBoxes.Progress progress;

    public GuildBox(Call call, Guild guild)
    {
        (this.call, this.guild) = (call, guild);
        var monday = call.Calendar.Monday;
        // a clock that is set back brings no box back: that of the week in which it was ahead counts for this one
        progress = call.World.Shared<GuildBoxes>().Guilds.GetValueOrDefault(guild.Id) is { } kept && kept.Monday >= monday
            ? kept
            : new(monday, 0, 0);
        if (progress.Monday == monday) progress = progress with { ByFellows = Math.Max(progress.ByFellows, TakenByFellows()) };

        var week = new Calendar(progress.Monday).Monday.Ticks / TimeSpan.TicksPerDay;
        prizes = [.. call.Master.Rows<Prize>().SelectMany(prize => Enumerable.Repeat(prize, prize.limitCount)).Index()
            .OrderBy(one => call.Luck($"guild box {guild.Id}", one.Index, week)).Select(one => one.Item)];
    }

    int Taken => progress.ByPlayers + progress.ByFellows;

    public bool IsEmpty => Taken >= prizes.Length;

    /// For the guild battles' page, which leads here.
    public static GuildGachaInfo Info(Call call) => new()
    {
        guildGachaMstId = Id,
        payItemMstId = Ticket,
        payItemNum = TicketsADraw,
        startTime = call.Calendar.Monday,
        endTime = call.Calendar.Monday.AddDays(7).AddMinutes(-1),
    };

    public int TakenOf(Prize prize) => prizes.Take(Taken).Count(taken => taken == prize);

    public Prize TakeNext()
    {
        var prize = prizes[Taken];
        call.World.Shared<GuildBoxes>().Guilds[guild.Id] = progress = progress with { ByPlayers = progress.ByPlayers + 1 };
        return prize;
    }

    int TakenByFellows()
    {
        var fellows = Math.Min(guild.Members.Count(member => call.Coach(member.UserId)?.Fellow != null), BusyGuild);
        return (int)(FellowsShare * (call.Calendar.Now - call.Calendar.Monday).TotalDays / 7 * fellows / BusyGuild);
    }
}
