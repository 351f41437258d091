/*
 * Starts a local server on a fresh folder for each kind of account, times the first login, and
 * lets Measure time single pieces of work on the veteran's. With owns the server and its folder;
 * Mean repeats a piece of work inside the server's world and averages it. Preparation goes into a
 * separate, untimed run before each round. The allowed figures are only printed beside the
 * results: nothing fails when one is exceeded.
 */
using System.Diagnostics;
using Duzoru.Config.QuestBattle;
using Engine;
using Server;
using Server.Quest;
using Server.QuestBattle;

namespace Bench;

// What the server's rules and its save cost with the whole town, without the way there and back.
static class TownBench
{
    /// <summary>
    /// Player is whom the measured calls act as; Rounds is how often each piece of work is done.
    /// </summary>
    const int Player = 1001, Rounds = 200;

    public static async Task Run()
    {
        // what every first login compiles isn't the account's time; what only this one compiles is
        await With(AccountKind.Newcomer, _ => { });
        var newcomer = await With(AccountKind.Newcomer, _ => { });
        var veteran = await With(AccountKind.Veteran, Measure);
        // The newcomer's login is taken off as the share that any account pays: 420 ms against 150
        // would show 270.
        Tell("a prepared account adds to the start", veteran - newcomer, allowed: 300);
    }

    static void Measure(LocalServer server)
    {
        Tell("a change of hers and of her guild, saved", Mean(server, saved: true, call =>
        {
            call.Grant(Reward.Gold(1), "");
            var guilds = new Guilds(call);
            // The plan is written from the player's money, so the guild's record follows the grant
            // above.
            guilds.Save(guilds.Own! with { Plan = $"{call.User.money}" });
        }), allowed: 5);
        Tell("all coaches as lists show them", Mean(server, saved: false, call => _ = call.Everybody.Sum(coach => coach.User.level)), 5);

        Tell("a quest's tick with its push", Mean(server, saved: false, call => BattleRoom.Run(call, referee =>
        {
            // Set anew in each round, so what one tick does to the figure isn't carried into the
            // next.
            referee.SetHp(SideType.Lhs, 10_000);
            referee.Tick();
        }), before: Begin), allowed: 0.5);
        // Once a battle is no longer open, Begin stages another before the next round, outside the
        // measured time.
        Tell("settling a quest, saved", Mean(server, saved: true, call => BattleRoom.Run(call, referee => referee.Win()), Begin), 5);
    }

    /// <summary>A battle that is running, unless there is one.</summary>
    static void Begin(Call call)
    {
        var latest = call.Player.Get<LatestBattle>();
        if (latest.Open != null) return;
        var staging = new Staging(call, new Ticket(call.Atlas.Stage(35), Campaign: null, EventId: 0, Room: null));
        // The number is raised first, then used: after battle 7 both LastId and the new battle get
        // 8.
        latest.Battle = staging.Battle(++latest.LastId, Cast.Singer(call, call.Me, Presence.Player));
        latest.Battle.Status = QuestBattleStatus.InBattle;
    }

    /// <returns>The milliseconds of the account's first login.</returns>
    public static async Task<double> With(AccountKind kind, Action<LocalServer> measure, string contentFolder = "content")
    {
        var folder = Directory.CreateTempSubdirectory("kodama");
        try
        {
            // The content is looked for under the current directory, so it matters where the bench
            // is started.
            var (content, clock) = (Path.Combine(Environment.CurrentDirectory, contentFolder), new SteppedTime(App.Moment.Usual));
            // Disposed when the try block is left, and so before the folder under it is deleted.
            await using var server =
                await LocalServer.Start(new() { Data = folder.FullName, Content = content, Player = kind, Clock = clock });
            var login = CallBook.For("/api/login", server.Options)!;
            var time =
                Time(() => server.World.Run(() => login.Run(new Call(server, "/api/login", null, "bench"), _ => null), changes: true));
            // Runs after the login and outside its time; the server is gone once With has
            // returned.
            measure(server);
            return time;
        }
        finally { folder.Delete(recursive: true); }
    }

    public static double Mean(LocalServer server, bool saved, Action<Call> work, Action<Call>? before = null)
    {
        var call = new Call(server, "/bench", null, null).As(Player);
        // ToList makes all 200 rounds run before the first 20 are dropped as warm-up. Skip
        // directly on the query may pass over the work itself, and then nothing would be warm. The
        // mean is that of the other 180.
        return Enumerable.Range(0, Rounds).Select(_ =>
        {
            // Runs even without a preparation, and with the same saving as the work, but its time
            // isn't counted.
            server.World.Run(() => before?.Invoke(call), saved);
            return Time(() => server.World.Run(() => work(call), saved));
        }).ToList().Skip(Rounds / 10).Average();
    }

    static double Time(Action work)
    {
        var begun = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
    }

    public static void Tell(string what, double milliseconds, double allowed) =>
        Console.WriteLine(FormattableString.Invariant($"{what}: {milliseconds:F2} ms (allowed {allowed})"));
}
