/*
 * Shows a debug page with the caller's state in one table and the server's clock and seed in
 * another. Page asks for OfCoach only when the call has a player, as those rows read the player's
 * data.
 */
using System.Net;
using System.Text;
using Server.Cards;
using Server.Tutorial;

namespace Server.Debugging;

/// What the server knows of the caller. It only shows, and goes by the session: the id in its address is anybody's to write.
static class CoachPage
{
    [Answers("/web/debug/index", Debug = true)]
    static Document Page(Call call) => new("text/html; charset=utf-8", Encoding.UTF8.GetBytes($"""
        <!DOCTYPE html>
        <html lang="ja"><head><meta charset="utf-8"><title>DebugTool</title></head><body>
        {(call.HasPlayer ? Table(OfCoach(call)) : "<p>だれもログインしていません</p>")}
        {Table([("サーバーの時刻", $"{call.Now:yyyy/MM/dd HH:mm:ss}"), ("シード", call.Server.Options.Seed)])}
        </body></html>
        """));

    static (string, object?)[] OfCoach(Call call) =>
    [
        ("ID", call.UserId), ("名前", call.Me.Name), ("レベル", call.Me.Level), ("体力", new Stamina(call).Left),
        ("ゴールド", call.Held(Reward.Gold(0))), ("クリスタル", call.Held(Reward.Crystals(0))),
        ("カード", call.Player.Get<CardBox>().Cards.Count), ("プレゼント", new Presents(call).Waiting.Count()),
        ("ギルド", call.Me.Guild?.Name ?? "なし"), ("チュートリアル", new Way(call).Step),
    ];

    /// <summary>
    /// Values are escaped because some, such as names, may hold markup characters. Row names go in
    /// as they are, so they should stay literals.
    /// </summary>
    static string Table((string Name, object? Value)[] rows) =>
        $"<table>{string.Concat(rows.Select(row => $"<tr><th>{row.Name}</th><td>{Escape(row.Value)}</td></tr>"))}</table>";

    /// <summary>
    /// The interpolation turns null into an empty string, so a missing value gives an empty cell.
    /// </summary>
    static string Escape(object? value) => WebUtility.HtmlEncode($"{value}");
}
