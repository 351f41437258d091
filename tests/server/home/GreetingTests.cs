/*
 * Checks what a player is told on coming home: poster, guild reminder, hall, music, talk and news.
 * A test enters with an account, and those about time then restart at a moment counted from
 * Wednesday and read the reply of ComeHome. State carries over between visits of one test, so what
 * was reported earlier decides what is offered later. WatchReport must therefore run between
 * homecomings where an awards report would otherwise come again.
 */
using System.Text;
using Duzoru.Data.Mst;
using Server;
using Server.Halls;
using Server.Home;
using static Duzoru.Net.Http.MyPage.MyPageApi;

namespace Tests;

public class GreetingTests : AtHome
{
    /// <summary>
    /// A report succeeds for the poster that is due or was already reported. On day 4 poster 3 is
    /// due: reporting 5 is refused and leaves 3 due, reporting 3 clears it, and reporting 3 once
    /// more still succeeds with nothing due. On day 20 poster 14 comes without 7 having been shown,
    /// and reporting 7 on day 30 is refused.
    /// </summary>
    [Fact]
    public async Task The_packs_poster_comes_until_it_is_reported()
    {
        await Enter();
        (int Day, int? Due, int Reported, bool Success)[] visits =
            [(2, null, 3, false), (4, 3, 5, false), (4, 3, 3, true), (4, null, 3, true), (20, 14, 14, true), (30, null, 7, false)];
        foreach (var visit in visits)
        {
            await Restart(Wednesday.AddDays(visit.Day));
            var due = (await ComeHome()).appealHelpPack?.viewDayNum;
            var report = await Ask<SetAppealHelpPackRes>(SetAppealHelpPackUrl, new { viewDayNum = visit.Reported });
            Assert.Equal(visit, (visit.Day, due, visit.Reported, report.success));
        }
    }

    [Fact]
    public async Task Each_day_of_the_week_has_one_poster()
    {
        await Enter();
        // Starts at midnight two days before Wednesday and takes 28 moments six hours apart. The
        // end is exclusive, so a poster that ends when the next begins isn't counted twice.
        for (var hour = 0; hour < 7 * 24; hour += 6)
        {
            var moment = Wednesday.Date.AddDays(-2).AddHours(hour);
            Assert.Single(Server.Master.Rows<AppealMstRecord>(), poster => poster.startTime <= moment && moment < poster.endTime);
        }
    }

    /// <summary>
    /// Days 0 to 6 hold one login each, and days 3 and 6 remind. The second homecoming of the same
    /// login must stay silent, even after the report has been watched.
    /// </summary>
    [Fact]
    public async Task Without_a_guild_she_is_reminded_after_a_login_every_third_day()
    {
        await Enter(AccountKind.Regular);
        List<int> reminded = [];
        for (var day = 0; day <= 6; day++)
        {
            await Restart(Wednesday.AddDays(day));
            var home = await ComeHome();
            if (home.isGuildJoinRemind) reminded.Add(day);
            await WatchReport(home);
            Assert.False((await ComeHome()).isGuildJoinRemind);
        }
        Assert.Equal([3, 6], reminded);
    }

    [Fact]
    public async Task An_awards_report_leaves_the_reminder_to_the_next_login()
    {
        await Enter(AccountKind.Regular);
        // Both logins fall on day 5. The first carries the report and no reminder; once that
        // report is watched, the second carries the reminder and no report.
        foreach (var isReport in new[] { true, false })
        {
            await Restart(Wednesday.AddDays(5));
            var home = await ComeHome();
            Assert.Equal((isReport, !isReport), (home.orvendData != null, home.isGuildJoinRemind));
            await WatchReport(home);
        }
    }

    [Fact]
    public async Task The_hall_and_the_talk_follow_the_clock()
    {
        // Hours count from Wednesday's midnight and run past 24: 28 is four in the morning of the
        // next day, 72 + 19 is the evening three days later. Hall and talk change at different
        // hours: from 17 to 18 the hall turns to night while the talk stays 13.
        await Enter(AccountKind.Leader);
        (int Hours, string? Hall, string? Music, int Talk)[] times =
        [
            (17, "DefaultDaytime", "bgm_common_001", 13), (18, "DefaultNight", "bgm_common_002", 13),
            (28, "DefaultNight", "bgm_common_002", 15), (30, "DefaultDaytime", "bgm_common_001", 11),
            (72 + 19, "Festival", "bgm_common_002", 14),
        ];
        foreach (var time in times)
        {
            await Restart(Wednesday.Date.AddHours(time.Hours));
            var home = await ComeHome();
            // Single also proves that exactly one of the types 11 to 15 is sent at a time.
            var talk = home.commentType.Single(type => type is >= 11 and <= 15);
            Assert.Equal(time, (time.Hours, home.eventName, home.myPageBgmSetting!.cueName, talk));
            Assert.Contains(10, home.commentType);
            Assert.InRange(home.commentType.Length, 2, 5);
            Assert.InRange(home.guildMemberRanking, 1, Guild.MostMembers);
        }
    }

    [Fact]
    public async Task The_favourite_tells_a_guilds_master_of_applications_for_as_long_as_they_wait()
    {
        const int guildTalk = 6;
        await Enter(AccountKind.Leader);
        Assert.Contains(guildTalk, (await ComeHome()).commentType);
        // Ends all waiting applications, since the predicate accepts each one; the talk must
        // vanish with the last.
        Do(call => Doorstep.Of(call).End(_ => true));
        Assert.DoesNotContain(guildTalk, (await ComeHome()).commentType);
    }

    [Fact]
    public async Task Every_news_that_a_row_names_has_its_page()
    {
        await Enter();
        // Series rows name their news inside an address. Splitting at '=' and '&' leaves the first
        // parameter's value as the second piece, so "page?id=12&x=1" gives 12. Zero names no page
        // and is dropped.
        var named = Server.Master.Rows<BannerMstRecord>().Select(row => row.announceMstId)
            .Union(Server.Master.Rows<GachaSeriesMstRecord>().Select(row => int.Parse(row.announceUrl!.Split('=', '&')[1], null)))
            .Union(Server.Master.Rows<GvgEventMstRecord>().Select(row => row.announceMstId))
            .Union(Server.Master.Rows<GvgWarmootMstRecord>().Select(row => row.announceMstId))
            .Union(Server.Master.Rows<AnnounceMstRecord>().Select(row => row.AnnounceMstId)).Where(id => id != 0);
        // A page fails if it holds the not-found text or an opening brace. The ids below must get
        // the not-found text instead, also the one shaped like a path and the empty one.
        Assert.All(named, id => Assert.DoesNotMatch("見つからない|\\{", Page($"{id}")));
        Assert.All((string[])["999", "../legal/terms", ""], id => Assert.Contains("見つからない", Page(id), StringComparison.Ordinal));

        string Page(string id)
        {
            // Runs the page's handler directly from the call book, without a web request, and
            // reads the document's bytes as UTF-8.
            var call =
                new Call(Server, "/web/announce/body", null, null) { Query = new Dictionary<string, string> { ["announceMstId"] = id } };
            return Encoding.UTF8.GetString(((Document)CallBook.For(call.Path, Server.Options)!.Run(call, _ => null)!).Content.Span);
        }
    }

    /// As the client does before it plays the report: until then it is offered again.
    async Task WatchReport(GetMyPageInfoRes home)
    {
        if (home.orvendData is { } report)
            await Visitor.Call("/api/orvend/set_orvend_report", new { report.orvendQiraMemberMstId, report.orvendType });
    }
}
