/*
 * Measures quest battles in three ways. Run first times the referee on the server without a
 * screen, then Frames plays the journey and names each frame after the battle's current state.
 * TenBattles is a separate entry that plays ten battles in a row in a window and compares what
 * Scales weighed after the tenth with the first.
 */
using System.Diagnostics;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.Model.QuestBattle;
using Server;
using Server.Battles;
using Server.Quest;
using Server.QuestBattle;

namespace Bench;

/// <summary>The referee's tick, the frames of a battle by its states, its loading, and what ten of them leave behind.</summary>
static class QuestBattleBench
{
    const int Piano = 35;

    public static async Task<int> Run()
    {
        await TownBench.With(AccountKind.Veteran, server =>
        {
            var tick = 0.0;
            // Mean's own result is dropped, for it would include the staging of the battle. Tick
            // times its loop itself, and the figure of the last call is the one reported.
            TownBench.Mean(server, saved: false, call => tick = Tick(call));
            TownBench.Tell("a tick with its push", tick, allowed: 0.5);
        });

        return await Frames();
    }

    /// <summary>The loading that counts is that of the journey's last battle, from its start call's answer.</summary>
    static async Task<int> Frames()
    {
        var (loading, battleId) = (new Stopwatch(), 0);
        var exitCode = await ScreenBench.Run(["bench/steps/quest-battle.steps"], () =>
        {
            var started = QuestBattleDataManager.Instance.QuestBattleRoom?.questDataId ?? 0;
            // Restarting throws away the time of the battle before, so loadings don't add up. With
            // no room the id counts as 0.
            if (started != battleId) loading.Restart();
            battleId = started;
            var state = (BaseController.Instance as QuestBattleController)?.Behaviour;
            // Stopping a watch that already stands still does nothing, so further frames in this
            // state leave the time as it is.
            if (state is QuestBattleJoinDramaFsm) loading.Stop();
            return state?.Node.Name;
        });
        Console.WriteLine("BossWave and BurstDrama are allowed 4.5 yardsticks, and their slowest 1 % twice their mean");
        TownBench.Tell("from the start's answer to the end of the loading screen", loading.Elapsed.TotalMilliseconds, allowed: 1500);
        return exitCode;
    }

    /// <summary>Takes a quarter of an hour: only a run in a window and in real time gives freed pages back as a player's does.</summary>
    public static async Task<int> TenBattles()
    {
        const string battle = """
            tap Stage5
            tap QuestStartConfirmPopup/Window/Ok
            wait object Directions/Start within 30
            wait scene QuestOutBattleResult within 600
            press Foot/Ok All/Tap CoachLevelUp/Touch CommonItemGet01/Skip RankUp until scene QuestMenuStageSelect within 90
            advance 8
            """;
        var steps = Path.GetTempFileName();
        // Each battle is followed by a step of Scales that carries its number, which makes ten
        // weighings at the same point of the round.
        var battles = Enumerable.Range(1, 10).SelectMany(static number => new[] { battle, Scales.Step($"after battle {number}") });
        File.WriteAllLines(steps, ["tap Page/Story", "tap text \"第1章 はじめてのステージ\"", .. battles]);
        var scales = new Scales();
        var options = App.Options.Read(["--show", "QuestMenuTop", "--player", "veteran", "--seed", "1", "--window", "--steps", steps]);
        // Scales.Watch has to be attached to the run, for the growth printed below is read from
        // the same object.
        var exitCode = await App.WindowRun.Play(options, scales.Watch);
        File.Delete(steps);
        if (exitCode == 0) Console.WriteLine(FormattableString.Invariant($"after the tenth, of the first: {scales.Growth:F3} (goal 1.1)"));
        return exitCode;
    }

    /// <summary>The mean of a minute in which nobody falls.</summary>
    static double Tick(Call call)
    {
        const int seconds = 60;
        var ticket = new Ticket(call.Atlas.Stage(Piano), null, 0, null);
        var battle = new Staging(call, ticket).Battle(1, Cast.Singer(call, call.Me, Presence.Player));
        // With ten million points each, nobody falls within the minute, so every tick has the same
        // fighters to work through.
        foreach (var fighter in battle.Party.Concat<Fighter>(battle.Shadows)) fighter.Hp = fighter.MaxHp = 10_000_000;
        // The wave starts before the clock does, so its cost stays out of the mean.
        new Referee(battle, call.Master, call.Now.DateTime).StartWave(battle.WaveId);

        var begun = Stopwatch.GetTimestamp();
        for (var second = 1; second <= seconds; second++)
        {
            // Each tick gets a referee whose time lies one second further on, so a minute of
            // battle is played without waiting for it.
            var referee = new Referee(battle, call.Master, call.Now.DateTime.AddSeconds(second));
            referee.Tick();
            // Packing is part of the cost of a tick, though the bytes go nowhere. A total of 30 ms
            // over the 60 ticks would be 0.5 ms each, just the allowance.
            foreach (var push in referee.News.OfType<Duzoru.Net.Socket.QuestBattle.Response.QuestBattleSystemScheduleInfoRes>())
                PackedPush.Write(push);
        }
        return Stopwatch.GetElapsedTime(begun).TotalMilliseconds / seconds;
    }
}
