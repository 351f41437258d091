/*
 * Serves the notices as web pages and tells the home greeting which of them are new. Posted picks
 * the rows whose time has come, and both Fresh and Index build on it. Index links each row to
 * Body, which reads the notice's own file, fills in this week's days and adds the way back. Both
 * pages leave through Html as UTF-8.
 */
using System.Globalization;
using System.Net;
using System.Text;

namespace Server.Home;

/// A row of announce.csv. Its page is content/pages/announce/(id).html.
sealed record AnnounceMstRecord(int AnnounceMstId, string Title, DateTime StartTime, string? Banner);

/// The town's notice board.
static class NewsPages
{
    const int FreshDays = 3, MostPictured = 3;
    /// <summary>
    /// Begins with Sunday because DayOfWeek does, and Date uses that number as the index: Wednesday
    /// is 3 and gives 水.
    /// </summary>
    const string Weekdays = "日月火水木金土";

    public static IEnumerable<int> Fresh(Call call) => Posted(call).Where(row => IsFresh(call, row)).Select(row => row.AnnounceMstId);

    [Answers("/web/announce/")]
    [Answers("/web/announce/index")]
    static Document Index(Call call)
    {
        var rows = Posted(call).ToList();
        // Rows come newest first, so the newest three with a banner get a picture. With banners on
        // A, C, D and E but not on B, the pictures go to A, C and D, while B and E fall to the
        // plain list.
        var pictured = rows.Where(row => !string.IsNullOrEmpty(row.Banner)).Take(MostPictured).ToList();
        var latest = pictured.Select(row =>
            $"""<p><a href="{LinkTo(row)}"><img src="picture:home/banner/{row.Banner}" width="600" height="150"></a>{Line(row)}</p>""");
        var others = rows.Except(pictured).Select(row => $"<li>{Line(row)}</li>");
        return Page("お知らせ", $"<h1>こだま町のお知らせ</h1>{string.Concat(latest)}<h2>そのほかのお知らせ</h2><ul>{string.Concat(others)}</ul>");

        string Line(AnnounceMstRecord row)
        {
            var mark = IsFresh(call, row) ? """<font color="#ff4f8b"><b>NEW</b></font> """ : "";
            var date = $"""<small><font color="#8a7796">{Date(row.StartTime)}</font></small>""";
            // The title is plain text and gets encoded; mark and date are markup already and must
            // not be.
            return $"""{mark}{date} <a href="{LinkTo(row)}">{WebUtility.HtmlEncode(row.Title)}</a>""";
        }
    }

    /// Pages name the days of this week as {monday} and {sunday}, and the end of the last as {last-sunday}.
    [Answers("/web/announce/body")]
    static Document Body(Call call)
    {
        // A missing or malformed id becomes 0, which leads to the page for lost notices unless a
        // 0.html exists.
        _ = int.TryParse(call.Query.GetValueOrDefault("announceMstId"), CultureInfo.InvariantCulture, out var id);
        var back = call.Query.GetValueOrDefault("isHideBackButton") == "1" ? ""
            : """<p><a href="message://transitionWeb?url=/web/announce/index">ほかのお知らせ</a></p>""";
        if (!File.Exists(FileOf(call, id)))
            return Page("お知らせ", $"<h1>見つからないっす…</h1><p>このお知らせは、風に飛ばされたみたいっす。</p>{back}");
        var monday = call.Calendar.Monday;
        // The file is read at each call, so an edited page shows at once. The link back goes in
        // before `</body>`; a page without exactly that tag gets none.
        return Html(new StringBuilder(File.ReadAllText(FileOf(call, id)))
            .Replace("{monday}", Date(monday)).Replace("{sunday}", Date(monday.AddDays(6)))
            .Replace("{last-sunday}", Date(monday.AddDays(-1)))
            .Replace("</body>", $"{back}</body>").ToString());
    }

    /// The newest first.
    static IEnumerable<AnnounceMstRecord> Posted(Call call) =>
        call.Master.Rows<AnnounceMstRecord>().Where(row => row.StartTime <= call.Now.DateTime).OrderByDescending(row => row.StartTime);

    /// <summary>
    /// The inner `?` and `=` are written as %3F and %3D, so that the id stays part of the `url`
    /// value instead of being read as part of the outer link.
    /// </summary>
    static string LinkTo(AnnounceMstRecord row) => $"message://transitionWeb?url=/web/announce/body%3FannounceMstId%3D{row.AnnounceMstId}";

    /// <summary>
    /// Ends exactly three days after the start, at the same time of day. It doesn't check that the
    /// start has passed, so callers hand it rows from Posted.
    /// </summary>
    static bool IsFresh(Call call, AnnounceMstRecord row) => call.Now.DateTime < row.StartTime.AddDays(FreshDays);

    static string FileOf(Call call, int id) => Path.Combine(call.Server.Options.Content, "pages", "announce", $"{id}.html");

    static string Date(DateTime day) => $"{day.Month}月{day.Day}日({Weekdays[(int)day.DayOfWeek]})";

    /// <summary>
    /// Puts title and body in as they are; text that needs encoding must be encoded before.
    /// </summary>
    static Document Page(string title, string body) =>
        Html($"""<!DOCTYPE html><html lang="ja"><head><meta charset="utf-8"><title>{title}</title></head><body>{body}</body></html>""");

    static Document Html(string text) => new("text/html; charset=utf-8", Encoding.UTF8.GetBytes(text));
}
