/*
 * Shows and changes which cards stand in the home slots, kept in AtHome as card ids by position
 * with 0 for an empty slot. SetOne and SetAll both end in Arrange, which makes its checks before
 * it writes, so a declined wish changes nothing. Welcome and PutUp choose the cards themselves
 * through Finest and write AtHome directly.
 */
using static Duzoru.Net.Http.Profile.ProfileApi;

namespace Server.Home;

/// The cards that turn above the player's stage.
static class HomeCardCalls
{
    [Answers("/api/profile/get_home_card_data_list", Changes = true)]
    static object List(Call call) => new { homeCardDataList = new Cards.Cards(call).HomeCards };

    /// A card that stands in another slot changes places with this one's.
    [Answers("/api/profile/set_home_card_data", Changes = true)]
    static SetHomeCardDataRes SetOne(Call call, SetHomeCardDataReq wish)
    {
        // The client counts slots from 1, the list from 0. The indexing below needs HomeCards to
        // have an entry for each slot, empty ones too.
        if (wish.index is < 1 or > Cards.CardBox.HomeSlots) return Declined("その場所にはカードを飾れません");
        List<int> slots = [.. new Cards.Cards(call).HomeCards.Select(slot => slot.cardDataId)];
        // With slots 7, 9, 0, putting 9 into slot 1 first writes 7 to where 9 stood and gives 9,
        // 7, 0. A wish for 0 empties the slot and must skip this: the search would find another
        // empty slot and move the card there.
        if (wish.cardDataId != 0 && slots.IndexOf(wish.cardDataId) is >= 0 and var former) slots[former] = slots[wish.index - 1];
        slots[wish.index - 1] = wish.cardDataId;
        return Arrange(call, slots, [.. slots.Where(id => id != 0)]);
    }

    /// <summary>
    /// A missing list counts as an empty one and is declined by Arrange.
    /// </summary>
    [Answers("/api/profile/set_home_card_data_list", Changes = true)]
    static SetHomeCardDataRes SetAll(Call call, SetHomeCardDataListReq wish) =>
        Arrange(call, [.. wish.cardDataIdList ?? []], wish.cardDataIdList ?? []);

    /// <summary>
    /// `slots` is what gets stored, gaps included; `shown` is what gets checked.
    /// </summary>
    static SetHomeCardDataRes Arrange(Call call, List<int> slots, int[] shown)
    {
        var cards = new Cards.Cards(call);
        if (shown.Length == 0) return Declined("ホームにはカードが1枚は必要です");
        if (shown.Length > Cards.CardBox.HomeSlots) return Declined($"飾れるのは{Cards.CardBox.HomeSlots}枚までです");
        if (shown.Distinct().Count() < shown.Length) return Declined("同じカードは1か所にしか飾れません");
        if (shown.Any(id => cards.Find(id) == null)) return Declined("そのカードは持っていません");
        // Must run before AtHome is replaced, as it compares old with new. Going from 7, 9 to 7, 4
        // reports 9 and 4; a mere swap reports none.
        var moved = cards.Box.Cards.FindAll(card => cards.Box.AtHome.Contains(card.Id) != shown.Contains(card.Id));
        cards.Box.AtHome = slots;
        return new()
        {
            success = true,
            message = "ホームのカードを設定しました",
            homeCardDataList = [.. cards.HomeCards],
            cardDataList = [.. moved.Select(cards.Show)],
        };
    }

    static SetHomeCardDataRes Declined(string message) => new() { success = false, message = message };

    /// What a newcomer finds there, who has just got her first cards: the favourite's gift and the best of the others.
    public static void Welcome(Call call, int giftId)
    {
        var cards = new Cards.Cards(call);
        // Finest gives one card for each member, so leaving out the favourite drops a single card
        // and the others still differ in member.
        var others = Finest(cards).Where(id => cards.Kind(cards.Find(id)!).qira != call.User.favoriteQiraMember1);
        cards.Box.AtHome = [giftId, .. others.Take(4)];
    }

    /// The leader has left gaps.
    [Prepares(Stage.Decks)]
    static void PutUp(Call call, Account account)
    {
        var cards = new Cards.Cards(call);
        var shown = Finest(cards).Take(account.Pick(regular: 5, veteran: Cards.CardBox.HomeSlots, leader: 8));
        // A 0 follows every second card of the leader: a, b, 0, c, d, 0. Eight cards so take
        // twelve places.
        cards.Box.AtHome = [.. shown.SelectMany((id, i) => account.IsLeader && i % 2 == 1 ? new[] { id, 0 } : [id])];
    }

    /// Each of another member.
    static IEnumerable<int> Finest(Cards.Cards cards) => cards.Box.Cards.Where(card => cards.Kind(card).qira > 0)
        .OrderByDescending(card => cards.Kind(card).rare).DistinctBy(card => cards.Kind(card).qira).Select(card => card.Id);
}
