/*
 * Turns the lottery's rows into what one player can see and pay. Running keeps the rows that are
 * open now and settles whose member and which end apply to them. Describe then adds the player's
 * own draw counts and ticket stock from the same call, so an Offer holds no counts itself.
 */
using Duzoru.Config.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;

namespace Server.Lottery;

/// A row of the lottery as it stands before one player now.
/// <param name="Member">The favourite, or who has her birthday, where the row is about one; else 0.</param>
/// <param name="End">Unset for one that stays.</param>
sealed record Offer(GachaMstRecord Row, GachaSeriesMstRecord Series, int Member, DateTime End)
{
    const int PaidWithItem = 2;

    public int Id => Row.gachaMstId;
    public bool IsBirthday => Row.gachaType == (int)GachaType.Birthday;
    public bool TakesTickets => Row.payType == PaidWithItem;
    public Reward Price => TakesTickets ? Reward.Item(Row.payItemId, Row.price) : Reward.Crystals(Row.price);

    public GachaSeriesDataRecord SeriesRecord =>
        new() { gachaSeriesMstId = Series.gachaSeriesMstId, gachaGroupId = Series.gachaGroupId, qiraMemberMstId = Member };

    /// <summary>
    /// Works while it is enumerated, so going through the result twice reads the rows and the
    /// birthday twice. A birthday row takes its member and end from the running birthday and is
    /// left out when there is none.
    /// </summary>
    public static IEnumerable<Offer> Running(Call call)
    {
        var birthday = Birthday.At(call);
        foreach (var row in call.Master.Rows<GachaMstRecord>().Where(row => call.Calendar.Runs(row.startTime, row.endTime)))
        {
            var member = row.isFavoriteMemberRateUp == 1 ? call.User.favoriteQiraMember1 : 0;
            // An end in the year of Calendar.Never or later becomes the default date, which means
            // the offer stays.
            var end = row.endTime.Year >= Calendar.Never.Year ? default : row.endTime;
            var offer = new Offer(row, call.Master.Row<GachaSeriesMstRecord>(row.gachaSeriesMstId), member, end);
            if (!offer.IsBirthday) yield return offer;
            else if (birthday != null) yield return offer with { Member = birthday.Member, End = birthday.End };
        }
    }

    public GachaDataRecord Describe(Call call)
    {
        var draws = call.Player.Get<DrawBook>();
        return new()
        {
            gachaMstId = Id,
            gachaGroupId = Series.gachaGroupId,
            gachaSeriesMstId = Series.gachaSeriesMstId,
            drawTotalCount = draws.Total.GetValueOrDefault(Id),
            drawDailyCount = draws.On(call.Calendar.Today, Id),
            itemNum = TakesTickets ? call.Held(Price) : 0,
            qiraMemberMstId = Member,
            endTime = End,
        };
    }
}
