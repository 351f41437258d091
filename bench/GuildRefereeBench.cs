/*
 * Measures three costs on one veteran's server: a battle played to its end, an event's rankings,
 * and a week of battles that nobody opened. The first two are means over calls that aren't saved.
 * The week is timed once and comes last, because it moves the server's clock.
 */
using System.Diagnostics;
using Engine;
using Server;
using Server.GuildBattle;

namespace Bench;

// What guild battles and their events cost the server, for the veteran's full guild.
static class GuildRefereeBench
{
    const int AnotherFullGuild = 4, Evening = 4;

    public static Task Run() => TownBench.With(AccountKind.Veteran, server =>
    {
        Meeting? meeting = null;
        TownBench.Tell("a whole battle with its log", TownBench.Mean(server, saved: false, call =>
        {
            // Made in the first call and kept, so the later ones measure only the playing and the
            // log.
            meeting ??= Doors.Meet(call, new(call.Calendar.Today, Evening, new Guilds(call).Own!.Id, AnotherFullGuild))!;
            _ = new Referee(meeting, call.Master).PlayUntil(Meeting.Seconds).History.Sum(act => BattleLog.Text(act).Length);
        }), allowed: 20);
        TownBench.Tell("an event's rankings at its last tally", TownBench.Mean(server, saved: false, call =>
        {
            var last = GuildEvent.At(call.Now.DateTime).Closes;
            _ = new Standings(call.At(last), last);
        }), allowed: 5);

        // The time includes moving the clock, which must be a stepped one.
        var begun = Stopwatch.GetTimestamp();
        ((SteppedTime)server.Options.Clock).Advance(TimeSpan.FromDays(7));
        server.Secretary.KeepDue();
        TownBench.Tell("a week of missed battles, booked and saved", Stopwatch.GetElapsedTime(begun).TotalMilliseconds, allowed: 500);
    });
}
