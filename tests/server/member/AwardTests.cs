/*
 * Follows a member's award through its medals, ranks, closing and report. Points are added on the
 * server through Awards, while the standing is read back from the address get_orvend_top, so both
 * the counting and the reply are covered. Running takes the newest award from that reply. Time
 * passes only when a test advances the clock, and several results depend on a day or a login
 * having gone by.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Server;
using Server.Members;

namespace Tests;

public class AwardTests : InTown
{
    [Fact]
    public async Task Medals_come_step_by_step_and_each_pays_once()
    {
        await Enter();
        (int Gain, int Medal, int View, int Max, int Crystals)[] steps =
            [(999, 0, 999, 1000, 0), (1, 1, 0, 5000, 50), (18_999, 2, 13_999, 14_000, 150), (9000, 3, 14_000, 14_000, 450),
                (1, 3, 14_000, 14_000, 450)];
        // The gains add up from step to step: 999, 1000, 19,999, 28,999 and 29,000 points. The
        // view shows only what was gained since the last medal, so 19,999 less 1000 and 5000
        // leaves 13,999 of 14,000. After the third medal it stays full. The crystals are a running
        // total too, 50, then 100 and 300 more, and the last step adds none.
        foreach (var step in steps)
        {
            Gain(step.Gain);
            var now = await Running();
            var paid = Do(call => new Presents(call).Waiting.Where(present => present.comment!.Contains("勲章")).Sum(present => present.num));
            Assert.Equal(step, (step.Gain, (int)now["orvendType"]!, (int)now["viewPoint"]!, (int)now["maxPoint"]!, paid));
        }
        // The total goes on past the last medal and is sent as text with a separator.
        Assert.Equal("29,000", (string?)(await Running())["userPoint"]);
    }

    [Fact]
    public async Task A_favourite_in_the_deck_brings_a_tenth_more_and_the_rank_waits_for_the_mornings_count()
    {
        await Enter();
        // The bonus is a percentage: 80 points and a tenth of them make 88.
        var told = Do(call => new Awards(call).CountClear(stamina: 8, call.Me.QuestDeck))!;
        Assert.Equal((88, 10), (told.point, told.bonusValue));
        Assert.Equal(0, (int)(await Running())["rank"]!);

        Clock.Advance(TimeSpan.FromDays(1));
        var rank = (int)(await Running())["rank"]!;
        // Even this many points leave today's rank alone. It is worked out anew only when the next
        // day has come, and then it is 1.
        Gain(100_000);
        Assert.InRange(rank, 150, 301);
        Assert.Equal(rank, (int)(await Running())["rank"]!);
        Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(1, (int)(await Running())["rank"]!);
    }

    [Fact]
    public async Task A_quarter_and_a_year_turn_in_a_running_server()
    {
        await Enter(AccountKind.Leader);
        (string At, int Running, bool IsFinal)[] moments =
        [
            ("2030-03-24 23:59:30", 20301, false), ("2030-03-25", 0, false), ("2030-03-27", 0, true), ("2030-04-01", 20302, true),
            ("2031-01-01", 20311, true),
        ];
        // The clock is moved by the distance to the moment before, so the rows must stay in the
        // order of time. Between the closing of one award and the start of the next the running id
        // is 0.
        var now = Wednesday;
        foreach (var moment in moments)
        {
            var next = DateTime.Parse(moment.At, CultureInfo.InvariantCulture);
            Clock.Advance(next - now);
            now = next;
            var top = await Top();
            var winter = top["orvendDataList"]!.AsArray().Single(award => (int)award!["orvendMstId"]! == 20301)!;
            Assert.Equal(moment, (moment.At, (int)top["orvendMstId"]!, (bool)winter["isFinish"]!));
            // The address of the result is filled exactly when the award is final and is empty
            // until then.
            Assert.Equal(moment.IsFinal, (string?)winter["url"] != "");
        }
    }

    [Theory]
    [InlineData(AccountKind.Veteran, 5, 2)]
    [InlineData(AccountKind.Leader, 1, 3)]
    public async Task A_report_is_offered_once_a_login_until_it_was_seen(AccountKind player, int days, int medal)
    {
        await Enter(player);
        Assert.Null(Offer());
        Clock.Advance(TimeSpan.FromDays(days));
        Assert.Equal(medal, Offer());
        Assert.Null(Offer());

        // A restart brings a new login and with it the offer again, but once the report was marked
        // as seen, another restart brings nothing.
        await Restart();
        Assert.Equal(medal, Offer());
        await Visitor.Call("/api/orvend/set_orvend_report", new { orvendQiraMemberMstId = 20301, orvendType = medal });
        await Restart();
        Assert.Null(Offer());

        // Asking is not without effect: an offer that was returned once is held back for the rest
        // of the login, so each call here counts.
        int? Offer() => Do(call => new Awards(call).OfferReport()?.orvendType);
    }

    [Theory]
    [InlineData(AccountKind.Regular, 0.5, 1)]
    [InlineData(AccountKind.Leader, 0.001, 0.02)]
    public async Task The_prepared_accounts_stand_where_they_are_said_to(AccountKind player, double from, double to)
    {
        await Enter(player);
        var now = await Running();
        // The share of players up to her place, so smaller is better. Without the cast to double
        // the division would drop the fraction.
        Assert.InRange((double)(int)now["rank"]! / (int)now["joinNum"]!, from, to);
    }

    [Theory]
    [InlineData(1, "よろしくね！")]
    [InlineData(4, "お待ちしますわ。")]
    [InlineData(9, "よろしくお願いします！")]
    public async Task Each_member_thanks_for_the_gold_medal_in_her_own_tone(int member, string end)
    {
        await Enter();
        var address = new Call(Server, MemberPages.ThanksPath, null, null)
        {
            Query = new Dictionary<string, string> { ["qiraMemberMstId"] = $"{member}" },
        };
        // The page is run straight from the call book, with the member given in the query. The
        // closing tag in the check makes sure that the words end a paragraph.
        var page = (Document)Server.World.Run(() => CallBook.All[MemberPages.ThanksPath].Run(address, _ => null), false)!;
        Assert.Contains($"{end}</p>", Encoding.UTF8.GetString(page.Content.Span), StringComparison.Ordinal);
    }

    /// <summary>
    /// Needs an award that is under way, since Running is used without a check for null.
    /// </summary>
    void Gain(int points) => Do(call => new Awards(call) is var awards ? awards.Add(awards.Running!, points) : null);

    async Task<JsonNode> Top() => (await Visitor.Call("/api/orvend/get_orvend_top")).Payload!;

    /// <summary>
    /// Relies on the newest award standing last in the list.
    /// </summary>
    async Task<JsonNode> Running() => (await Top())["orvendDataList"]!.AsArray()[^1]!;
}
