/*
 * Plays one guild battle to its last second and turns each act of its history into log text, so
 * the mean covers play and log together.
 */
using Server;
using Server.GuildBattle;

namespace Bench;

// What a guild battle costs the server, for the veteran's full guild.
static class GuildRefereeBench
{
    const int AnotherFullGuild = 4, Evening = 4;

    public static Task Run() => TownBench.With(AccountKind.Veteran, server =>
    {
        Meeting? meeting = null;
        TownBench.Tell("a whole battle with its log", TownBench.Mean(server, saved: false, call =>
        {
            // Kept after the first call, so later calls play the same meeting again without paying
            // for its setup.
            meeting ??= Doors.Meet(call, new(call.Calendar.Today, Evening, new Guilds(call).Own!.Id, AnotherFullGuild))!;
            _ = new Referee(meeting, call.Master).PlayUntil(Meeting.Seconds).History.Sum(act => BattleLog.Text(act).Length);
        }), allowed: 20);
    });
}
