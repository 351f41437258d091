/*
 * Runs the client's own login step, AsyncGetMstData, against the test server and watches which
 * master tables it asks for. Update makes one start of the game and returns the table addresses it
 * finds in the engine's log, while StoredSeries opens a client of its own and reads the series
 * names from the local database. Between the starts the tests change series.csv, the server's
 * answers or the local files. What one Update stores decides what the next one fetches, so the
 * order of the calls matters.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.MstVersionSummary;
using Duzoru.Model.Login;
using Duzoru.Net.Http.Mst;
using Engine;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using Server;
using Zephan;

namespace Tests;

/// <summary>The client's copy of the master tables, over several starts of the game.</summary>
[Collection("client")]
public class MasterDownloadTests : Running
{
    string Series => Path.Combine(Content, "master", "series.csv");

    [Fact]
    public async Task Tables_are_fetched_once_and_again_when_they_change()
    {
        File.WriteAllText(Series, "seriesMstId,name\n1,はじまり\n2,森\n");
        await Restart();
        // With nothing stored yet, all 54 tables are fetched, and the next start asks for none.
        // The same number is expected of the version check in MasterTests, so a table more or less
        // changes both.
        Assert.Equal(54, Update().Count);
        Assert.Equal(["はじまり", "森"], StoredSeries());
        Assert.Empty(Update());

        File.AppendAllText(Series, "3,湖\n");
        await Restart();
        Assert.Equal(["/api/mst/get_series_mst_list"], Update());
        Assert.Equal(["はじまり", "森", "湖"], StoredSeries());
    }

    [Fact]
    public void Nobody_enters_with_a_table_missing()
    {
        // One failing table is enough to refuse the login, even though the others can be had.
        Server.Trouble = Trouble.Parse("/api/mst/get_series_mst_list=13010");
        using (var client = new ApiClient(Server))
        {
            var outcomes = new List<string>();
            void Try() =>
                ZephanCoroutine.Process(LoginModel.Instance.AsyncGetMstData(() => outcomes.Add("in"), () => outcomes.Add("refused")));
            Try();
            client.Until(() => outcomes.Count == 1);

            // The same client tries again without a new start, so a refused login must leave it
            // able to begin anew.
            Server.Trouble = new Trouble();
            Try();
            client.Until(() => outcomes.Count == 2);
            Assert.Equal(["refused", "in"], outcomes);
        }
        // Nothing is left to fetch, which shows that the second try completed the local copy
        // before it let the player in.
        Assert.Empty(Update());
    }

    [Theory]
    [InlineData("lost")]
    [InlineData("damaged")]
    [InlineData("killed before its version was noted")]
    public async Task A_table_that_may_be_wrong_is_fetched_again(string mishap)
    {
        File.WriteAllText(Series, "seriesMstId,name\n1,はじまり\n");
        await Restart();
        Update();
        using (new ApiClient(Server))
        {
            // The client is opened only to have its container and database at hand, and is closed
            // before Update opens the next one. The three mishaps leave no file, a file of 3000
            // zero bytes, or a good file without a noted version, and each must cost one fetch of
            // this table alone.
            var path = DefaultContainer.Resolve<IAppResourceConfig>().GetLocalDBFileCachePath(typeof(SeriesMstRecord));
            if (mishap == "lost") File.Delete(path);
            else if (mishap == "damaged") File.WriteAllBytes(path, new byte[3000]);
            else Rdb.Instance.Delete<MstVersionSummaryRecord>((int)MstApi.MstTable.SeriesMst);
        }
        Assert.Equal(["/api/mst/get_series_mst_list"], Update());
        Assert.Equal(["はじまり"], StoredSeries());
    }

    /// <summary>One start of the game, as far as its tables.</summary>
    List<string> Update()
    {
        using var client = new ApiClient(Server);
        var fetched = new List<string>();
        void Note(LogLevel level, string line)
        {
            // A log line counts by its beginning, and what stands before its first comma is kept
            // as the address.
            if (line.StartsWith("/api/mst/get_", StringComparison.Ordinal)) fetched.Add(line.Split(',')[0]);
        }
        Engine.Log.Written += Note;
        var update = ZephanCoroutine.Process(LoginModel.Instance.AsyncGetMstData(() => { }, () => Assert.Fail("refused")));
        client.Until(() => update.Ended);
        Engine.Log.Written -= Note;
        return fetched;
    }

    string?[] StoredSeries()
    {
        using var client = new ApiClient(Server);
        return [.. Rdb.Instance.GetDataSync<SeriesMstRecord>().Select(row => row.name)];
    }
}
