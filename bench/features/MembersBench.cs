using Server;

namespace Bench;

/// <summary>What ranking the town in all of a veteran's awards costs, then the members' screens in yardsticks.</summary>
static class MembersBench
{
    public static async Task<int> Run()
    {
        await TownBench.With(AccountKind.Veteran, server =>
        {
            var top = CallBook.For("/api/orvend/get_orvend_top", server.Options)!;
            TownBench.Tell("get_orvend_top", TownBench.Mean(server, saved: false, call => top.Run(call, _ => null)), allowed: 5);
        });
        return await ScreenBench.Run(["tests/journeys/steps/member/members-library.steps"]);
    }
}
