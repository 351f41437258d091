/*
 * Copies the master tables into a temporary content folder, adds 1000 missions to the copy and
 * starts a newcomer's server on it. Measure then times announcements of a cleared quest and the
 * receiving of a page of presents. The folder is deleted even if a measurement throws.
 */
using Server;
using static Bench.TownBench;

namespace Bench;

// What missions and presents cost the server when there are far more of them than the game has.
static class MissionsBench
{
    const int Missions = 1000, StepsOfAChain = 5, Kinds = 20, Waiting = 2000, Page = 20;

    public static async Task Run()
    {
        var content = Directory.CreateTempSubdirectory("kodama");
        try
        {
            var master = content.CreateSubdirectory("master").FullName;
            // Subfolders are flattened into one folder, so table file names have to be unique:
            // File.Copy throws on a second one.
            foreach (var table in Directory.GetFiles("content/master", "*.csv", SearchOption.AllDirectories))
                File.Copy(table, Path.Combine(master, Path.GetFileName(table)));
            File.AppendAllLines(Path.Combine(master, "mission.csv"), Enumerable.Range(0, Missions).Select(Row));
            await With(AccountKind.Newcomer, Measure, content.FullName);
        }
        finally { content.Delete(recursive: true); }
    }

    /// <summary>
    /// Index 7 gives chain 1, step 2, and so a row with 10007, 1001 and 2 in front, and 2 and 3
    /// near its end.
    /// </summary>
    static string Row(int index)
    {
        var (chain, step) = Math.DivRem(index, StepsOfAChain);
        return $"{10_000 + index},{1000 + chain},{step},2,0,m,m,0,5,0,1,0,0,{chain % Kinds + 1},{step + 1},1,2024-01-01,2099-12-31";
    }

    static void Measure(LocalServer server)
    {
        const int repeats = 100;
        Tell("an announcement", Mean(server, saved: true, call =>
        {
            for (var i = 0; i < repeats; i++) call.Announce(Deed.QuestCleared, 1);
        }) / repeats, allowed: 0.1);

        var (gain, page) = (CallBook.For("/api/present/gain_present", server.Options)!, Array.Empty<int>());
        // The untimed part refills the box to 2000 and picks 20 ids; the timed part reads page
        // when it runs, so it asks for presents that are still waiting.
        Tell("a page of presents, received and saved", Mean(server, saved: true, before: call =>
        {
            var presents = new Presents(call);
            for (var count = presents.Value.presentNum; count < Waiting; count++) presents.Send(Reward.Gold(1), "ごほうび");
            page = [.. presents.Waiting.Take(Page).Select(present => present.presentDataId)];
        }, work: call => gain.Run(call, wish => Activator.CreateInstance(wish, [page]))), allowed: 10);
    }
}
