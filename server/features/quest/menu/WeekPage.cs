/*
 * Builds the web page with the week's schedule as one HTML string. Page makes a table row for each
 * day from Monday on through Row, then lists the daily practice hours by area. Rows picks the
 * schedule rows of one repeat type, and Area gives the names ready for HTML.
 */
using System.Net;
using System.Text;
using Duzoru.Data.Mst;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Model.QuestOutBattle.QuestScheduleModel;

namespace Server.Quest;

/// This week's practice days and campaigns, from the very rows that open them.
static class WeekPage
{
    /// <summary>
    /// Sunday stands first because DayOfWeek counts from Sunday as 0 and serves as the index. The
    /// length also sets the number of days on the page.
    /// </summary>
    const string Days = "日月火水木金土";

    [Answers("/web/quest/schedule")]
    static Document Page(Call call)
    {
        var week = Enumerable.Range(0, Days.Length).Select(day => Row(call, call.Calendar.Monday.AddDays(day)));
        // Rows with the same area name fall under one heading, so an area with two daily spans
        // shows them side by side, such as 7:00〜8:00、19:00〜20:00.
        var daily = Rows(call, RepeatType.Daily).GroupBy(row => Area(call, row), row =>
            $"{row.everydayStartTime:H:mm}〜{row.everydayEndTime:H:mm}");
        return new("text/html; charset=utf-8", Encoding.UTF8.GetBytes($"""
            <!DOCTYPE html>
            <html lang="ja"><head><meta charset="utf-8"><title>今週のスケジュール</title></head><body>
            <h1>今週のスケジュール</h1>
            <table><tr><th>曜日</th><th>練習日</th><th>キャンペーン</th></tr>{string.Concat(week)}</table>
            <p>キャンペーンは、メインクエストの全ステージが対象っす！</p>
            <h2>毎日開く練習</h2>
            {string.Concat(daily.Select(hours => $"<p><b>{hours.Key}</b><br>{string.Join("、", hours)}</p>"))}
            </body></html>
            """));
    }

    static string Row(Call call, DateTime day)
    {
        // The comparison takes in the time of day, so it marks today only if Monday and Today
        // carry the same one.
        var name = day == call.Calendar.Today ? $"<b>{Days[(int)day.DayOfWeek]}<br>今日</b>" : $"{Days[(int)day.DayOfWeek]}";
        var areas = Rows(call, RepeatType.Weekly).Where(row => Schedules.IsOn(row, day)).Select(row => Area(call, row));
        var campaigns = call.Master.Rows<QuestCampaignMstRecord>().Where(row => row.DayOfWeek == (int)day.DayOfWeek)
            .Select(row => $"{row.FromHour}時〜{row.ToHour}時<br>{Caption(row)}");
        return $"<tr><td>{name}</td><td>{string.Join("<br>", areas)}</td><td>{string.Join("<br>", campaigns)}</td></tr>";
    }

    /// <summary>
    /// Values are percentages, so 200 reads as 2倍. Stamina is the exception: 0 means free, and any
    /// other value reads as half. The last arm takes every type not named above, so a new type
    /// needs its own arm or it is shown as a rare enemy rate.
    /// </summary>
    static string Caption(QuestCampaignMstRecord row) => (CampaignType)row.CampaignType switch
    {
        CampaignType.HalfStamina => row.CampaignValue == 0 ? "消費体力なし" : "消費体力半減",
        CampaignType.DropProbabilityUp => $"ドロップ率{row.CampaignValue / 100}倍",
        CampaignType.DropNumUp => $"ドロップ数{row.CampaignValue / 100}倍",
        CampaignType.GainExpUp => $"コーチExp.{row.CampaignValue / 100}倍",
        CampaignType.GainGoldUp => $"ゴールド獲得量{row.CampaignValue / 100}倍",
        _ => $"レア敵出現率{row.CampaignValue / 100}倍",
    };

    static IEnumerable<QuestScheduleMstRecord> Rows(Call call, RepeatType type) =>
        call.Master.Rows<QuestScheduleMstRecord>().Where(row => row.type == (int)type);

    /// <summary>
    /// The name is encoded here, once, as Page and Row put it into the markup as it is; a missing
    /// name becomes empty text.
    /// </summary>
    static string Area(Call call, QuestScheduleMstRecord row) =>
        WebUtility.HtmlEncode(call.Master.Row<QuestAreaMstRecord>(row.questAreaMstId).name ?? "");
}
