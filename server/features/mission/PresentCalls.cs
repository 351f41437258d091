/*
 * Lists the waiting presents and the history, and hands out those that the player picks. `Gain`
 * narrows the wished ids to what waits, takes them one by one through `Presents`, and answers with
 * the goods that the taken ones touched. It reads those after the taking, so they show the new
 * numbers.
 */
using Duzoru.Config;
using Duzoru.Data.PresentBox;
using Duzoru.Net.Common;
using Server.Costume;

namespace Server.Items;

static class PresentCalls
{
    sealed record Wish(int[] PresentDataId);

    [Answers("/api/present/get_present_data")]
    static object List(Call call)
    {
        var presents = new Presents(call);
        return new { presentData = presents.Waiting.ToArray(), presents.Value.presentNum };
    }

    [Answers("/api/present/get_receive_history")]
    static object History(Call call) => new { presentReceivedHistoryInfo = new Presents(call).History.ToArray() };

    /// In the order of the ids. A present that doesn't fit stays, and doesn't stop the next.
    [Answers("/api/present/gain_present", Changes = true)]
    static object Gain(Call call, Wish wish)
    {
        var (presents, cards) = (new Presents(call), new Cards.Cards(call));
        // Unknown and repeated ids drop out: with 4 and 7 waiting, a wish for 7, 7 and 9 leaves
        // just 7.
        var waiting = wish.PresentDataId.Intersect(presents.Waiting.Select(present => present.presentDataId)).ToArray();
        Require.That(waiting.Length > 0, "受け取れるプレゼントがありません", NetErrorCode.PRESENT_GAIN_NO_PRESENT);

        // Must be read before the taking, as cards with a higher id count as new.
        var lastCard = cards.Box.LastId;
        // `ToList` makes the taking happen here and once; left lazy, it would run again with each
        // use of `taken`.
        var taken = waiting.Select(presents.Take).OfType<PresentBoxDataRecord>().ToList();
        return new
        {
            gainCount = taken.Count,
            presentDataList = presents.Waiting.ToArray(),
            presents.Value.presentNum,
            userData = call.User,
            itemDataList = new Stock(call).All.Where(item => Came(item.itemMstId, ObjectType.Item, ObjectType.RareItem)).ToArray(),
            cardDataList = cards.Box.Cards.Where(card => card.Id > lastCard).Select(cards.Show).ToArray(),
            jobDataList = new Rings.Rings(call).All.Where(ring => Came(ring.jobMstId, ObjectType.Job)).ToArray(),
            costumeDataList = Wardrobe.Of(call).Where(costume => Came(costume.costumeMstId, ObjectType.Costume)).ToArray(),
        };

        // Goods of different types can share an id: a taken rare item 5 must not bring costume 5
        // along.
        bool Came(int id, params ObjectType[] types) =>
            taken.Exists(present => present.objectId == id && types.Contains((ObjectType)present.objectType));
    }
}
