using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.Net.Http.Ranking;
using Server;

namespace Bench;

/// <summary>What a page of each ranking costs the server, then lists of avatars in yardsticks.</summary>
static class ProfilesBench
{
    public static async Task<int> Run()
    {
        await TownBench.With(AccountKind.Veteran, server =>
        {
            Measure("the event's", QuestOutBattleApi.GetRankingDataUrl,
                new QuestOutBattleApi.GetRankingDataReq { questEventMstId = 1, questRankingMstId = 5, page = 1 });
            Measure("the month's guild", RankingApi.GuildRankingUrl, new RankingApi.GuildRankingReq { type = 2, rank = 2, pageNo = 1 });

            void Measure(string what, string path, object request)
            {
                var page = CallBook.For(path, server.Options)!;
                // a call of its own each time, for one remembers what it has worked out
                var time = TownBench.Mean(server, saved: false,
                    call => page.Run(new Call(server, path, null, null).As(call.UserId), _ => request));
                TownBench.Tell($"a page of {what} ranking", time, allowed: 10);
            }
        });
        return await ScreenBench.Run(["bench/steps/profiles.steps"]);
    }
}
