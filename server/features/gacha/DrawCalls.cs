/*
 * Shows the running offers and carries out draws from them. Exec finds the offer that the client
 * means among those now running, and Draw checks its limits, takes the price, rolls the cards and
 * lets a Haul hand them over. Only then is the draw counted and announced, and the answer put
 * together from the haul.
 */
using Duzoru.Net.Http.Gacha;
using Server.Shop;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Lottery;

static class DrawCalls
{
    const int MedalsACard = 5, RarityOfJoy = 5;

    /// <summary>
    /// All three values must match, since one offer's id alone doesn't settle the type and the
    /// member.
    /// </summary>
    sealed record Wish(int GachaMstId, int GachaType, int QiraMemberMstId);

    [Answers("/api/gacha/get_gacha_top")]
    static object Top(Call call) => Showcase.Of(call, [.. Offer.Running(call)]);

    [Answers("/api/gacha/gacha_exec", Changes = true)]
    static object Exec(Call call, Wish wish) => Draw(call, Offer.Running(call)
        .FirstOrDefault(offer => (offer.Id, offer.Row.gachaType, offer.Member) == (wish.GachaMstId, wish.GachaType, wish.QiraMemberMstId))
        .OrRefuse("このトリベルはいま開催されていません", GACHA_NOT_DATA));

    static GachaExecRes Draw(Call call, Offer offer)
    {
        var (row, counts) = (offer.Row, offer.Describe(call));
        // A limit below 1 means that there is none.
        Require.That(row.limitedCount < 1 || counts.drawTotalCount < row.limitedCount, "このトリベルは引き終わりました", GACHA_LIMITED_COUNT_FAILED);
        Require.That(row.dailyLimitedCount < 1 || counts.drawDailyCount < row.dailyLimitedCount, "今日のぶんは引き終わりました",
            GACHA_DAILY_LIMITED_COUNT_FAILED);
        // Paid only once both limits hold, and before any card is given.
        call.Pay(offer.Price, "トリベル", offer.TakesTickets ? GACHA_USE_ITEM_FAILED : GACHA_COIN_SHORTAGE);

        var haul = new Haul(call, offer);
        // Noted on each card, but sent as one present for the whole draw: ten cards bring 50.
        var medals = row.isMedalAdd == 1 ? MedalsACard : 0;
        foreach (var card in Odds.Roll(call.Master, row, offer.Member, call.Dice)) haul.Give(card, medals);
        if (medals > 0) haul.Send(Reward.Item(Showcase.Medal, medals * row.repeatCount));
        if (row.isBonusItemAdd == 1) haul.Send(Reward.Item(Showcase.BonusItem, row.repeatCount));
        // Even a birthday offer may find no celebration now; then no cards are added and the
        // answer's birthday data stay null.
        var birthday = offer.IsBirthday ? Birthday.At(call) : null;
        foreach (var card in birthday?.Count(call, row.repeatCount) ?? []) haul.Send(Reward.Card(card));

        // Counted before the answer is made, since Haul.Describe asks the offer for its counts
        // afresh. A draw of ten adds 1 here, but 10 to the deed below.
        call.Player.Get<DrawBook>().Count(call.Calendar.Today, offer.Id);
        call.Announce(Deed.Drew, offer.Id, times: row.repeatCount);
        if (row.limitedCount > 0) call.Announce(Deed.DrewLimited, offer.Id);

        var answer = Haul.Describe(call, offer, haul.Cards);
        // Haul.Describe leaves the bonuses empty, so they are filled in here.
        answer.gachaBonusLog = [.. haul.Bonuses];
        answer.medalItemMstId = medals > 0 ? Showcase.Medal : 0;
        answer.medalTotalNum = medals * row.repeatCount;
        answer.gachaBirthdayData = birthday?.DescribeAfterDraw(call);
        if (haul.Cards.Any(card => card.objectRarity >= RarityOfJoy)) answer.reviewDataValue = Reviews.Invite(call);
        return answer;
    }
}
