/*
 * Checks the cards a player puts up at home, set one slot at a time or as a whole list. Slots
 * reads the server's state directly, so a test can compare it with what the reply claims. A
 * refused wish must leave all 20 slots as they were.
 */
using Server;
using Server.Cards;
using static Duzoru.Net.Http.Profile.ProfileApi;

namespace Tests;

public class HomeCardTests : AtHome
{
    const string SetOne = "/api/profile/set_home_card_data", SetAll = "/api/profile/set_home_card_data_list";

    [Fact]
    public async Task A_card_from_another_slot_changes_places_and_every_slot_is_told()
    {
        await Enter(AccountKind.Regular);
        var old = Slots();
        var swapped = await Ask<SetHomeCardDataRes>(SetOne, new { index = 1, cardDataId = old[2] });
        Assert.True(swapped.success, swapped.message);
        // The index counts from 1, so the third card moves to the first slot and the first card
        // takes its place. No card left home, hence the empty card list.
        Assert.Equal([old[2], old[1], old[0], .. old[3..]], swapped.homeCardDataList!.Select(slot => slot.cardDataId));
        Assert.Empty(swapped.cardDataList!);

        var fewer = await Ask<SetHomeCardDataRes>(SetAll, new { cardDataIdList = (int[])[old[4], old[0]] });
        // A shorter list empties the rest: two cards and 18 zeros. The three cards that had to
        // leave are told as no longer at home.
        Assert.Equal([old[4], old[0], .. new int[18]], fewer.homeCardDataList!.Select(slot => slot.cardDataId));
        Assert.Equal(old[1..4].Order(), fewer.cardDataList!.Where(card => !card.isHomeCard).Select(card => card.cardDataId).Order());
    }

    [Fact]
    public async Task What_cannot_stand_at_home_changes_nothing()
    {
        await Enter(AccountKind.Regular);
        var own = Slots()[0];
        await Ask<SetHomeCardDataRes>(SetAll, new { cardDataIdList = (int[])[own] });
        // Twenty-one cards are one more than there are slots. The other wishes fail on an index
        // outside 1 to 20, an unknown card, a zero, an empty list or a card named twice.
        var many = Do(call => Enumerable.Range(0, 21).Select(_ => new Cards(call).Give(1010).Id).ToArray());
        (string Path, object Wish)[] wishes =
        [
            .. new[] { (0, own), (21, own), (2, 99_999), (1, 0) }
                .Select(wish => (SetOne, (object)new { index = wish.Item1, cardDataId = wish.Item2 })),
            .. new[] { [], [own, own], [own, 0], many }.Select(ids => (SetAll, (object)new { cardDataIdList = ids })),
        ];
        foreach (var (path, wish) in wishes)
        {
            Assert.True(await Ask<SetHomeCardDataRes>(path, wish) is { success: false, message.Length: > 0 }, $"{wish}");
            Assert.Equal([own, .. new int[19]], Slots());
        }
    }

    int[] Slots() => Do(call => new Cards(call).HomeCards.Select(slot => slot.cardDataId).ToArray());
}
