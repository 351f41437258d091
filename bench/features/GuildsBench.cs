/*
 * Runs the guild search and the coach search through the server's call book for a leader's account
 * and reports each mean against 5, then hands over to the screen steps, whose exit code becomes
 * the result.
 */
using Duzoru.Net.Http.Guild;
using Server;

namespace Bench;

/// <summary>What searching the whole town costs the server, then the guilds' screens in yardsticks.</summary>
static class GuildsBench
{
    const int Any = -1;

    public static async Task<int> Run()
    {
        await TownBench.With(AccountKind.Leader, server =>
        {
            Measure("all guilds", GuildSearchApi.GuildSearchUrl,
                new GuildSearchReq { subscriptionStyleType = Any, subscriptionGvgJoinType = Any, favoriteQiraMember = Any });
            Measure("all coaches", GuildInvitationApi.GuildInvitationSearchUrl, new GuildInvitationSearchReq());

            void Measure(string what, string path, object request)
            {
                // Looked up before the timing, so the mean holds the search and not the lookup.
                var search = CallBook.For(path, server.Options)!;
                TownBench.Tell($"a search of {what}", TownBench.Mean(server, saved: false, call => search.Run(call, _ => request)), 5);
            }
        });
        return await ScreenBench.Run(["bench/steps/guilds.steps"]);
    }
}
