/*
 * Publishes the odds that Odds computes, once as records for the client and once as an HTML page.
 * Both ways go through Tables, which picks one offer of the series and yields the usual odds, then
 * those of the promised last cards if they differ. An unknown series yields no table, and each
 * caller answers that in its own way. Shares stay fractions of 1 until the last step, where they
 * become percentages.
 */
using System.Globalization;
using System.Text;
using Duzoru.Config.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Gacha;
using static System.Net.WebUtility;

namespace Server.Lottery;

/// The published odds of a series, as records and as a page.
static class RateCalls
{
    sealed record Wanted(int GachaSeriesMstId, int QiraMemberMstId);

    [Answers("/api/gacha/get_gacha_rate")]
    static object Rates(Call call, Wanted wanted) => Describe(call.Master, wanted.GachaSeriesMstId, wanted.QiraMemberMstId);

    /// <summary>
    /// Refuses when the series has no offer, which is the one case where Tables yields nothing.
    /// </summary>
    public static GetGachaRateRes Describe(Master master, int series, int member)
    {
        var tables = Tables(master, series, member).ToArray();
        Require.That(tables.Length > 0, "トリベルが見つかりません", NetErrorCode.GACHA_NOT_RATE_DATA);
        return new() { gachaRateDetail = [.. tables.Select(table => Describe(table.Title, table.Odds))] };
    }

    /// <summary>
    /// An unknown series gets a page that says so, not a refusal as in the call for records.
    /// </summary>
    [Answers("/web/gacha/gacha_rate")]
    public static Document Page(Call call)
    {
        // A missing or unreadable number counts as 0. As a member, 0 means that none was named.
        int Asked(string name) => int.TryParse(call.Query.GetValueOrDefault(name), CultureInfo.InvariantCulture, out var id) ? id : 0;
        var tables = Tables(call.Master, Asked("gachaSeriesMstId"), Asked("qiraMemberMstId")).ToArray();
        var body = tables.Length == 0 ? "<h1>見つからないっす…</h1><p>そのトリベルはないみたいっす。</p>" : $"""
            <h1>提供割合</h1>
            {string.Concat(tables.Select(table => $"<h2>{table.Title}</h2>{RarityTable(table.Odds)}"))}
            <p>小数第4位で四捨五入しているので、合計が100%にならないことがあるっす。</p>
            {string.Concat(tables.Select(table => $"<h2>{table.Title}：カードごと</h2>{CardTable(call.Master, table.Odds)}"))}
            """;
        return new("text/html; charset=utf-8", Encoding.UTF8.GetBytes(
            $"""<!DOCTYPE html><html lang="ja"><head><meta charset="utf-8"><title>提供割合</title></head><body>{body}</body></html>"""));
    }

    /// The offers of a series share their table; the largest tells what is promised beyond it.
    static IEnumerable<(string Title, Odds Odds)> Tables(Master master, int series, int member)
    {
        // MaxBy gives null when no row matches. Among equally large offers the first one counts.
        var offer = master.Rows<GachaMstRecord>().Where(row => row.gachaSeriesMstId == series).MaxBy(row => row.repeatCount);
        if (offer == null) yield break;
        var (usual, last, lastCount) = Odds.Of(master, offer, member);
        yield return ("ふつうの1枚", usual);
        // a promise that every card of the table keeps changes nothing
        if (lastCount == 0 || last.Lots.Count == usual.Lots.Count) yield break;
        // An offer of 10 draws that promises one card of rarity 3 or more is titled
        // 10回の最後の1枚（★3以上）.
        var promise = offer.gachaType == (int)GachaType.Birthday ? "主役のカード" : $"★{offer.minRarity}以上";
        yield return ($"{offer.repeatCount}回の最後の{lastCount}枚（{promise}）", last);
    }

    static GachaRateDetailDataRecord Describe(string title, Odds odds) => new()
    {
        rarityRateTitle = title,
        rarityRate = [.. odds.ByRarity.Select(lots => new GachaRarityRateDataRecord
        {
            rarity = lots.Key,
            displayRate = (float)(lots.Sum(lot => lot.Share) * 100),
            objectNum = lots.Count(),
        })],
        objectRarityRate = [.. odds.ByRarity.Select(lots => new GachaObjectRarityRateDataRecord
        {
            rarity = lots.Key,
            objectRateList = [.. lots.Select(Describe)],
        })],
    };

    /// <summary>
    /// rate is the row's own weight, while displayRate is the final chance in percent. If a table
    /// has just two cards of one rarity, both with rate 10, and one is raised, the weights are 50
    /// and 10, so displayRate gives about 83.3 and 16.7 while both rates stay 10.
    /// </summary>
    static GachaObjectRateListDataRecord Describe(Lot lot) => new()
    {
        gachaRateMstId = lot.Row.gachaRateMstId,
        gachaRateId = lot.Row.gachaRateId,
        objectType = lot.Row.objectType,
        objectId = lot.Card.id,
        objectLevel = lot.Row.objectLevel,
        rate = lot.Row.rate,
        qiraMemberMstId = lot.Card.qira,
        isFavoriteMemberRateUp = lot.IsRaised ? 1 : 0,
        rarity = lot.Card.rare,
        displayRate = (float)(lot.Share * 100),
    };

    static string RarityTable(Odds odds) => Table("レアリティ", "種類", odds.ByRarity.Select(lots =>
        ($"<b>★{lots.Key}</b>", $"{lots.Count()}種類", lots.Sum(lot => lot.Share))));

    /// <summary>
    /// Names are encoded here, before the raised ones get their markup, because Table would not do
    /// it. Within a rarity the likeliest cards come first.
    /// </summary>
    static string CardTable(Master master, Odds odds) => Table("シリーズ", "メンバー",
        from lots in odds.ByRarity
        from lot in lots.OrderByDescending(lot => lot.Share)
        let series = HtmlEncode(master.Row<SeriesMstRecord>(lot.Card.series).name)
        let name = HtmlEncode(lot.Card.name)
        select ($"★{lots.Key} {series}", lot.IsRaised ? $"""<font color="#ff4f8b"><b>{name}</b></font>""" : name, lot.Share));

    /// <summary>
    /// Puts the cells in as they are, so callers must encode text from the rows. Share is a
    /// fraction: 0.03 is shown as 3.000%, with a decimal point whatever the server's culture.
    /// </summary>
    static string Table(string first, string second, IEnumerable<(string First, string Second, double Share)> rows) =>
        $"<table><tr><th>{first}</th><th>{second}</th><th>割合</th></tr>" + string.Concat(rows.Select(row =>
            FormattableString.Invariant($"<tr><td>{row.First}</td><td>{row.Second}</td><td>{row.Share * 100:F3}%</td></tr>"))) + "</table>";
}
