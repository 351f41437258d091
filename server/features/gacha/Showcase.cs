/*
 * Builds the answer for the lottery's first page from the offers that stand before the player.
 * Lists about single offers use them all, while lists about series use the first offer of each
 * series. Pickups come from their own rows, but raised cards come from Odds, so they agree with
 * what is rolled.
 */
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Gacha;

namespace Server.Lottery;

/// What the lottery's first page shows.
static class Showcase
{
    public const int Medal = 5, BonusItem = 34;

    const string Notes = """
        ・カードは1枚ずつ、提供割合のとおりに抽選されます。
        ・同じカードが出ることもあります。
        ・前に引いた結果で、次の割合が変わることはありません。
        ・おまけと所持数を超えたカードは、プレゼントボックスへ送られます。
        ・途中でゲームを閉じても、引いたカードはなくなりません。
        ・1日の回数は、毎日0:00に戻ります。
        """;

    /// In the order of their ids, which begin at 1.
    static readonly string[] groups = ["ピックアップ", "イベント", "レア", "チケット"];

    /// <summary>
    /// Expects offers as Offer.Running yields them: a birthday offer must come with a running
    /// birthday, since Birthday.At is taken to be set for it.
    /// </summary>
    public static GetGachaTopRes Of(Call call, IReadOnlyList<Offer> offers)
    {
        // Offers of one series, such as a single and a tenfold draw, would otherwise repeat its
        // pickups and raised cards. The member, too, is that of the series' first offer.
        var leaders = offers.DistinctBy(offer => offer.Series).ToArray();
        return new()
        {
            gachaGroupList = [.. groups.Select((name, i) => new GachaGroupRecord { gachaGroupId = i + 1, name = name, priority = i + 1 })],
            gachaSeriesList = [.. leaders.Select(offer => offer.SeriesRecord)],
            gachaList = [.. offers.Select(offer => offer.Describe(call))],
            gachaPickupList = [.. leaders.SelectMany(offer => Pickups(call, offer))],
            gachaPickupCardList = [.. leaders.SelectMany(offer => RaisedCards(call, offer))],
            gachaBirthdayDataList = [.. leaders.Where(offer => offer.IsBirthday)
                .Select(offer => Birthday.At(call)!.Describe(call, offer.Row.gachaSeriesMstId))],
            medalInfo = new() { itemMstId = Medal },
            bonusItemInfo = new() { itemMstId = BonusItem },
            gachaTopNoticeMessage = Notes,
        };
    }

    /// <summary>
    /// An offer about no member shows every running pickup of its series. One with a member keeps
    /// just the pickups whose card is hers, highest priority first.
    /// </summary>
    static IEnumerable<GachaPickupDataRecord> Pickups(Call call, Offer offer) =>
        from row in call.Master.Rows<GachaPickupMstRecord>()
        where row.gachaSeriesMstId == offer.Row.gachaSeriesMstId && call.Calendar.Runs(row.startTime, row.endTime)
        where offer.Member == 0 || call.Master.Row<CardMstRecord>(row.objectId).qira == offer.Member
        orderby row.priority descending
        select new GachaPickupDataRecord
        {
            gachaPickupMstId = row.gachaPickupMstId,
            gachaGroupId = offer.Series.gachaGroupId,
            gachaSeriesMstId = offer.Row.gachaSeriesMstId,
        };

    /// <summary>
    /// Empty unless the row raises a member's rate, because Odds marks lots as raised in that case
    /// alone.
    /// </summary>
    static IEnumerable<GachaPickupCardRecord> RaisedCards(Call call, Offer offer) =>
        from lot in Odds.Of(call.Master, offer.Row, offer.Member).Usual.Lots
        where lot.IsRaised
        orderby lot.Card.rare descending
        select new GachaPickupCardRecord
        {
            gachaSeriesMstId = offer.Row.gachaSeriesMstId,
            objectId = lot.Card.id,
            qiraMemberMstId = offer.Member,
        };
}
