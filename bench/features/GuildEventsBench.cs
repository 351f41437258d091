using System.Diagnostics;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Net.Http.GvgOutBattle;
using Engine;
using Server;

namespace Bench;

/// <summary>What a long absence and a ranking cost the server, then the event's screens in yardsticks.</summary>
static class GuildEventsBench
{
    const int Player = 1001, ByGuild = 2, AllPages = 1;
    const string Sunday = "2030-01-20 15:00";

    public static async Task<int> Run(bool withScreens)
    {
        await TownBench.With(AccountKind.Veteran, server =>
        {
            var begun = Stopwatch.GetTimestamp();
            // from a Wednesday to a Friday with a tally behind it
            ((SteppedTime)server.Clock.Machine).Advance(TimeSpan.FromDays(30));
            server.Secretary.KeepDue();
            server.World.Run(() => Ask(GvgOutBattleApi.GetTopUrl, null), changes: true);
            TownBench.Tell("the first call after 30 days away", Stopwatch.GetElapsedTime(begun).TotalMilliseconds, allowed: 500);

            var page = new GvgBattleEventApi.GvgBattleEventRankingReq { rankingType = ByGuild, mode = AllPages, pageNo = 1 };
            TownBench.Tell("a page of a ranking", TownBench.Mean(server, saved: false, _ => Ask(GvgBattleEventApi.GetRankingUrl, page)), 5);

            // a call of its own each time, for one remembers what it has worked out
            void Ask(string path, object? request) =>
                CallBook.For(path, server.Options)!.Run(new Call(server, path, null, null).As(Player), _ => request);
        });
        if (!withScreens) return 0;
        Console.WriteLine("each is allowed 3 yardsticks");
        return await ScreenBench.Run(["bench/steps/guild-events.steps", "--at", Sunday]);
    }
}
