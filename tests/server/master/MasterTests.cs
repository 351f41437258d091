/*
 * Checks how the server reads its master tables and how it tells a client which of them are out of
 * date. The first test goes through the server's addresses as a client would, the other two build
 * a Master straight from the content folder. All three write their own CSV into that folder before
 * anything reads it.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Server;

namespace Tests;

public class MasterTests : Running
{
    [Fact]
    public async Task A_client_fetches_only_tables_that_changed()
    {
        // The quoted cell doubles its inner quotes, and each pair must come out as a single one.
        File.WriteAllText(Path.Combine(Content, "master", "series.csv"), "seriesMstId,name\n1,\"はじまりの、\"\"こだま\"\"\"\n2,森\n");
        using var visitor = new Visitor(Server);
        var all = (await visitor.Call("/api/mst/check_mst_version", new { mstVersionSummaryList = Array.Empty<object>() }))
            .Payload!["mstVersionSummaryList"]!.AsArray();
        Assert.Equal(54, all.Count);

        var series = (await visitor.Call("/api/mst/get_series_mst_list", new { mstVersionSummary = (object?)null })).Payload!;
        Assert.Equal("はじまりの、\"こだま\"", (string)series["mstList"]![0]!["name"]!);
        Assert.Equal(2, series["mstList"]!.AsArray().Count);

        // The list is kept as a client would keep it and sent twice. Before the change it brings
        // an empty answer, after the restart only the series table, whose id is 12.
        var held = all.Select(t => new { mstTableId = (int)t!["mstTableId"]!, version = (int)t["version"]! }).ToArray();
        var again = await visitor.Call("/api/mst/check_mst_version", new { mstVersionSummaryList = held });
        Assert.Empty(again.Payload!["mstVersionSummaryList"]!.AsArray());
        File.AppendAllText(Path.Combine(Content, "master", "series.csv"), "3,湖\n");
        await Restart();
        using var later = new Visitor(Server);
        var changed = (await later.Call("/api/mst/check_mst_version", new { mstVersionSummaryList = held }))
            .Payload!["mstVersionSummaryList"]!.AsArray();
        Assert.Equal(12, (int)Assert.Single(changed)!["mstTableId"]!);
    }

    [Theory]
    [InlineData("id,name\n1,a,b\n", "2: 3 cells")]
    [InlineData("id,nome\n", "1: CardMstRecord has no \"nome\"")]
    [InlineData("id,name\n\"1\n2\",a\n", "2: ")]
    [InlineData("id\nx\n", "2: ")]
    public void A_wrong_row_is_named_with_its_line(string text, string complaint)
    {
        File.WriteAllText(Path.Combine(Content, "master", "card.csv"), text);
        Assert.Contains($"card.csv:{complaint}", Assert.Throws<FormatException>(() => new Master(Content).Rows<CardMstRecord>()).Message);
    }

    /// <summary>
    /// The week turns at midnight before Monday. On Sunday the 19th at 23:59 the event has been
    /// over since 22:00, yet its row still shows the week of the 13th, and a minute later that of
    /// the 20th.
    /// </summary>
    [Theory]
    [InlineData("2030-05-13T00:00:00+09:00", 13)]
    [InlineData("2030-05-19T23:59:00+09:00", 13)]
    [InlineData("2030-05-20T00:00:00+09:00", 20)]
    public void What_runs_this_week_runs_every_week(string now, int monday)
    {
        File.WriteAllText(Path.Combine(Content, "master", "quest_event.csv"),
            "# a remark\nname,startTime,endTime\nmonday,monday,monday+6 22:00\n");
        var master = new Master(Content, DateTimeOffset.Parse(now, CultureInfo.InvariantCulture));
        var row = Assert.Single(master.Rows<QuestEventMstRecord>());
        Assert.Equal(("monday", new DateTime(2030, 5, monday), new DateTime(2030, 5, monday + 6, 22, 0, 0)),
            (row.name, row.startTime, row.endTime));
        // The file is the same for both, only the week differs. The version has to follow the
        // worked-out dates, or clients would keep last week's times.
        var earlier = new Master(Content, DateTimeOffset.UnixEpoch);
        Assert.NotEqual(earlier.Version(typeof(QuestEventMstRecord)), master.Version(typeof(QuestEventMstRecord)));
    }
}
