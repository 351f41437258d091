/*
 * Builds two HTML pages about the member whose id is in the query: the rewards of the love levels,
 * and a letter of thanks for a gold medal. Both look the member up with MemberOf, answer with
 * Nobody if there is none, and otherwise pass a title and a body to Page. Page inserts both as
 * they are, so names and letters have to be encoded before.
 */
using System.Globalization;
using System.Text;
using Duzoru.Config;
using Duzoru.Data.Mst;
using static System.Net.WebUtility;

namespace Server.Members;

/// <summary>
/// Without Writers, a letter suits any member.
/// </summary>
sealed record MedalLetterMstRecord(int[]? Writers, string Letter);

/// The pages about one member, whom the address names.
static class MemberPages
{
    /// <summary>
    /// Shared with AwardCalls, which builds the link to this page from it.
    /// </summary>
    public const string ThanksPath = "/web/orvend/thanks";

    [Answers("/web/love_point/reward_list")]
    static Document Rewards(Call call)
    {
        if (MemberOf(call) is not { } member) return Nobody();
        var level = new Love(call).With(member.qiraMemberMstId).Level;
        var rows = call.Master.Rows<LovePointRewardMstRecord>().Select(reward =>
        {
            var (name, picture) = Describe(call.Master, reward);
            // At level 4, a reward for level 6 shows that 2 are left.
            var state = reward.level <= level ? """<font color="#ff4f8b"><b>達成！</b></font>""" : $"あと{reward.level - level}";
            var words = $"{HtmlEncode(name)}<br>×{reward.num}";
            return $"<tr><td><b>Lv.{reward.level}</b><br>{state}</td><td>{picture}</td><td>{words}</td></tr>";
        });
        return Page("親密度のごほうび", $"""
            <h1>{HtmlEncode(member.name)}</h1>
            <p>いまの親密度は <b>Lv.{level}</b> っす。推しメンにしてクエストをクリアすると上がって、ごほうびはプレゼントボックスに届くっす。</p>
            <table>{string.Concat(rows)}</table>
            """);
    }

    /// Opens in the player's own browser, which knows no session.
    [Answers(ThanksPath)]
    static Document Thanks(Call call)
    {
        if (MemberOf(call) is not { } member) return Nobody();
        // Comparing with false lets null through as well. The first fitting row wins, so a letter
        // for anybody hides those after it, and First throws if none fits.
        var letter = call.Master.Rows<MedalLetterMstRecord>()
            .First(row => row.Writers?.Contains(member.qiraMemberMstId) != false).Letter;
        return Page("ゴールド勲章、おめでとう！", $"""
            <h1>ゴールド勲章、おめでとう！</h1>
            <p>{HtmlEncode(letter).Replace("\n", "</p><p>", StringComparison.Ordinal)}</p>
            <p><b>{HtmlEncode(member.name)}</b> より</p>
            """);
    }

    /// <summary>
    /// Null for a missing id, for one that is no number and for one that no member has.
    /// </summary>
    static QiraMemberMstRecord? MemberOf(Call call) =>
        int.TryParse(call.Query.GetValueOrDefault("qiraMemberMstId"), CultureInfo.InvariantCulture, out var id)
            ? call.Master.Find<QiraMemberMstRecord>(id)
            : null;

    /// <summary>
    /// The "is var" patterns match whatever they get and only name the row. Types without a case of
    /// their own show as crystals.
    /// </summary>
    static (string? Name, string Picture) Describe(Master master, LovePointRewardMstRecord reward) => (ObjectType)reward.objectType switch
    {
        ObjectType.Item when master.Row<ItemMstRecord>(reward.objectId) is var item => (item.name, Picture(item.resourceName, 80)),
        ObjectType.Card when master.Row<CardMstRecord>(reward.objectId) is var card => (card.name, Picture(card.img, 60)),
        ObjectType.Money => ("ゴールド", Picture("common_gold", 80)),
        _ => ("クリスタル", Picture("common_crystal", 80)),
    };

    /// <summary>
    /// Turns "common_gold" into "picture:common/gold".
    /// </summary>
    static string Picture(string? resourceName, int width) =>
        $"""<img src="picture:{resourceName?.Replace('_', '/')}" width="{width}" height="80">""";

    static Document Nobody() => Page("見つかりません", "<h1>見つからないっす…</h1><p>そのメンバーはいないみたいっす。</p>");

    static Document Page(string title, string body) => new("text/html; charset=utf-8", Encoding.UTF8.GetBytes(
        $"""<!DOCTYPE html><html lang="ja"><head><meta charset="utf-8"><title>{title}</title></head><body>{body}</body></html>"""));
}
