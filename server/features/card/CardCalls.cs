/*
 * Lists a player's cards, switches their protection, and sells a selection for gold and medals.
 * Each handler builds a fresh Cards over the caller's box and answers a refusal with a message. A
 * sale is checked as a whole before anything is taken or granted.
 */
using Server.Items;

namespace Server.Cards;

static class CardCalls
{
    sealed record Chosen(int[]? CardDataIdList);
    sealed record Protection(int CardDataId, bool IsProtect);

    /// <summary>
    /// Building Cards deals the first cards to a box that has never had any, so even this listing
    /// can change the player.
    /// </summary>
    [Answers("/api/card_info/get_card_data_by_user_id", Changes = true)]
    static object List(Call call) => new { cardDataList = new Cards(call).All };

    [Answers("/api/card_info/set_card_protect", Changes = true)]
    static object Protect(Call call, Protection wish)
    {
        var cards = new Cards(call);
        if (cards.Find(wish.CardDataId) is not { } card) return new { isSuccess = false, message = "そのカードは持っていません" };
        card.IsProtected = wish.IsProtect;
        return new { isSuccess = true, message = "", cardData = cards.Show(card) };
    }

    [Answers("/api/card_info/sell_card", Changes = true)]
    static object Sell(Call call, Chosen chosen)
    {
        var cards = new Cards(call);
        // An id that is sent twice is paid for once. An unknown id stays as null and refuses the
        // whole sale below.
        var sold = (chosen.CardDataIdList ?? []).Distinct().Select(cards.Find).ToArray();
        if (sold.Length == 0) return Refuse("カードが選ばれていません");
        if (sold.Contains(null)) return Refuse("もう持っていないカードが選ばれています");
        if (sold.Any(card => cards.Box.IsLocked(card!))) return Refuse("保護中や使用中のカードは売却できません");

        var kinds = sold.Select(card => cards.Kind(card!)).ToArray();
        var (price, medals) = (kinds.Sum(kind => kind.sell), kinds.Sum(kind => kind.medal));
        cards.Take(sold!);
        call.Grant(Reward.Gold(price), "カードの売却");
        call.Grant(Reward.Item(Stock.SilverMedal, medals), "カードの売却");
        var (user, stock) = (call.User, new Stock(call));
        return new { success = true, message = "", sellPrice = price, sumMedalCount = medals, userData = user, itemDataList = stock.All };
    }

    static object Refuse(string message) => new { success = false, message };
}
