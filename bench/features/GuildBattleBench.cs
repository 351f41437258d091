using System.Diagnostics;
using App;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattle;
using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;

namespace Bench;

/// <summary>A battle of the largest guilds: its frames, the way back into it, and the memory that ten minutes of it leave behind.</summary>
sealed class GuildBattleBench
{
    const double PlainSeconds = 15;

    readonly Stopwatch reentry = new();

    /// <summary>Milliseconds after the tap, in the order of their coming.</summary>
    readonly OrderedDictionary<string, long> milestones = [];

    double? fieldSince;
    DateTime? timeAtEntry;
    bool isGlittering, isBack;

    static GvgBattleFsmBase? State => (BaseController.Instance as GvgBattleController)?.Behaviour;

    public static async Task<int> Run()
    {
        var bench = new GuildBattleBench();
        // ScreenBench names the usual hour, which would win over the first line of the steps
        var exitCode = await ScreenBench.Run(["bench/steps/guild-battle.steps", "--at", "2030-01-16 21:00"], bench.PartOfFrame);
        Console.WriteLine("field, both combos and quiz are allowed 5 yardsticks");
        TownBench.Tell("from the tap to the first tick of a re-entry", bench.reentry.Elapsed.TotalMilliseconds, allowed: 2000);
        Console.WriteLine("  on the way: " + string.Join(", ", bench.milestones.Select(static one => $"{one.Key} at {one.Value} ms")));
        return exitCode | await Memory();
    }

    /// <summary>Without a window, where the ten minutes pass in a few seconds.</summary>
    static async Task<int> Memory()
    {
        (double Managed, double Resident)? early = null, late = null;
        var figures = 0;
        var exitCode = await SteppedRun.Play(Options.Read(["--steps", "bench/steps/guild-battle-whole.steps"]), _ =>
        {
            if (State is GvgBattleFinishFsm) late ??= Megabytes();
            if (early != null || State is not GvgBattleFieldFsm) return;
            if (GvgBattleNow.CurrentBattle is var battle && (battle.Time - battle.StartTime).TotalMinutes < 1) return;
            // as with a window; without one each effect is computed when it is first played, which would look like a leak
            foreach (var sheet in World.Current.Sounds.Sheets) sheet.Prepare();
            (early, figures) = (Megabytes(), GvgBattlePlayManager.Instance!.StageCharacterDataList.Count);
        });
        Console.WriteLine(FormattableString.Invariant($"{figures} figures: memory after one minute and at the end (goal: the same)"));
        Console.WriteLine(FormattableString.Invariant(
            $"  managed {early?.Managed:F1} and {late?.Managed:F1} MB, resident {early?.Resident:F0} and {late?.Resident:F0} MB"));
        return exitCode;

        static (double, double) Megabytes() => (GC.GetTotalMemory(forceFullCollection: true) / 1e6, Environment.WorkingSet / 1e6);
    }

    /// <summary>Both guilds are seldom in a group combo at once, so the bench lights them up itself.</summary>
    string? PartOfFrame()
    {
        var world = World.Current;
        if (fieldSince != null) WatchReentry(world);
        if (State is not GvgBattleFieldFsm || reentry.ElapsedTicks > 0) return null;
        if (world.Now - (fieldSince ??= world.Now) < PlainSeconds) return "field";
        if (!isGlittering)
        {
            isGlittering = true;
            GvgBattlePlayManager.Instance!.PlayOwnQiraComboEffect();
            GvgBattlePlayManager.Instance.PlayEnemyQiraComboEffect();
            GvgBattleMonitorContentsManager.Instance!.PlayOwnQiracombo();
            GvgBattleMonitorContentsManager.Instance.PlayEnemyQiracombo();
        }
        return world.Find<GvgBattleQuizView>() is { IsRunning: true } ? "quiz" : "both combos";
    }

    /// <summary>The last finger at home is the one on the battle's button.</summary>
    void WatchReentry(World world)
    {
        if (isBack) return;
        if (world.Main?.Name == "MyPage" && world.Pointer.IsDown) reentry.Restart();
        if (!reentry.IsRunning || State == null || GvgBattleModelRepository.Instance.FindCurrent() is not { } battle) return;
        NoteMilestone();
        isBack = battle.Time != (timeAtEntry ??= battle.Time) && State is not GvgBattleInitializeFsm;
        if (isBack) reentry.Stop();
    }

    /// <summary>Ticks come on whole seconds: the wait for the first, after "playable", is luck.</summary>
    void NoteMilestone() => milestones.TryAdd(
        State is not GvgBattleInitializeFsm ? "playable"
        : World.Current.Find<GvgBattlePlayManager>() is not { } stage ? "scene"
        : stage.StageCharacterDataList.Count == 0 ? "stage"
        : GvgBattleController.Instance!.Session.Socket == null ? "figures"
        : "line", reentry.ElapsedMilliseconds);
}
