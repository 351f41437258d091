/*
 * Serves the award page and keeps track of its reports. Top picks the awards to show and has
 * Describe join the player's entry, the ranks at the latest count and the medal into one row each.
 * Seen passes a report that was opened on to Awards.MarkSeen, and OfferAgain clears the offers at
 * login, so that a report still unseen can be offered once more.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Duzoru.Data.OrvendAward;

namespace Server.Members;

static class AwardCalls
{
    /// <summary>
    /// Counted from an award's end. Until then it isn't shown as finished, and gold has no link to
    /// the letter.
    /// </summary>
    const int DaysUntilFinal = 2;

    /// A player has one entry in an award, under the award's own number.
    sealed record Report(int OrvendQiraMemberMstId, int OrvendType);

    /// The running award and all before it since the player began, also those that she took no part in.
    [Answers("/api/orvend/get_orvend_top")]
    static object Top(Call call)
    {
        var (awards, began) = (new Awards(call), call.User.tutorialFinishTime);
        var running = awards.Running;
        // While tutorialFinishTime is unset, only the running award passes. Otherwise an award
        // that ended before that time is left out.
        var hers = call.Master.Rows<OrvendMstRecord>()
            .Where(award => award == running || began != default && began <= award.endTime && award.startTime <= call.Now.DateTime);
        return new
        {
            orvendMstId = running?.orvendMstId ?? 0,
            orvendDataList = hers.Select(award => Describe(call, award, awards.Entry(award.orvendMstId))).ToArray(),
        };
    }

    [Answers("/api/orvend/set_orvend_report", Changes = true)]
    static object Seen(Call call, Report report)
    {
        new Awards(call).MarkSeen(report.OrvendQiraMemberMstId, report.OrvendType);
        return new { success = true, message = "" };
    }

    [Hears(Deed.LoggedIn)]
    static void OfferAgain(Call call, Announcement login) => call.Player.Get<AwardBook>().Offered.Clear();

    static OrvendTopRecord Describe(Call call, OrvendMstRecord award, AwardEntry? entry)
    {
        var points = entry?.Points ?? 0;
        // Without an entry, the present first favourite stands in.
        var member = entry?.Member ?? call.User.favoriteQiraMember1;
        var ranks = new AwardRanks(call, award);
        var medal = Medal.Of(points);
        var gauge = Medal.Gauge(points);
        // The rank uses the points at the count, not those shown. With 300 at the count and 200
        // gained since, the page shows 500 but ranks 300.
        var counted = entry?.PointsAt(ranks.Time) ?? 0;
        var final = award.endTime.AddDays(DaysUntilFinal);
        var isFinal = final <= call.Now.DateTime;
        return new()
        {
            orvendMstId = award.orvendMstId,
            orvendQiraMemberMstId = award.orvendMstId,
            qiraMemberMstId = member,
            startTime = award.startTime,
            endTime = award.endTime,
            bronzePoint = Text(Medal.Bronze.Points),
            silverPoint = Text(Medal.Silver.Points),
            goldPoint = Text(Medal.Gold.Points),
            userPoint = Text(points),
            memberPoint = Text(points),
            orvendType = medal.Type,
            viewPoint = gauge.View,
            maxPoint = gauge.Max,
            rank = ranks.RankOf(counted),
            joinNum = ranks.Fellows.Length + (counted > 0 ? 1 : 0),
            aggregateTime = ranks.Time,
            isFinish = isFinal,
            newBadgeStartTime = final,
            // without a certificate: the player's own browser doesn't know ours
            url = isFinal && medal == Medal.Gold
                ? $"http://{call.Server.FilesDomain}{MemberPages.ThanksPath}?qiraMemberMstId={member}" : "",
        };
    }

    /// <summary>
    /// Clients get points as text with separators: 15800 becomes "15,800".
    /// </summary>
    static string Text(int points) => points.ToString("N0", CultureInfo.InvariantCulture);
}
