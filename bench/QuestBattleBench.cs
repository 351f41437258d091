/*
 * Measures a quest battle twice: the referee's tick on the server alone, then a played journey,
 * with its frames told apart by the battle's state. Run prints the tick, lets ScreenBench play the
 * steps, and adds up the loading time while it is asked for the state's name. The exit code is
 * that of the journey.
 */
using System.Diagnostics;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Server;
using Server.Battles;
using Server.Quest;
using Server.QuestBattle;

namespace Bench;

/// <summary>The referee's tick, and the frames of a battle by its states. BossWave and BurstDrama are allowed 2.5 yardsticks.</summary>
static class QuestBattleBench
{
    const int Piano = 35;

    public static async Task<int> Run()
    {
        await TownBench.With(AccountKind.Veteran, server =>
        {
            var tick = 0.0;
            // The mean of whole calls is dropped, since it would include staging the battle. Tick
            // times its own loop, and the last call's figure is kept.
            TownBench.Mean(server, saved: false, call => tick = Tick(call));
            TownBench.Tell("a tick with its push", tick, allowed: 0.5);
        });

        var loading = new Stopwatch();
        var exitCode = await ScreenBench.Run(["bench/quest-battle.steps"], () =>
        {
            // Start and Stop do nothing when repeated, so the watch adds up the time between a
            // look that finds the initial stage and the next that doesn't. With no battle there
            // the state is null and the watch stands.
            var state = (BaseController.Instance as QuestBattleController)?.Behaviour;
            if (state is QuestBattleInitialStageFsm) loading.Start();
            else loading.Stop();
            return state?.Node.Name;
        });
        TownBench.Tell("the scene's loading", loading.Elapsed.TotalMilliseconds, allowed: 1500);
        return exitCode;
    }

    /// <summary>The mean of a minute in which nobody falls.</summary>
    static double Tick(Call call)
    {
        const int seconds = 60;
        var ticket = new Ticket(call.Atlas.Stage(Piano), null, 0, null);
        var battle = new Staging(call, ticket).Battle(1, Cast.Singer(call, call.Me, Presence.Player));
        // Enough health that nobody falls within the minute, which would change the work of the
        // later ticks.
        foreach (var fighter in battle.Party.Concat<Fighter>(battle.Shadows)) fighter.Hp = fighter.MaxHp = 10_000_000;
        new Referee(battle, call.Master, call.Now.DateTime).StartWave(battle.WaveId);

        var begun = Stopwatch.GetTimestamp();
        for (var second = 1; second <= seconds; second++)
        {
            // A new referee for each second, from 1 to 60, while the battle carries its state on.
            // Writing the pushes counts as part of the tick.
            var referee = new Referee(battle, call.Master, call.Now.DateTime.AddSeconds(second));
            referee.Tick();
            foreach (var push in referee.News.OfType<Duzoru.Net.Socket.QuestBattle.Response.QuestBattleSystemScheduleInfoRes>())
                PackedPush.Write(push);
        }
        return Stopwatch.GetElapsedTime(begun).TotalMilliseconds / seconds;
    }
}
